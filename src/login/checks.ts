/** Whether it can be an address. Blanks around it come from the keyboard's own suggestions. */
export const isEmail = (text: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text.trim());

export const sanitizeEmail = (text: string) => text.trim().toLowerCase();

export const isTicketNumber = (text: string) => /^[0-9]+$/.test(text);

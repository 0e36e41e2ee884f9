export type Mail = { to?: string; cc?: string; bcc?: string; subject?: string; body?: string };

/** Opens a message in the person's own mail app. Fails where there is none. */
export type ComposeMail = (mail: Mail) => Promise<void>;

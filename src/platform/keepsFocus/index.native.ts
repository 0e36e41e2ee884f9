/** A phone's keyboard stays while buttons are pressed. */
export const keepsFocus: object = {};

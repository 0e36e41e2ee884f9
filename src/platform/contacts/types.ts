/** What the device knows is filled in. */
export type NewContact = {
  firstName?: string;
  lastName?: string;
  /** Of their work. */
  email?: string;
  /** A mobile one. */
  phone?: string;
  /** Address of a picture. */
  image?: string;
};

/**
 * Opens the device's form for a new contact, where the person saves it or doesn't. A picture that
 * can't be had is told of, and left out. A browser hands over a contact card.
 */
export type AddContact = (
  contact: NewContact,
  onPictureFailure: (error: unknown) => void,
) => Promise<void>;

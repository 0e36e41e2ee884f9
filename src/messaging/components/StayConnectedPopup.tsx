/** Asks for the permission to send push messages. None are sent yet, so nobody is asked. */
export const StayConnectedPopup = () => null;

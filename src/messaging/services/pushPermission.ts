// No push messages are received yet, so the device is not asked for its permission.

/** Whether the device shows them. Null where no permission is needed: the person's setting decides. */
export const checkPushStatus = async (): Promise<boolean | null> => null;

/** Asks the person for it, and gives what it is then. */
export const enablePushNotifications = checkPushStatus;

/** Offers the device's settings: only there a permission is taken back. */
export const redirectToSettingsNotifications = () => {};

/**
 * Opens the app's page in the device's settings, where the person can allow what they once refused.
 * A browser has none, and nothing there asks for it.
 */
export type OpenAppSettings = () => void;

import { Platform } from 'react-native';

/** For animations of opacity and transform: phones run them beside the app's own work. */
export const SMOOTH = { useNativeDriver: Platform.OS !== 'web' };

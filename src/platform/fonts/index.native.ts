import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_600SemiBold } from '@expo-google-fonts/inter/600SemiBold';
import { Inter_700Bold } from '@expo-google-fonts/inter/700Bold';
import { Outfit_400Regular } from '@expo-google-fonts/outfit/400Regular';
import { Outfit_500Medium } from '@expo-google-fonts/outfit/500Medium';
import { Outfit_700Bold } from '@expo-google-fonts/outfit/700Bold';
import { loadAsync } from 'expo-font';
import type { FaceName, FontFamily, LoadFonts } from './types';

// Outfit is the open stand-in for the titles' face. A licensed one takes its place here and in
// index.web.ts.
const faces: Record<FaceName, number> = {
  'LaNordV2.1-Regular': Outfit_400Regular,
  'LaNordV2.1-Medium': Outfit_500Medium,
  'LaNordV2.1-Bold': Outfit_700Bold,
  'Inter-Regular': Inter_400Regular,
  'Inter-SemiBold': Inter_600SemiBold,
  'Inter-Bold': Inter_700Bold,
};

export const loadFonts: LoadFonts = () =>
  loadAsync({ ...faces, appicons: require('@/assets/icons/appicons.ttf') });

export const fontFamily: FontFamily = (face) => face;

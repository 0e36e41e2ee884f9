/*
 * Stacks the overlay, button and piece samples in one scrolling page. The popup host and the toast
 * stand beside that page, not inside the ScrollView, so they don't scroll away with the samples
 * that call them up; they come after it and are therefore drawn above it.
 */
import { SafeAreaProviderCompat } from '@react-navigation/elements';
import { NavigationContainer } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ButtonSamples } from '@/app/gallery/ButtonSamples';
import { OverlaySamples } from '@/app/gallery/OverlaySamples';
import { PieceSamples } from '@/app/gallery/PieceSamples';
import { GlobalToast } from '@/app/overlays/GlobalToast';
import { OrientationChange } from '@/components/OrientationChange';
import { PopupHost } from '@/components/PopupHost';
import { useTheme } from '@/foundation/theme/useTheme';

/** Every shared component in its states. Needs the store, and stands in place of the app. */
export function ComponentGallery() {
  const { colors } = useTheme();
  return (
    <SafeAreaProviderCompat>
      <NavigationContainer>
        <View style={[styles.page, { backgroundColor: colors.backgroundSkinColor }]}>
          <ScrollView>
            <OverlaySamples />
            <ButtonSamples />
            <PieceSamples />
          </ScrollView>
        </View>
        <PopupHost />
        <OrientationChange>{(screen) => <GlobalToast {...screen} />}</OrientationChange>
      </NavigationContainer>
    </SafeAreaProviderCompat>
  );
}

/**
 * Fills the height, which gives the ScrollView a bounded space to scroll in.
 */
const styles = StyleSheet.create({ page: { flex: 1 } });

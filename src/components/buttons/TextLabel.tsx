/*
 * Shows the words of a text button on an optional background, and watches the store for a profile
 * that is being saved.
 */
import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/components/loaders/Spinner';
import { Text } from '@/components/text/Text';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { editProfile } from '@/foundation/texts';
import { SMALL_BORDER } from '@/foundation/theme/sizes';
import { T70, T80 } from '@/foundation/theme/textStyles';

type Props = { text: string; isBold: boolean; color: string; backgroundColor?: string };

/** What a small text button shows: its words or, on "Save", a spinner while the profile is saved. */
export function TextLabel({ text, isBold, color, backgroundColor }: Props) {
  const isSavingProfile = useStoreSelector((state) => state.userProfile.isLoading);
  // The match is by wording, not by button: each label that reads the same as `editProfile.save`
  // spins during a save, wherever it stands. The spinner is drawn without the background.
  if (isSavingProfile && text === editProfile.save) {
    return (
      <View style={styles.label}>
        <Spinner color={color} />
      </View>
    );
  }
  return (
    <View style={[styles.label, { backgroundColor }]}>
      <Text style={[T80, isBold && styles.bold, { color }]}>{text}</Text>
    </View>
  );
}

/**
 * Both branches share this fixed height, so nothing jumps when words and spinner change places.
 * Bold borrows only family and weight from `T70`; the other text values stay those of `T80`.
 */
const styles = StyleSheet.create({
  label: {
    ...SMALL_BORDER,
    height: 24,
    paddingHorizontal: 6,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  bold: { fontFamily: T70.fontFamily, fontWeight: T70.fontWeight },
});

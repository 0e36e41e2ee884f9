import { StyleSheet } from 'react-native';
import { PressArea } from '@/components/buttons/PressArea';
import { Spinner } from '@/components/loaders/Spinner';
import { Text } from '@/components/text/Text';
import { newMeeting } from '@/foundation/texts';
import { T60, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  guestName: string;
  isLoading: boolean;
  /** Nobody knows whether there are free times. */
  hasFailed: boolean;
  onPress: () => void;
};

/** In place of free times. */
export function AvailabilityEmptyComponent({ guestName, isLoading, hasFailed, onPress }: Props) {
  const { mainTitleColor, mainTextColor } = useTheme().colors;
  if (isLoading)
    return <Spinner loaderSize={{ width: 40, height: 40 }} containerStyle={styles.loading} />;
  return (
    <PressArea onPress={onPress} style={styles.panel}>
      {hasFailed ? null : (
        <Text style={[T60, { color: mainTitleColor }]}>{newMeeting.noAvailabilityTitle}</Text>
      )}
      <Text style={[T71, { color: mainTextColor }]}>
        {hasFailed ? newMeeting.fetchErrorText : newMeeting.noAvailabilityDesc}
      </Text>
      <Text style={[T71, styles.link, { color: mainTitleColor }]}>
        {newMeeting.messageGuestText} {guestName}
      </Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  loading: { alignSelf: 'center', marginTop: 64 },
  panel: { alignItems: 'center', alignSelf: 'center', gap: 8, marginTop: 32, padding: 8 },
  link: { textDecorationLine: 'underline' },
});

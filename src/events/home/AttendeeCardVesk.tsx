import { StyleSheet, View } from 'react-native';
import type { ClassicPerson } from '@/api/records/community';
import { Avatar } from '@/components/avatars/Avatar';
import { PressArea } from '@/components/buttons/PressArea';
import { SecondaryAccessibilityButton } from '@/components/buttons/SecondaryAccessibilityButton';
import { Text } from '@/components/text/Text';
import { PRESSED_OPACITY } from '@/foundation/theme/colors';
import { CARD_BORDER_CURRENT } from '@/foundation/theme/sizes';
import { T60, T71 } from '@/foundation/theme/textStyles';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';
import { getNameWithCapitals } from '@/foundation/utilities/names';

type Props = {
  attendee: ClassicPerson;
  goToAttendeePage: (attendee: ClassicPerson) => void;
  goToChat: () => void;
};

/** Somebody to get to know. */
export function AttendeeCardVesk({ attendee, goToAttendeePage, goToChat }: Props) {
  const { colors } = useTheme();
  const color = useMainColorOn('backgroundCardsColor');
  const { firstName, lastName, photoUrl, title, company } = attendee;
  const name = getNameWithCapitals(firstName, lastName);
  return (
    <View style={[styles.card, { backgroundColor: colors.backgroundCardsColor }]}>
      <PressArea
        onPress={() => goToAttendeePage(attendee)}
        style={({ pressed }) => [styles.person, pressed && { opacity: PRESSED_OPACITY }]}
      >
        <Avatar imageUrl={photoUrl} firstName={firstName} lastName={lastName} size={64} />
        {name ? (
          <Text numberOfLines={1} style={[T60, styles.name, { color: colors.mainTitleColor }]}>
            {name}
          </Text>
        ) : null}
        {[title, company].filter(Boolean).map((line) => (
          <Text key={line} numberOfLines={1} style={[T71, { color: colors.mainTextColor }]}>
            {line}
          </Text>
        ))}
      </PressArea>
      <SecondaryAccessibilityButton
        isSmall
        aria-label={`Connect with ${name}`}
        text="Connect"
        textStyle={{ color }}
        style={[styles.button, { borderColor: color }]}
        onPress={goToChat}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...CARD_BORDER_CURRENT,
    alignItems: 'center',
    justifyContent: 'space-between',
    width: 150,
    height: 206,
    padding: 12,
  },
  person: { alignItems: 'center', width: '100%' },
  name: { marginTop: 8 },
  button: { height: 28 },
});

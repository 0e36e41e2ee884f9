/*
 * Works out the short label that tells how seats in a session are limited, and draws it in a
 * bordered box. A session falls into one of three kinds, and the event's settings decide whether
 * that kind has a label and what it says. The text is worked out apart from the component, so it
 * can be had without drawing anything.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import type { DecoratedSession } from '@/agenda/types';
import type { RegistrationLabels } from '@/api/records/agenda';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { agenda } from '@/foundation/texts';
import { inColor } from '@/foundation/theme/colorStyles';
import { GREY_400 } from '@/foundation/theme/colors';
import { T70 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { Words } from '@/platform/listElements';

type Seats = Pick<
  DecoratedSession,
  'registration' | 'registrationFull' | 'registrationCapacityEnable'
>;

/**
 * The keys also form the names of the settings, with Enabled or Custom added, so they have to
 * match the fields of RegistrationLabels.
 */
const kinds = {
  capacityLimitReached: agenda.full,
  capacityLimit: agenda.limited,
  capacityUnlimit: agenda.restricted,
} as const;

function kindOf({ registrationFull, registrationCapacityEnable }: Seats): keyof typeof kinds {
  // Full comes first: a session with limited capacity that has filled up is called full, not
  // limited.
  if (registrationFull) return 'capacityLimitReached';
  return registrationCapacityEnable ? 'capacityLimit' : 'capacityUnlimit';
}

/** What the organiser calls a session that is full, limited or restricted; empty for nothing. */
export function registrationLabelOf(session: Seats, labels: Partial<RegistrationLabels>) {
  const kind = kindOf(session);
  if (!session.registration || !labels[`${kind}Enabled`]) return '';
  const label = labels[kind];
  // For a full session set to Custom, the text comes from capacityLimitReachedCustom; if that is
  // missing, the app's own word for full stands in.
  return (label === 'Custom' ? labels[`${kind}Custom`] : label) || kinds[kind];
}

type Props = { session: DecoratedSession; style?: StyleProp<TextStyle> };

export const SessionRegistrationLabel = memo(function SessionRegistrationLabel({
  session,
  style,
}: Props) {
  const { mainTextColor } = useTheme().colors;
  const label = useStoreSelector((state) =>
    registrationLabelOf(session, state.agenda.registrationLabels),
  );
  // Without this, a session with no label would still show an empty bordered box.
  if (!label) return null;
  return (
    <Words numberOfLines={1} look={[T70, styles.label, inColor(mainTextColor), style]}>
      {label}
    </Words>
  );
});

/**
 * The height of 28 less a border of 1 above and below leaves 26, the line height, which centres
 * the single line.
 */
const styles = StyleSheet.create({
  label: {
    alignSelf: 'flex-start',
    flexShrink: 1,
    maxWidth: '100%',
    height: 28,
    marginBottom: 12,
    lineHeight: 26,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: GREY_400,
  },
});

import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SessionLocation } from '@/agenda/components/times/SessionLocation';
import { SessionTimeVesk } from '@/agenda/components/times/SessionTimeVesk';
import { type SessionStatus, sessionLifecycleStatuses } from '@/agenda/sessionTimes';
import type { DecoratedSession } from '@/agenda/types';
import { PressArea } from '@/components/buttons/PressArea';
import { ReadMoreText } from '@/components/text/ReadMoreText';
import { Text } from '@/components/text/Text';
import { agenda } from '@/foundation/texts';
import {
  BUTTON_TOUCH_AREA_CURRENT,
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T40, T60, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = { session: DecoratedSession; sessionLifeCycleStatus: SessionStatus };

/** When and where a session takes place, and what it is about. */
export const SessionHeaderVesk = memo(({ session, sessionLifeCycleStatus }: Props) => {
  const { mainTextColor, mainTitleColor } = useTheme().colors;
  const isOn = sessionLifeCycleStatus === sessionLifecycleStatuses.ONGOING;
  const { title, location } = session;
  const description = session.description.trim();

  const link = (text: string) => (press: () => void) => (
    <PressArea hitSlop={BUTTON_TOUCH_AREA_CURRENT} onPress={press} style={styles.link}>
      <Text style={[T60, styles.linkText, { color: mainTitleColor }]}>{text}</Text>
    </PressArea>
  );

  return (
    <View style={styles.header}>
      <SessionTimeVesk session={session} mainTextColor={mainTextColor} />
      {title ? (
        <Text selectable role="heading" style={[T40, styles.title, { color: mainTitleColor }]}>
          {title}
        </Text>
      ) : null}
      {location.location ? (
        <SessionLocation location={location} iconColor={mainTextColor} textColor={mainTextColor} />
      ) : null}
      {description ? (
        <ReadMoreText
          selectable
          numberOfLines={isOn ? 0 : 4}
          textStyles={[T71, { color: mainTextColor }]}
          renderTruncatedFooter={link(isOn ? agenda.aboutThisSession : agenda.showMore)}
          renderRevealedFooter={link(agenda.showLess)}
          style={styles.description}
        >
          {description}
        </ReadMoreText>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  header: { paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
  title: { marginVertical: VERTICAL_MARGIN_CURRENT },
  description: { marginBottom: VERTICAL_MARGIN_CURRENT },
  link: { alignSelf: 'flex-start', marginTop: VERTICAL_MARGIN_CURRENT },
  linkText: { textDecorationLine: 'underline' },
});

/*
 * Puts a session's time, title and place below each other; title and place are left out when they
 * are empty. Time and place share the main text colour, while the title has a colour of its own.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SessionLocation } from '@/agenda/components/times/SessionLocation';
import { SessionTimeVesk } from '@/agenda/components/times/SessionTimeVesk';
import type { DecoratedSession } from '@/agenda/types';
import { Text } from '@/components/text/Text';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T40 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

/** What a session is called, and when and where it takes place. */
export const SessionHeaderVesk = memo(({ session }: { session: DecoratedSession }) => {
  // memo compares the session by reference, so a change shows here when it comes as a new object.
  const { mainTextColor, mainTitleColor } = useTheme().colors;
  // The location is an object that has to exist, as its inner text is read without a check. An
  // empty inner text leaves out the row.
  const { title, location } = session;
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
    </View>
  );
});

const styles = StyleSheet.create({
  header: { paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
  title: { marginVertical: VERTICAL_MARGIN_CURRENT },
});

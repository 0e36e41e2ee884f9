import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/components/loaders/Spinner';
import { Text } from '@/components/text/Text';
import { meetingSettings } from '@/foundation/texts';
import { VERTICAL_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { T61, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  isLoading: boolean;
  isEmpty: boolean;
  hasEventEnded?: boolean;
  children: ReactNode;
};

/** The settings, or why there is nothing to set. */
export function FormStateWrapper({ isLoading, isEmpty, hasEventEnded = false, children }: Props) {
  const { mainTitleColor, mainTextColor } = useTheme().colors;
  if (isLoading) {
    return (
      <View style={styles.middle}>
        <Spinner loaderSize={{ width: 40, height: 40 }} />
      </View>
    );
  }
  if (!isEmpty && !hasEventEnded) return children;
  return (
    <View style={styles.middle}>
      <Text style={[T61, { color: mainTitleColor }]}>
        {isEmpty ? meetingSettings.settingsEmptyTitle : meetingSettings.eventHasEnded}
      </Text>
      {isEmpty ? (
        <Text style={[T71, { color: mainTextColor }]}>{meetingSettings.settingsEmptyDesc}</Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  middle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: VERTICAL_MARGIN_CURRENT / 2,
  },
});

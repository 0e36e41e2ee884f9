import { StyleSheet, View } from 'react-native';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';
import { featureFlagKeys, useFeatureFlag } from '@/foundation/flags/featureFlags';
import { branding } from '@/foundation/texts';
import { VERTICAL_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { T81 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

/** Nothing in an organiser's own app, or where the organiser paid for its absence. */
export function PoweredByTarvolo() {
  const { mainTextColor: color } = useTheme().colors;
  const isRemoved = useFeatureFlag(featureFlagKeys.removeBranding);
  if (WhiteLabelConfig.isWL || isRemoved) return null;
  return (
    <View role="img" aria-label={`${branding.poweredBy}Tarvolo`} style={styles.line}>
      <Text style={[T81, { color }]}>{branding.poweredBy}</Text>
      <CustomIcon name="Tarvolo" size={11} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    marginVertical: VERTICAL_MARGIN_CURRENT,
    marginLeft: 24,
  },
});

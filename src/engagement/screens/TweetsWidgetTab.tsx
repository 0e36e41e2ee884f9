import { StyleSheet, View } from 'react-native';
import { TweetsWidget } from '@/engagement/embeds/TweetsWidget';
import { getEvent } from '@/foundation/event/selectors';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { useTheme } from '@/foundation/theme/useTheme';

/** The posts of the event's own account on X. */
export function TweetsWidgetTab() {
  const { backgroundSkinColor: backgroundColor } = useTheme().colors;
  const { twitterHandle } = useStoreSelector(getEvent);
  return (
    <View style={[styles.tab, { backgroundColor }]}>
      <TweetsWidget twitterHandle={twitterHandle} />
    </View>
  );
}

const styles = StyleSheet.create({ tab: { flex: 1 } });

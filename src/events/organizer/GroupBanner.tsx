import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { BACKDROP, Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/text/Text';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { WHITE } from '@/foundation/theme/colors';
import { T40 } from '@/foundation/theme/textStyles';
import { gradient } from '@/platform/gradient';

/** Points. On a tablet the lists need the room. */
const MAX_HEIGHT = 300;
const veil = gradient('rgba(0, 0, 0, 0.4)', 'transparent', 'to bottom');

type Props = {
  /** Away, it leaves its room to the rest of the page. */
  isAway: boolean;
  /** Lies over the picture. */
  children: ReactNode;
};

/** The group's picture, with its greeting to the person. */
export function GroupBanner({ isAway, children }: Props) {
  const { SCREEN_WIDTH } = useOrientationChange();
  const height = Math.min(0.48 * SCREEN_WIDTH, MAX_HEIGHT);
  const share = useRef(new Animated.Value(isAway ? 0 : 1)).current;
  const group = useStoreSelector((state) => state.eventGroupConfig);
  const firstName = useStoreSelector((state) => state.userProfile.firstName);

  useEffect(() => {
    const toValue = isAway ? 0 : 1;
    Animated.timing(share, { toValue, duration: 150, useNativeDriver: false }).start();
  }, [share, isAway]);

  return (
    <Animated.View style={[styles.frame, { height: Animated.multiply(share, height) }]}>
      <View style={[styles.banner, { height }]}>
        <Picture
          source={group.bannerImage || require('@/assets/images/event/HomeScreenCoverVesk.png')}
          style={BACKDROP}
        />
        <View style={[StyleSheet.absoluteFill, veil]} />
        {group.greeting && !group.hideBannerText ? (
          <Text role="heading" numberOfLines={2} style={[T40, styles.greeting]}>
            {group.showGreetingName ? `${group.greeting} ${firstName}` : group.greeting}
          </Text>
        ) : null}
        {isAway ? null : children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { justifyContent: 'flex-end', overflow: 'hidden' },
  banner: { justifyContent: 'flex-end' },
  greeting: {
    padding: 16,
    textAlign: 'center',
    color: WHITE,
    textShadowColor: 'rgba(0, 0, 0, 0.5)',
    textShadowRadius: 6,
  },
});

import type {
  NativeStackHeaderProps,
  NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderTitleVesk } from '@/components/headers/HeaderTitleVesk';
import {
  HEADER_BUTTONS_CONTAINER_HEIGHT,
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  ICON_SIZE_CURRENT,
} from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

type Options = Pick<NativeStackNavigationOptions, 'title' | 'headerTitle' | 'headerStyle'>;

type Props = Options & {
  headerLeft?: (props: object) => ReactNode;
  headerRight?: (props: object) => ReactNode;
  /** Points that a long title leaves free on either side, at least. */
  sideWidth?: number;
};

/** The header of every page, below the status bar. Its title stands in the middle if it can. */
export function CustomHeader({
  title,
  headerTitle,
  headerStyle,
  headerLeft,
  headerRight,
  sideWidth = ICON_SIZE_CURRENT,
}: Props) {
  const { backgroundSkinColor: backgroundColor } = useTheme().colors;
  const { top } = useSafeAreaInsets();
  /** Points that the buttons on the right take, and a long title leaves them. */
  const [room, setRoom] = useState(0);
  const place = { height: HEADER_BUTTONS_CONTAINER_HEIGHT + top, paddingTop: top };
  return (
    <View style={[styles.header, place, { backgroundColor }, headerStyle]}>
      <View style={[styles.side, { minWidth: sideWidth }]}>{headerLeft?.({})}</View>
      <View style={styles.title}>
        {typeof headerTitle === 'function' ? (
          headerTitle({ children: title ?? '' })
        ) : (
          <HeaderTitleVesk headerText={headerTitle ?? title} />
        )}
      </View>
      <View style={[styles.side, styles.right, { minWidth: Math.max(sideWidth, room) }]}>
        <View onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}>
          {headerRight?.({})}
        </View>
      </View>
    </View>
  );
}

/** For the `screenOptions` of a stack. */
export const withCustomHeader: NativeStackNavigationOptions = {
  title: '',
  header: ({ options }: NativeStackHeaderProps) => <CustomHeader {...options} />,
};

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
  /** Both sides take the same room. */
  side: {
    flexGrow: 1,
    flexBasis: 0,
    flexDirection: 'row',
    alignItems: 'center',
  },
  right: { justifyContent: 'flex-end' },
  title: { flexShrink: 1, paddingHorizontal: 16 },
});

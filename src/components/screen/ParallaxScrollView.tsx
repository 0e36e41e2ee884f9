import type { ReactElement, ReactNode } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from '@/foundation/theme/useTheme';

export type RenderScrollComponent = (props: ScrollViewProps) => ReactElement;

type Props = {
  /** Stays where it is, while the content moves over it. */
  background: ReactNode;
  /** Points that are left free for the background at first. */
  headerHeight: number;
  /** What stands on the background, and moves with the content. */
  foreground?: ReactNode;
  scrollEnabled?: boolean;
  /** For a scroll view that its owner can steer. It gets all of its props from here. */
  renderScrollComponent?: RenderScrollComponent;
  children: ReactNode;
};

/** Content that slides over a picture. */
export function ParallaxScrollView({
  background,
  headerHeight,
  foreground,
  scrollEnabled,
  renderScrollComponent = (props) => <ScrollView {...props} />,
  children,
}: Props) {
  const { backgroundSkinColor: backgroundColor } = useTheme().colors;
  const { top: height } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { backgroundColor }]}>
      <View style={styles.background}>{background}</View>
      {renderScrollComponent({
        scrollEnabled,
        showsVerticalScrollIndicator: false,
        style: styles.page,
        contentContainerStyle: styles.content,
        children: (
          <>
            <View style={{ height: headerHeight }}>{foreground}</View>
            <View style={[styles.page, { backgroundColor }]}>
              <View style={styles.column}>{children}</View>
            </View>
          </>
        ),
      })}
      <View style={[styles.underStatusBar, { backgroundColor, height }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, width: '100%' },
  background: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center' },
  content: { flexGrow: 1 },
  /** No wider than lines that are easy to read. */
  column: { flex: 1, alignSelf: 'center', width: '100%', maxWidth: 640 },
  underStatusBar: { position: 'absolute', top: 0, width: '100%' },
});

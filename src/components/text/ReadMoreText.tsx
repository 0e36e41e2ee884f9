import { type ReactNode, useRef, useState } from 'react';
import {
  type LayoutChangeEvent,
  type LayoutRectangle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { TarvoLinkVesk } from '@/components/browser/TarvoLinkVesk';
import { PressArea } from '@/components/buttons/PressArea';
import { Text } from '@/components/text/Text';
import { general } from '@/foundation/texts';
import { T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

/** Cut off at one of them, a text would end in a line with nothing but three dots. */
const BLANK_LINES = /\n\s*\n/g;

type Footer = (press: () => void) => ReactNode;

type Props = {
  children: string;
  /** Lines that show until the text is revealed; 0 hides it. */
  numberOfLines?: number;
  textStyles?: StyleProp<TextStyle>;
  selectable?: boolean;
  renderTruncatedFooter?: Footer;
  renderRevealedFooter?: Footer;
  /** Called once, when the text turns out longer than its lines. */
  onReady?: () => void;
  style?: StyleProp<ViewStyle>;
};

const footer =
  (text: string): Footer =>
  (press) => (
    <PressArea onPress={press} hitSlop={{ top: 5, bottom: 22 }} style={styles.footer}>
      <Text style={[T71, styles.footerText]}>{text}</Text>
    </PressArea>
  );

/** A text that shows its first lines and, only where there are more, the way to read on. */
export function ReadMoreText({
  children,
  numberOfLines = 4,
  textStyles,
  selectable = false,
  renderTruncatedFooter = footer(general.readMore),
  renderRevealedFooter = footer(general.hide),
  onReady,
  style,
}: Props) {
  const { colors } = useTheme();
  /** As high as the text was at its present width. */
  const full = useRef<Pick<LayoutRectangle, 'width' | 'height'>>({ width: 0, height: 0 });
  const [isMeasured, setIsMeasured] = useState(false);
  const [isTruncated, setIsTruncated] = useState(numberOfLines === 0);
  const [isRevealed, setIsRevealed] = useState(false);
  const isCut = isMeasured && !isRevealed;

  /** The whole text is laid out first, then its first lines: lower, when something is left out. */
  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    const isTurned = layout.width !== full.current.width; // a wider screen makes any text lower
    if (isTurned || layout.height > full.current.height) full.current = layout;
    if (layout.height) setIsMeasured(true);
    if (isCut && !isTruncated && layout.height < full.current.height) {
      setIsTruncated(true);
      onReady?.();
    }
  }

  const { lineHeight = 0 } = StyleSheet.flatten(textStyles) ?? {};
  const renderFooter = isRevealed ? renderRevealedFooter : renderTruncatedFooter;
  return (
    <View style={style}>
      {/* A long text doesn't push away what follows while it is measured. */}
      <View
        style={
          !isMeasured &&
          lineHeight > 0 && { maxHeight: numberOfLines * lineHeight, overflow: 'hidden' }
        }
      >
        <TarvoLinkVesk mainTextColor={colors.mainTextColor}>
          <Text
            selectable={selectable}
            numberOfLines={isCut ? numberOfLines : undefined}
            onLayout={measure}
            style={[textStyles, isCut && numberOfLines === 0 && styles.hidden]}
          >
            {isTruncated && !isRevealed ? children.replace(BLANK_LINES, '\n') : children}
          </Text>
        </TarvoLinkVesk>
      </View>
      {isTruncated ? renderFooter(() => setIsRevealed(!isRevealed)) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  hidden: { height: 0, overflow: 'hidden' },
  footer: { alignSelf: 'flex-start', marginTop: 5 },
  footerText: { color: '#888' },
});

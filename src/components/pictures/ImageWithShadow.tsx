import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture } from '@/components/pictures/Picture';
import { IS_IOS } from '@/foundation/constants';
import { useImageAspectRatio } from '@/foundation/hooks/useImageAspectRatio';
import { OFF_WHITE_700 } from '@/foundation/theme/colors';
import { SESSION_CARD_IMAGE_HEIGHT, SMALL_BORDER } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import type { PictureProps } from '@/platform/pictures/types';

type Props = {
  uri?: string | null;
  /** Address of what is shown where `uri` is none. */
  defaultImage?: string;
  /** What is shown where there is no address at all. */
  defaultImageComponent?: ReactNode;
  width?: number;
  /** Without it the picture shows whole, and `width` must be given. */
  height?: number;
  resizeMode?: PictureProps['fit'];
  hasShadow?: boolean;
  borderRadius?: number;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  shadowStyle?: StyleProp<ViewStyle>;
};

/** A picture with round corners and, on iPhones, a soft shadow under it. */
export function ImageWithShadow({
  uri,
  defaultImage = '',
  defaultImageComponent,
  width,
  height,
  resizeMode = 'cover',
  hasShadow = true,
  borderRadius = SMALL_BORDER.borderRadius as number,
  style,
  imageStyle,
  shadowStyle,
}: Props) {
  const { colors, colorMode } = useTheme();
  // The server writes a missing address as the text "null".
  const address = uri && uri !== 'null' ? uri : defaultImage;
  const measured = height === undefined ? address : undefined;
  const wholeHeight = useImageAspectRatio(measured, width ?? 0, SESSION_CARD_IMAGE_HEIGHT);
  if (!address && !defaultImageComponent) return null;

  const backgroundColor = colorMode === 'dark' ? colors.backgroundCardsColor : OFF_WHITE_700;
  return (
    <View style={[{ borderRadius }, style, { overflow: IS_IOS ? 'visible' : 'hidden' }]}>
      {IS_IOS && hasShadow ? (
        <View
          style={[
            styles.shadow,
            { borderRadius, shadowRadius: borderRadius },
            width ? { width: 0.8 * width, left: 0.1 * width } : null,
            shadowStyle,
          ]}
        />
      ) : null}
      {address ? (
        <Picture
          source={address}
          fit={resizeMode}
          style={[
            styles.picture,
            { width, height: height ?? wholeHeight, borderRadius, backgroundColor },
            imageStyle,
          ]}
        />
      ) : (
        defaultImageComponent
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { overflow: 'hidden' },
  shadow: {
    position: 'absolute',
    top: '47%',
    left: '15%',
    width: '70%',
    height: '40%',
    backgroundColor: '#000',
    shadowColor: '#000',
    shadowOpacity: 0.7,
    shadowOffset: { width: 0, height: 4 },
  },
});

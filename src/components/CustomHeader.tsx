import { Header } from '@react-navigation/elements';
import type { ComponentProps, ReactNode } from 'react';
import { HeaderTitleVesk } from '@/components/HeaderTitleVesk';
import { drawnShadow } from '@/foundation/theme/shadow';
import { FOOTER_TOP_SHADOW, HEADER_HEIGHT_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = Omit<ComponentProps<typeof Header>, 'title'> & {
  title?: string;
  titleComponent?: ReactNode;
  /** The app's own header look, for a screen that draws its header itself. */
  safeArea?: boolean;
};

/** The navigation kit's header with a centred title. It keeps clear of the status bar by itself. */
export function CustomHeader({
  title,
  titleComponent,
  safeArea = true,
  headerStyle,
  ...header
}: Props) {
  const { colors } = useTheme();
  const hasShadow = safeArea && header.headerShadowVisible !== false;
  return (
    <Header
      headerTitle={() => <HeaderTitleVesk headerText={title} titleComponent={titleComponent} />}
      {...header}
      title={title ?? ''}
      headerTitleAlign="center"
      headerStyle={[
        { backgroundColor: colors.backgroundSkinColor, borderBottomWidth: 0 },
        safeArea && { height: HEADER_HEIGHT_CURRENT },
        hasShadow && drawnShadow(FOOTER_TOP_SHADOW),
        headerStyle,
      ]}
    />
  );
}

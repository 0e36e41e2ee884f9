import { Header, type HeaderOptions } from '@react-navigation/elements';
import type { ReactNode } from 'react';
import { HeaderTitleVesk } from '@/components/headers/HeaderTitleVesk';
import { drawnShadow } from '@/foundation/theme/shadow';
import { FOOTER_TOP_SHADOW, HEADER_HEIGHT_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = HeaderOptions & {
  /** A screen's own options, as a navigator hands them to its header. */
  options?: HeaderOptions;
  title?: string;
  titleComponent?: ReactNode;
  /** The app's own header look, for a screen that draws its header itself. */
  safeArea?: boolean;
};

/** The navigation kit's header with a centred title. It keeps clear of the status bar by itself. */
export function CustomHeader({ options, title, titleComponent, safeArea = true, ...own }: Props) {
  const { colors } = useTheme();
  const header = { ...options, ...own };
  const hasShadow = safeArea && header.headerShadowVisible !== false;
  return (
    <Header
      {...header}
      title={title ?? ''}
      headerTitle={
        own.headerTitle ??
        (() => <HeaderTitleVesk headerText={title} titleComponent={titleComponent} />)
      }
      headerTitleAlign="center"
      headerStyle={[
        { backgroundColor: colors.backgroundSkinColor, borderBottomWidth: 0 },
        safeArea && { height: HEADER_HEIGHT_CURRENT },
        hasShadow && drawnShadow(FOOTER_TOP_SHADOW),
        header.headerStyle,
      ]}
    />
  );
}

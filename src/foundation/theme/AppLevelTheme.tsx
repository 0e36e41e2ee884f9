import type { ReactNode } from 'react';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';
import {
  BACKGROUND_CARDS_COLOR_CURRENT,
  BACKGROUND_COLOR_CURRENT,
  TARVOMAIN_COLOR_CURRENT,
  TARVOMAIN_SMALL_TEXT_COLOR_CURRENT,
  TARVOMAIN_TITLE_COLOR_CURRENT,
  WHITE,
} from '@/foundation/theme/colors';
import type { Theme } from '@/foundation/theme/types';
import { FixedTheme } from '@/foundation/theme/useTheme';

const ownTheme: Theme = {
  colorMode: 'light',
  colors: {
    mainColor: TARVOMAIN_COLOR_CURRENT,
    mainTitleColor: TARVOMAIN_TITLE_COLOR_CURRENT,
    mainTextColor: TARVOMAIN_SMALL_TEXT_COLOR_CURRENT,
    linkColor: TARVOMAIN_COLOR_CURRENT,
    backgroundSkinColor: BACKGROUND_COLOR_CURRENT,
    backgroundCardsColor: BACKGROUND_CARDS_COLOR_CURRENT,
    buttonTextColor: WHITE,
  },
};

/**
 * Around what lies outside all groups: there the general app has its own colours, whatever group
 * somebody was in last. An organiser's app has the organiser's everywhere.
 */
export const AppLevelTheme = ({ children }: { children: ReactNode }) =>
  WhiteLabelConfig.isWL ? children : <FixedTheme value={ownTheme}>{children}</FixedTheme>;

import { GREY_800 } from '@/foundation/theme/colors';
import { mixWithWhite } from '@/foundation/theme/colorTools';
import { useTheme } from '@/foundation/theme/useTheme';

/** How a chosen day or time looks. */
export function useChoiceColors() {
  const { colors, colorMode } = useTheme();
  return {
    tint: mixWithWhite(colors.mainColor, 0.7),
    /** The tint is light in both colour modes. */
    colorOn: (usual: string) => (colorMode === 'dark' ? GREY_800 : usual),
  };
}

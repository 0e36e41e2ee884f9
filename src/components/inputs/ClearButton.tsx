import type { ComponentProps } from 'react';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { spoken } from '@/foundation/texts/spoken';
import { SECONDARY_ICON_SIZE_CURRENT } from '@/foundation/theme/sizes';
import { keepsFocus } from '@/platform/keepsFocus';

type Props = ComponentProps<typeof TertiaryButtonVesk> & { color: string };

/** Empties the text field that it stands in. Who was typing there goes on typing. */
export const ClearButton = ({ color, ...button }: Props) => (
  <TertiaryButtonVesk
    {...keepsFocus}
    aria-label={spoken.clear}
    name="close-line-vesk"
    size={SECONDARY_ICON_SIZE_CURRENT}
    marginLeft={8}
    marginRight={0}
    buttonTextColor={color}
    {...button}
  />
);

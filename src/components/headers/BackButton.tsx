import type { ComponentProps } from 'react';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';

type Props = ComponentProps<typeof TertiaryButtonVesk>;

/** The way out at the left of a header, which keeps it off the edge. */
export const BackButton = ({ name = 'arrow-left-line-vesk', ...button }: Props) => (
  <TertiaryButtonVesk name={name} marginLeft={0} {...button} />
);

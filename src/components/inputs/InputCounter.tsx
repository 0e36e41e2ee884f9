import { Text } from '@/components/text/Text';
import { GREY_500 } from '@/foundation/theme/colors';
import { T81 } from '@/foundation/theme/textStyles';

type Props = {
  length: number;
  maxLength: number;
  /** Without the limit it tells how many characters are left. */
  showLimit?: boolean;
};

export const InputCounter = ({ length, maxLength, showLimit = true }: Props) => (
  <Text style={[T81, { color: GREY_500 }]}>
    {showLimit ? `${length} / ${maxLength}` : maxLength - length}
  </Text>
);

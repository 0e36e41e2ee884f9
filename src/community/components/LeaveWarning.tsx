import { Text } from '@/components/text/Text';
import { community } from '@/foundation/texts';
import { T60_INTER_REGULAR } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

/** What somebody would miss without the community. */
export const LeaveWarning = () => (
  <Text
    selectable
    style={[T60_INTER_REGULAR, { textAlign: 'center', color: useTheme().colors.mainTextColor }]}
  >
    {community.leaveCommunityWarning}
  </Text>
);

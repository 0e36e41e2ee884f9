import { StyleSheet } from 'react-native';
import { characterOf, GLYPH_FONT } from '@/components/pictures/CustomIcon';
import { matchmakingCommunity } from '@/foundation/texts';
import { filledWith, inColor } from '@/foundation/theme/colorStyles';
import { withOpacity } from '@/foundation/theme/colorTools';
import { ICON_SMALL_SIZE_CURRENT } from '@/foundation/theme/sizes';
import { T81 } from '@/foundation/theme/textStyles';
import { Box, Words } from '@/platform/listElements';

type Props = { interests: string[]; own: string[]; color: string };

/** How many of somebody's interests the signed-in person shares. */
export function MutualInterests({ interests, own, color }: Props) {
  const count = interests.filter((interest) => own.includes(interest)).length;
  if (count === 0) return null;
  const { singleMutualInterests, multipleMutualInterests } = matchmakingCommunity;
  return (
    <Box look={[styles.badge, filledWith(withOpacity(color, 0.1))]}>
      <Words aria-hidden look={[GLYPH_FONT, styles.glyph, inColor(color)]}>
        {characterOf('match')}
      </Words>
      <Words look={[T81, inColor(color)]}>
        {`${count} ${count === 1 ? singleMutualInterests : multipleMutualInterests}`}
      </Words>
    </Box>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    height: 24,
    marginTop: 6,
    paddingHorizontal: 8,
    borderRadius: 6,
  },
  glyph: { fontSize: ICON_SMALL_SIZE_CURRENT, lineHeight: ICON_SMALL_SIZE_CURRENT },
});

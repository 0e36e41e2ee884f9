import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  matchmakingFilledAttributeSelector,
  userInterestsSelector,
} from '@/community/matchmakingSelectors';
import { CardTitle } from '@/components/cards/CardTitle';
import { Chip } from '@/components/tags/Chip';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { withOpacity } from '@/foundation/theme/colorTools';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

/** Those that both have come first. Who has none of their own sees none of others. */
export function sortInterests(interests: string[], own: string[]) {
  if (own.length === 0) return [];
  return interests
    .map((value) => ({ value, mutual: own.includes(value) }))
    .sort(
      (one, other) =>
        Number(other.mutual) - Number(one.mutual) || one.value.localeCompare(other.value),
    );
}

type Props = {
  interests: string[];
  /** They are the signed-in person's own. */
  isUser: boolean;
};

/** What somebody wants to talk about. */
export function PersonInterests({ interests, isUser }: Props) {
  const { mainTextColor, mainTitleColor } = useTheme().colors;
  const own = useStoreSelector(userInterestsSelector);
  const field = useStoreSelector((state) =>
    matchmakingFilledAttributeSelector(state, { key: 'interests' }),
  );
  const chips = useMemo(() => sortInterests(interests, own), [interests, own]);
  if (chips.length === 0 || !field) return null;
  return (
    <View style={styles.section}>
      <CardTitle text={field.displayName} color={mainTitleColor} />
      <View style={styles.chips}>
        {chips.map(({ value, mutual }) => {
          const isMarked = mutual && !isUser;
          return (
            <Chip
              key={value}
              label={value}
              textColor={mainTextColor}
              iconName={isMarked ? 'match' : undefined}
              fillColor={isMarked ? withOpacity(mainTextColor, 0.1) : undefined}
              borderColor={isMarked ? 'transparent' : withOpacity(mainTextColor, 0.2)}
            />
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12, marginTop: 24, marginHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});

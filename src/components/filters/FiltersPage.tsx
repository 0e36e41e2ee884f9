import type { ReactElement } from 'react';
import { SectionList, type SectionListProps, StyleSheet, View } from 'react-native';
import { PrimaryAccessibilityButton } from '@/components/buttons/PrimaryAccessibilityButton';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { FooterBar } from '@/components/screen/FooterBar';
import { Text } from '@/components/text/Text';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { agenda, errors, partnersStrings } from '@/foundation/texts';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  STICKY_BAR_BUTTON_WIDTH_COEFFICIENT,
} from '@/foundation/theme/sizes';
import { T60 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props<Item, Section> = Pick<
  SectionListProps<Item, Section>,
  'sections' | 'renderItem' | 'keyExtractor' | 'scrollEnabled'
> & {
  /** In place of the section's name. */
  renderSectionHeader?: (section: Section) => ReactElement | null;
  performFiltering: () => void;
  disabled?: boolean;
  /** How many the present choice gives, where that is known beforehand. */
  numberOfResults?: number;
};

/** The body of a filter screen. Whoever shows it keeps the choice. */
export function FiltersPage<Item, Section extends { name?: string }>({
  renderSectionHeader,
  performFiltering,
  disabled = false,
  numberOfResults,
  ...list
}: Props<Item, Section>) {
  const { colors } = useTheme();
  const { SCREEN_WIDTH } = useOrientationChange();
  const { backgroundSkinColor } = colors;
  const hasCount = numberOfResults !== undefined && !disabled;

  const nameOf = ({ name }: Section) => (
    <View style={styles.header}>
      <Text role="heading" style={[T60, { color: colors.mainTitleColor }]}>
        {name}
      </Text>
    </View>
  );

  return (
    <ErrorBoundaryWithNavigation message={errors.generalError}>
      <View style={[styles.page, { backgroundColor: backgroundSkinColor }]}>
        <SectionList
          {...list}
          style={styles.page}
          renderSectionHeader={({ section }) => (renderSectionHeader ?? nameOf)(section)}
          stickySectionHeadersEnabled={false}
          showsVerticalScrollIndicator={false}
          bounces={false}
          overScrollMode="never"
        />
        <FooterBar style={{ backgroundColor: backgroundSkinColor }}>
          <PrimaryAccessibilityButton
            text={
              hasCount
                ? `${partnersStrings.show} ${numberOfResults} ${partnersStrings.results}`
                : agenda.showResults
            }
            disabled={disabled}
            onPress={() => performFiltering()}
            style={{ width: STICKY_BAR_BUTTON_WIDTH_COEFFICIENT * SCREEN_WIDTH }}
          />
        </FooterBar>
      </View>
    </ErrorBoundaryWithNavigation>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: {
    justifyContent: 'center',
    height: 40,
    paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
});

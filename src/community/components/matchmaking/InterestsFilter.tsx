import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { causeOf } from '@/api/failures';
import { markInterestsAsShown } from '@/community/actions';
import { useInterests } from '@/community/components/matchmaking/useInterests';
import { useUpdateProfileAttributesMutation } from '@/community/services/profileService';
import { PrimaryAccessibilityButton } from '@/components/buttons/PrimaryAccessibilityButton';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { toggleValue } from '@/components/form/toggleValue';
import { Spinner } from '@/components/loaders/Spinner';
import { FilterTags } from '@/components/tags/FilterTags';
import { Text } from '@/components/text/Text';
import { TitleVesk } from '@/components/text/TitleVesk';
import { networkValidator } from '@/foundation/connection/connectivity';
import { FIELD_VISIBILITY } from '@/foundation/constants';
import { onError } from '@/foundation/errors/onError';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors, matchmaking } from '@/foundation/texts';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT, WIDEST_APP } from '@/foundation/theme/sizes';
import { T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { showToast } from '@/foundation/toast';
import snowplowTracking, { events } from '@/foundation/tracking/collector';
import { safeStringify } from '@/foundation/utilities/json';

const { MATCHING_ONBORDING_VIEW, MATCHING_ONBOARDING_SKIPPED, MATCHING_ONBORDING_COMPLETED } =
  events.EVENT_AREA;

const track = (name: string, area: string, selected: string[]) =>
  snowplowTracking.trackButtonClick({
    button_type: name,
    action: name,
    description: safeStringify({ interests_selected: selected.length, interests_listed: selected }),
    sub_category: area,
  });

/** Asks for the interests by which people are matched, on the first visit to an event's community. */
export function InterestsFilter() {
  const dispatch = useStoreDispatch();
  const { colors } = useTheme();
  const eventId = useStoreSelector(eventIdSelector);
  const { tags, own, isLoading } = useInterests();
  const [chosen, setChosen] = useState<string[]>();
  const [save, { isLoading: isSaving }] = useUpdateProfileAttributesMutation();
  // What arrives later doesn't take the place of what was chosen meanwhile.
  const selected = chosen ?? own;

  useEffect(() => snowplowTracking.trackScreenView(MATCHING_ONBORDING_VIEW), []);

  function skip() {
    dispatch(markInterestsAsShown(eventId));
    track(MATCHING_ONBOARDING_SKIPPED, MATCHING_ONBORDING_VIEW, selected);
  }

  async function goOn() {
    const interests = { key: 'interests', value: selected, visibility: FIELD_VISIBILITY.public };
    const { error } = await save({ eventId, data: [interests] });
    if (error) {
      onError({ error: causeOf(error) });
      showToast(errors.generalError);
      return;
    }
    track(MATCHING_ONBORDING_COMPLETED, MATCHING_ONBORDING_COMPLETED, selected);
    dispatch(markInterestsAsShown(eventId));
  }

  return (
    <SafeAreaView style={[styles.page, { backgroundColor: colors.backgroundSkinColor }]}>
      <TertiaryButtonVesk
        aria-label={matchmaking.skip}
        disabled={isSaving}
        onPress={skip}
        marginRight={HORIZONTAL_SCREEN_MARGIN_CURRENT}
        style={styles.skip}
      >
        <Text style={[T71, { color: colors.mainTextColor }]}>{matchmaking.skip}</Text>
      </TertiaryButtonVesk>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        <TitleVesk text={matchmaking.interestsTitle} />
        <Text style={[T71, styles.description, { color: colors.mainTextColor }]}>
          {matchmaking.interestsDescription}
        </Text>
        {isLoading ? <Spinner /> : null}
        <FilterTags
          showTitle={false}
          tags={tags}
          filtersIds={selected}
          disabled={isSaving}
          toggleFilterTag={({ value }) => setChosen(toggleValue(selected, value.id))}
        />
      </ScrollView>
      <View style={styles.footer}>
        <PrimaryAccessibilityButton
          text={matchmaking.next}
          disabled={selected.length === 0 || isSaving}
          isLoading={isSaving}
          onPress={() => networkValidator(goOn)}
        />
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, width: '100%', maxWidth: WIDEST_APP },
  skip: { alignSelf: 'flex-end', marginTop: 16 },
  scroll: { flex: 1 },
  content: { padding: HORIZONTAL_SCREEN_MARGIN_CURRENT },
  description: { marginBottom: 24 },
  footer: { padding: HORIZONTAL_SCREEN_MARGIN_CURRENT },
});

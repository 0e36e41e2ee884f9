/*
 * Shows the entry to the availability screen and a picker for the length of meetings, both fed by
 * useSharedSettingsForm. Faults in the form colour the subtitle of the availability entry, so the
 * person learns of them without opening that screen. A chosen length goes straight to
 * changeDuration, and the only state held here is whether the picker is open.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { Text } from '@/components/text/Text';
import { DURATION_OPTIONS, DURATION_OPTIONS_AS_OBJ } from '@/foundation/constants';
import type { OfScreen } from '@/foundation/navigation/types';
import { errors, meetingSettings } from '@/foundation/texts';
import { ERROR_COLOR } from '@/foundation/theme/colors';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T40 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { CollapsablePicker } from '@/meetings/components/settings/CollapsablePicker';
import { FormStateWrapper } from '@/meetings/components/settings/FormStateWrapper';
import { MeetingsSettingsFormButton } from '@/meetings/components/settings/MeetingsSettingsFormButton';
import { useSharedSettingsForm } from '@/meetings/components/settings/useSettingsForm';
import { hasFaults } from '@/meetings/settingsRules';
import { SystemButtons } from '@/platform/systemButtons';

/**
 * The hooks are called here and not in the exported screen, so that the boundary around this
 * component can catch what they throw.
 */
function MeetingsSettings({ navigation }: OfScreen) {
  const { settings, faults, isLoading, changeDuration } = useSharedSettingsForm();
  const [isChoosing, setIsChoosing] = useState(false);
  // Does nothing on focus and returns a cleanup that closes the picker when the screen loses
  // focus, so it is closed on coming back. The useCallback is needed: a new function at each
  // render would run the cleanup again and shut the picker as soon as it opened.
  useFocusEffect(useCallback(() => () => setIsChoosing(false), []));

  // Without settings, the duration is looked up as 0. A length that has no entry shows the first
  // option, but that is display only: the form changes when the person picks a value. The picker
  // is controlled, so each press flips isChoosing here.
  return (
    <View style={styles.page}>
      <Text role="heading" style={[T40, styles.title, { color: useTheme().colors.mainTitleColor }]}>
        {meetingSettings.settingsTitle}
      </Text>
      <FormStateWrapper isLoading={isLoading} isEmpty={!settings}>
        <ScrollView>
          <MeetingsSettingsFormButton
            title={meetingSettings.availabilityBtnTitle}
            subtitle={meetingSettings.availabilityDesc}
            subtitleStyle={hasFaults(faults) && { color: ERROR_COLOR }}
            iconName="arrow-right-s-line"
            onPress={() => navigation.navigate('MeetingsAvailabilityScreen')}
          />
          <CollapsablePicker
            title={meetingSettings.durationBtnTitle}
            value={DURATION_OPTIONS_AS_OBJ[settings?.meetingDuration ?? 0] ?? DURATION_OPTIONS[0]}
            options={DURATION_OPTIONS}
            isExpanded={isChoosing}
            onPress={() => setIsChoosing(!isChoosing)}
            onValueChange={changeDuration}
          />
          <SystemButtons />
        </ScrollView>
      </FormStateWrapper>
    </View>
  );
}

/** For how long the person wants to meet others, and when. */
export const MeetingsSettingsScreen = (props: OfScreen) => (
  <ErrorBoundaryWithNavigation message={errors.generalError}>
    <MeetingsSettings {...props} />
  </ErrorBoundaryWithNavigation>
);

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: VERTICAL_MARGIN_CURRENT },
  title: { marginHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
});

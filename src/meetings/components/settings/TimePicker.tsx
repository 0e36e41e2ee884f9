/*
 * Lets somebody pick a time of day in a given zone and reports it as an instant. The platform
 * module offers an overlay on top of the field, a dialog or wheels in a bottom sheet, and they are
 * preferred in that order. Whichever is used, the answer passes through choose, which turns
 * "HH:mm" into milliseconds and calls onChange.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/PressArea';
import { VeskPrimaryButton } from '@/components/buttons/VeskPrimaryButton';
import { BottomActionMenu } from '@/components/overlays/BottomActionMenu';
import { Text } from '@/components/text/Text';
import { meetingSettings } from '@/foundation/texts';
import { GREY_500 } from '@/foundation/theme/colors';
import { VERTICAL_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { T61, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { formatInTimeZone } from '@/foundation/time/formatInTimeZone';
import { getTimeZoneDate, utcStart } from '@/foundation/time/zoneTimes';
import { timeChoice } from '@/platform/dateChoice';

type Props = {
  /** What screen readers call it. */
  label: string;
  /** An instant in milliseconds, like what is told. */
  value?: number;
  /** The day on which it lies when there is no value yet: "2024-05-14". */
  date: string;
  timeZone: string;
  onChange: (value: number) => void;
};

/**
 * Read once as the module loads, so the way of choosing stays the same between renders. Wheels and
 * Overlay are capitalised because JSX takes lowercase tags for built-in elements.
 */
const { openDialog, Wheels, Overlay } = timeChoice;

/** A time of day on the event's clock. */
export function TimePicker({ label, value, date, timeZone, onChange }: Props) {
  const { colors, colorMode } = useTheme();
  // Holds the time on the wheels until it is confirmed; undefined means that the sheet is closed.
  const [pending, setPending] = useState<string>();
  // A bare date parses as midnight UTC, and 12 * 60 = 720 minutes on that day's clock make noon,
  // where choosing starts when there is no value.
  const noon = getTimeZoneDate(Date.parse(date), 12 * 60, timeZone);
  const start = value ?? noon;
  // The 24-hour form that choose can split again; the 12-hour text in shown is only for display.
  const clock = formatInTimeZone(start, timeZone, 'HH:mm');
  const shown = value
    ? formatInTimeZone(value, timeZone, 'h:mmaaa')
    : meetingSettings.timePickerSelectTime;

  function choose(time: string) {
    const [hours, minutes] = time.split(':').map(Number);
    // "14:30" becomes 14 * 60 + 30 = 870 minutes, laid on the day that utcStart takes from start.
    onChange(getTimeZoneDate(utcStart(start, timeZone), hours * 60 + minutes, timeZone));
  }

  function open() {
    // Setting pending is what opens the sheet, with its wheels at the present time.
    if (!openDialog) return setPending(clock);
    openDialog(clock, choose, {
      positiveButton: { label: meetingSettings.timePickerConfirm, textColor: colors.mainColor },
      negativeButton: { label: meetingSettings.timePickerCancel, textColor: colors.mainTextColor },
    });
  }

  const field = (
    <View style={[styles.field, { borderColor: GREY_500 }]}>
      <Text style={[T71, { color: value ? colors.mainTextColor : GREY_500 }]}>{shown}</Text>
    </View>
  );

  // The drawn field is hidden from screen readers here because the overlay carries the label
  // itself; otherwise both could be read out.
  if (Overlay) {
    return (
      <View style={styles.place}>
        <View aria-hidden>{field}</View>
        <Overlay label={label} value={clock} isEmpty={!value} onChoose={choose} />
      </View>
    );
  }
  return (
    <View style={styles.place}>
      <PressArea aria-label={label} accessibilityValue={{ text: shown }} onPress={open}>
        {field}
      </PressArea>
      {Wheels ? (
        <BottomActionMenu
          visible={pending !== undefined}
          onDecline={() => setPending(undefined)}
          height={320}
          component={({ animateHide }) => (
            <View style={styles.sheet}>
              <Wheels
                label={label}
                value={pending ?? clock}
                isDark={colorMode === 'dark'}
                onChoose={setPending}
              />
              <VeskPrimaryButton
                text={meetingSettings.timePickerConfirm}
                textStyle={T61}
                onPress={() => {
                  // Only this button reports the wheels' time; declining clears pending without
                  // calling onChange. The fallback covers a pending that is already cleared.
                  choose(pending ?? clock);
                  animateHide();
                }}
              />
            </View>
          )}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1 },
  field: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 44,
    borderWidth: 1,
    borderRadius: 8,
  },
  sheet: { gap: VERTICAL_MARGIN_CURRENT },
});

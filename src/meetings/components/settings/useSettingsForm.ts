import { createContext, useContext, useEffect, useMemo, useState } from 'react';
import { getEvent } from '@/foundation/event/selectors';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { toEventDays, toServerDays } from '@/meetings/hoursByDate';
import {
  type DayHours,
  type Faults,
  findFaults,
  hasFaults,
  type SettingsDraft,
} from '@/meetings/settingsRules';
import type { EditedMeetingSettings } from '@/meetings/types';

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/**
 * What somebody makes of their settings until they are saved. Other settings from the server take
 * its place, and so does another event; the same ones leave it as it is.
 */
export function useSettingsForm(sent?: EditedMeetingSettings) {
  const { startTimestamp = 0, endTimestamp = 0, timezone } = useStoreSelector(getEvent);
  const timeZone = timezone ?? 'UTC';
  const loaded = useMemo(() => {
    const event = { startTimestamp, endTimestamp, timeZone };
    return sent && { ...sent, schedulingHours: toEventDays(sent.schedulingHours, event) };
  }, [sent, startTimestamp, endTimestamp, timeZone]);
  const [base, setBase] = useState(loaded);
  const [settings, setSettings] = useState<SettingsDraft | undefined>(loaded);
  const [faults, setFaults] = useState<Faults>([]);

  function start(from?: EditedMeetingSettings) {
    setBase(from);
    setSettings(from);
    setFaults([]);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only what arrives starts it anew
  useEffect(() => {
    if (!isSame(loaded, base)) start(loaded);
  }, [loaded]);

  const check = (checked: SettingsDraft) =>
    findFaults(checked, { startTimestamp, endTimestamp, timeZone });

  return {
    settings,
    timeZone,
    faults,
    hasChanges: !isSame(settings, base),
    reset: () => start(base),
    changeDuration: (meetingDuration: number) =>
      setSettings((before) => before && { ...before, meetingDuration }),
    /** Only that day is checked again: what else is wrong is said once all is saved. */
    changeDay(index: number, day: DayHours) {
      if (!settings) return;
      const schedulingHours = settings.schedulingHours.map((one, at) => (at === index ? day : one));
      const changed = { ...settings, schedulingHours };
      setSettings(changed);
      setFaults(schedulingHours.map((_, at) => (at === index ? check(changed) : faults)[at] ?? []));
    },
    /** The settings to save, unless something is wrong with them. */
    submit() {
      if (!settings) return undefined;
      const found = check(settings);
      setFaults(found);
      if (hasFaults(found)) return undefined;
      const whole = settings as EditedMeetingSettings; // every interval has both its times
      return { ...whole, schedulingHours: toServerDays(whole.schedulingHours) };
    },
  };
}

type Form = ReturnType<typeof useSettingsForm> & {
  isLoading: boolean;
  /** Asks for the settings again. */
  retry: () => unknown;
};

const Context = createContext<Form | null>(null);
export const SettingsFormProvider = Context.Provider;

export function useSharedSettingsForm() {
  const form = useContext(Context);
  if (!form) throw new Error('The meeting settings are edited in their own stack only.');
  return form;
}

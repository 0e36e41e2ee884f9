import { createContext, useContext, useMemo, useState } from 'react';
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

type Draft = { sent: EditedMeetingSettings; settings: SettingsDraft; faults: Faults };

/**
 * What somebody makes of the settings that the server sent, until they are saved. Other settings from
 * the server take its place, and so does another event; the same ones leave it as it is.
 */
export function useSettingsForm(sent?: EditedMeetingSettings) {
  const { startTimestamp = 0, endTimestamp = 0, timezone } = useStoreSelector(getEvent);
  const timeZone = timezone ?? 'UTC';
  const untouched = useMemo((): Draft | undefined => {
    if (!sent) return undefined;
    const event = { startTimestamp, endTimestamp, timeZone };
    const schedulingHours = toEventDays(sent.schedulingHours, event);
    return { sent, settings: { ...sent, schedulingHours }, faults: [] };
  }, [sent, startTimestamp, endTimestamp, timeZone]);
  const [edited, setEdited] = useState<Draft>();
  const draft = edited?.sent === sent ? edited : untouched;

  return {
    settings: draft?.settings,
    timeZone,
    faults: draft?.faults ?? [],
    hasChanges: !isSame(draft?.settings, untouched?.settings),
    reset: () => setEdited(undefined),
    changeDuration(meetingDuration: number) {
      if (draft) setEdited({ ...draft, settings: { ...draft.settings, meetingDuration } });
    },
    /** Only that day is checked again: what else is wrong is said once all is saved. */
    changeDay(index: number, day: DayHours) {
      if (!draft) return;
      const schedulingHours = draft.settings.schedulingHours.map((one, at) =>
        at === index ? day : one,
      );
      const settings = { ...draft.settings, schedulingHours };
      const found = findFaults(settings, draft.sent, startTimestamp);
      const faults = found.map((ofDay, at) => (at === index ? ofDay : (draft.faults[at] ?? [])));
      setEdited({ ...draft, settings, faults });
    },
    /** The settings to save, unless something is wrong with them. */
    submit() {
      if (!draft) return undefined;
      const faults = findFaults(draft.settings, draft.sent, startTimestamp);
      setEdited({ ...draft, faults });
      if (hasFaults(faults)) return undefined;
      const settings = draft.settings as EditedMeetingSettings; // every interval has both its times
      const schedulingHours = toServerDays(settings.schedulingHours, draft.sent.schedulingHours);
      return { ...settings, schedulingHours };
    },
  };
}

type Form = ReturnType<typeof useSettingsForm> & {
  isLoading: boolean;
  /** Asks for the settings again. */
  retry: () => Promise<unknown>;
};

const Context = createContext<Form | null>(null);
export const SettingsFormProvider = Context.Provider;

export function useSharedSettingsForm() {
  const form = useContext(Context);
  if (!form) throw new Error('The meeting settings are edited in their own stack only.');
  return form;
}

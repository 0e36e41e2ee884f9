import { useEffect, useState } from 'react';
import * as v from '@/api/valibot';
import { keepProfileDraft } from '@/community/actions';
import { type ProfileFormValues, unsavedOf, withChanges } from '@/community/profileFields';
import type { ProfileSchema } from '@/community/profileRules';
import { eventIdSelector } from '@/foundation/event/selectors';
import type { AsyncAction } from '@/foundation/store/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

/** By the names of the fields, what is wrong with them. */
type Faults = Record<string, string | undefined>;

function faultsIn(schema: ProfileSchema, values: ProfileFormValues): Faults {
  const { issues = [] } = v.safeParse(schema, values);
  return Object.fromEntries(issues.map((issue) => [v.getDotPath(issue), issue.message]));
}

const getDraft =
  (eventId: number): AsyncAction<ProfileFormValues | undefined> =>
  (_, getState) =>
    getState().editProfile.drafts[eventId];

/**
 * A form over what the server has. What somebody changes in it stands in the store alone, until it
 * is saved: so it outlives the app, and every open editor shows the same.
 */
export function useProfileForm(saved: ProfileFormValues, schema: ProfileSchema) {
  const dispatch = useStoreDispatch();
  const eventId = useStoreSelector(eventIdSelector);
  const [faults, setFaults] = useState<Faults>({});
  const [isTried, setIsTried] = useState(false);
  const [isSaving, setIsSaving] = useState(false);

  const getTyped = () => dispatch(getDraft(eventId)) ?? {};
  const keep = (draft: ProfileFormValues) => dispatch(keepProfileDraft(eventId, draft));
  const findFaults = () => faultsIn(schema, withChanges(saved, getTyped()));

  // What the server has by now is no change any more, even if the answer to its save was lost.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a save sees to it by itself
  useEffect(() => {
    if (!isSaving) keep(unsavedOf(saved, getTyped()));
  }, [saved]);

  function check(name: string) {
    const fault = findFaults()[name];
    if (fault !== faults[name]) setFaults((others) => ({ ...others, [name]: fault }));
  }

  function change(name: string, field: ProfileFormValues[string]) {
    const typed = withChanges(getTyped(), { [name]: field });
    keep(isSaving ? typed : unsavedOf(saved, typed)); // what is saved is about to be another text
    if (isTried || faults[name]) check(name); // what was mended is no longer in red
  }

  /** Gives the names of the fields that are wrong. */
  function checkAll() {
    const found = findFaults();
    setIsTried(true);
    setFaults(found);
    return Object.keys(found);
  }

  /** Tells whether all is saved. What was typed meanwhile is not. */
  async function saveChanges(save: (changes: ProfileFormValues) => Promise<boolean>) {
    const sent = unsavedOf(saved, getTyped());
    setIsSaving(true);
    const isDone = await save(sent);
    setIsSaving(false);
    const left = unsavedOf(isDone ? withChanges(saved, sent) : saved, getTyped());
    keep(left);
    return isDone && Object.keys(left).length === 0;
  }

  return { faults, isSaving, check, change, checkAll, saveChanges };
}

export type ProfileForm = ReturnType<typeof useProfileForm>;

import { standardSchemaResolver } from '@hookform/resolvers/standard-schema';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useReducer, useRef } from 'react';
import { type UseFormReturn, useForm } from 'react-hook-form';
import type { GenericSchema } from '@/api/valibot';
import { keepProfileDraft } from '@/community/actions';
import { changesOf, isSame, type ProfileFormValues } from '@/community/profileFields';
import { eventIdSelector } from '@/foundation/event/selectors';
import type { AsyncAction } from '@/foundation/store/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

export type ProfileForm = UseFormReturn<ProfileFormValues>;

const getDraft =
  (eventId: number): AsyncAction<ProfileFormValues | undefined> =>
  (_, getState) =>
    getState().editProfile.drafts[eventId];

/**
 * A form over what the server has. What somebody changes in it is kept on the device until it is
 * saved, and stays when other values arrive.
 */
export function useProfileForm(saved: ProfileFormValues, schema: GenericSchema<ProfileFormValues>) {
  const dispatch = useStoreDispatch();
  const eventId = useStoreSelector(eventIdSelector);
  const form: ProfileForm = useForm<ProfileFormValues>({
    mode: 'onBlur',
    resolver: useMemo(() => standardSchemaResolver(schema), [schema]),
    defaultValues: saved,
  });
  /** What the form's changes are told from. */
  const known = useRef(saved);
  const [saves, countSave] = useReducer((count: number) => count + 1, 0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a save changes what is known
  useEffect(() => {
    const values = form.getValues();
    const typed = changesOf(known.current, values);
    known.current = saved;
    for (const [name, field] of Object.entries(saved)) {
      if (!(name in typed || isSame(field, values[name]))) form.setValue(name, field);
    }
  }, [form, saved, saves]);

  // The editor in front has the draft: another one may still be open below it.
  useFocusEffect(
    useCallback(() => {
      const held = { ...known.current, ...dispatch(getDraft(eventId)) };
      for (const [name, field] of Object.entries(held)) {
        if (!isSame(field, form.getValues(name))) form.setValue(name, field);
      }
      return form.subscribe({
        formState: { values: true },
        callback: ({ values }) =>
          dispatch(keepProfileDraft(eventId, changesOf(known.current, values))),
      });
    }, [form, dispatch, eventId]),
  );

  /** Tells whether all is saved. What was typed meanwhile is not. */
  async function saveChanges(save: (changes: ProfileFormValues) => Promise<boolean>) {
    const sent = form.getValues();
    if (!(await save(changesOf(known.current, sent)))) return false;
    known.current = sent;
    countSave();
    const later = changesOf(sent, form.getValues());
    dispatch(keepProfileDraft(eventId, later));
    return Object.keys(later).length === 0;
  }

  return { form, saveChanges };
}

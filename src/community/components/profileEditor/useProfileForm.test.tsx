/*
 * Runs the form hook against a real store to see which draft remains when somebody types during
 * two overlapping saves.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { storeWith } from 'tests/storeWith';
import { useProfileForm } from '@/community/components/profileEditor/useProfileForm';
import { networkingProfileSchema } from '@/community/profileRules';

const schema = networkingProfileSchema([]);
/**
 * The third case returns to this Weaver. It must still count as unsaved, because the saves have
 * meanwhile made Dyer the server's text.
 */
const saved = { title: { value: 'Weaver' }, company: { value: 'The Kiln' } };

test.each([
  { typed: [], left: {} },
  { typed: ['Dyers'], left: { title: { value: 'Dyers' } } },
  { typed: ['Dyers', 'Weaver'], left: { title: { value: 'Weaver' } } },
])('of $typed, typed while two saves run, $left is left to save', async ({ typed, left }) => {
  const store = storeWith();
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = renderHook(() => useProfileForm(saved, schema), { wrapper });
  const type = (value: string) => act(() => result.current.change('title', { value }));
  type('Dyer');
  // Replaced at once, since a promise runs its executor synchronously. Both saves wait for this
  // one answer.
  let finish = (_: boolean) => {};
  const answer = new Promise<boolean>((resolve) => {
    finish = resolve;
  });
  const save = () => result.current.saveChanges(() => answer);
  let saving: Promise<boolean>[] = [];
  act(() => {
    // Started together, so both send Dyer before anything more is typed.
    saving = [save(), save()];
  });
  typed.forEach(type);
  await act(async () => {
    finish(true);
    await Promise.all(saving);
  });
  expect(store.getState().editProfile.drafts[0] ?? {}).toEqual(left);
});

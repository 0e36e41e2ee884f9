import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { storeWith } from 'tests/storeWith';
import { AttributeDefinition, type ProfileAttribute } from '@/api/records/profiles';
import * as v from '@/api/valibot';
import { EditNetworkingProfile } from '@/community/components/profileEditor/EditNetworkingProfile';
import { EditProfile } from '@/community/components/profileEditor/EditProfile';
import { FIELD_TYPES_COMPONENTS } from '@/community/components/profileEditor/fieldComponents';
import { nameOf } from '@/community/profileFields';
import * as saving from '@/community/services/saveProfile';
import * as header from '@/components/headers/useUserProfileHeader';
import { GET_USER_NETWORKING_PROFILE } from '@/foundation/store/actionTypes';

const attributes = ['firstName', 'lastName', 'title', 'a.b', '7'].map((key, position) =>
  v.parse(AttributeDefinition, {
    key,
    type: 'text',
    displayName: key,
    position,
    defaultVisibility: 'PUBLIC',
    editAvailable: true,
    allowHide: true,
  }),
);

const filledWith = (values: Record<string, string>): ProfileAttribute[] =>
  Object.entries(values).map(([key, value]) => ({ key, value, visibility: 'PRIVATE' }));

const ANNA = { firstName: 'Anna', lastName: 'Lindqvist', title: 'Weaver', 'a.b': 'one', 7: 'two' };

type Routes = Record<'EditProfile' | 'EditAgain', undefined>;
const Stack = createNativeStackNavigator<Routes>();
const stack = createNavigationContainerRef<Routes>();

const Editor = () => {
  const navigation = { ...stack, setOptions: () => {} };
  const route = { key: '', name: 'EditProfile' } as const;
  return <EditNetworkingProfile isNewUser={false} navigation={navigation} route={route} />;
};

function openEditor(store = storeWith()) {
  const arrive = (values: Record<string, string>) =>
    store.dispatch({
      type: GET_USER_NETWORKING_PROFILE,
      payload: { profile: filledWith(values), attributes },
    });
  arrive(ANNA);
  const { unmount } = render(
    <Provider store={store}>
      <NavigationContainer ref={stack}>
        <Stack.Navigator>
          <Stack.Screen name="EditProfile" component={Editor} />
          <Stack.Screen name="EditAgain" component={Editor} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return { arrive, unmount, store };
}

const input = (name: string) => screen.getByLabelText(name);
const values = () => ['firstName *', 'title', 'a.b', '7'].map((name) => input(name).props.value);

test('a key redraws the field that it is typed into, and nothing else of the form', () => {
  const draw = jest.spyOn(FIELD_TYPES_COMPONENTS, 'text');
  const drawForm = jest.spyOn(header, 'useUserProfileHeader');
  openEditor();
  expect(drawForm).toHaveBeenCalled();
  draw.mockClear();
  drawForm.mockClear();
  fireEvent.changeText(input('title'), 'Weavers');
  expect(draw.mock.calls.map(([{ field }]) => field.key)).toEqual(['title']);
  expect(drawForm).not.toHaveBeenCalled();
});

test('what arrives fills the fields that the person hasn’t changed', () => {
  const { arrive } = openEditor();
  fireEvent.changeText(input('title'), 'Dyer');
  fireEvent.changeText(input('a.b'), '');
  act(() => void arrive({ ...ANNA, firstName: 'Annika', title: 'Spinner', 7: 'three' }));
  expect(values()).toEqual(['Annika', 'Dyer', '', 'three']);
});

test('of a field only what was changed is kept: its text, or who may see it', () => {
  const { arrive, store } = openEditor();
  fireEvent.changeText(input('title'), 'Dyer');
  fireEvent.press(screen.getByRole('button', { name: 'Show a.b' }));
  act(() => void arrive({ ...ANNA, 'a.b': 'three' }));
  expect(values()).toEqual(['Anna', 'Dyer', 'three', 'two']);
  expect(store.getState().editProfile.drafts).toEqual({
    0: { _title: { value: 'Dyer' }, _a$46b: { visibility: 'PUBLIC' } },
  });
  fireEvent.press(screen.getByRole('button', { name: 'Hide a.b' }));
  fireEvent.changeText(input('title'), 'Weaver');
  expect(store.getState().editProfile.drafts).toEqual({});
});

test('a text that was saved, though the answer was lost, gives way to a newer one', () => {
  const { arrive } = openEditor();
  fireEvent.changeText(input('title'), 'Dyer');
  act(() => void arrive({ ...ANNA, title: 'Dyer' }));
  act(() => void arrive({ ...ANNA, title: 'Spinner' }));
  expect(values()).toEqual(['Anna', 'Spinner', 'one', 'two']);
});

test('an editor opens again with what was typed and not saved', () => {
  const { store, unmount } = openEditor();
  fireEvent.changeText(input('7'), 'four');
  unmount();
  openEditor(store);
  expect(values()).toEqual(['Anna', 'Weaver', 'one', 'four']);
});

test('of two editors the one in front has what was typed', () => {
  const { arrive, store } = openEditor();
  fireEvent.changeText(input('title'), 'Draft');
  act(() => stack.navigate('EditAgain'));
  expect(values()).toEqual(['Anna', 'Draft', 'one', 'two']);
  fireEvent.changeText(input('title'), 'Weaver');
  act(() => void arrive({ ...ANNA, 7: 'three' }));
  expect(store.getState().editProfile.drafts).toEqual({});
  act(() => stack.goBack());
  expect(values()).toEqual(['Anna', 'Weaver', 'one', 'three']);
});

test('a mended field lets the profile be saved again', async () => {
  openEditor();
  const canSave = (can: boolean) =>
    waitFor(() =>
      expect(screen.getByRole('button', { name: 'Save', disabled: !can })).toBeTruthy(),
    );
  fireEvent.changeText(input('firstName *'), ' ');
  fireEvent(input('firstName *'), 'blur');
  await screen.findByText('Please enter your firstName *');
  await canSave(false);
  fireEvent.changeText(input('firstName *'), 'Anni');
  await canSave(true);
});

test('a day before 1970 shows, too', () => {
  const born = Date.UTC(1965, 4, 1, 10, 45);
  const props = { value: born, label: 'Born', colorMode: 'light' } as never;
  render(<Provider store={storeWith()}>{FIELD_TYPES_COMPONENTS.date(props)}</Provider>);
  expect(screen.getByText('05/01/1965')).toBeTruthy();
});

test('where nobody chooses who sees a field, such a choice from elsewhere takes no text away', async () => {
  const save = jest.spyOn(saving, 'submitEditProfile').mockReturnValue(async () => true);
  const draft = {
    [nameOf({ key: 'title' })]: { visibility: 'PRIVATE' },
    [nameOf({ key: 'company' })]: { value: 'Loom' },
  };
  const store = storeWith({
    eventData: { event: { id: 77, name: 'Longwave' } },
    userProfile: {
      userProfileData: { id: 1, firstName: 'Anna', lastName: 'Lindqvist', title: 'Weaver' },
    },
    editProfile: { drafts: { 77: draft } },
  });
  const navigation = { ...stack, setOptions: () => {} };
  const route = { key: '', name: 'EditProfile' } as const;
  render(
    <Provider store={store}>
      <NavigationContainer>
        <EditProfile isNewUser={false} navigation={navigation} route={route} />
      </NavigationContainer>
    </Provider>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  await waitFor(() => expect(save).toHaveBeenCalledTimes(1));
  expect(Object.keys(save.mock.calls[0][0])).toEqual(['company']);
});

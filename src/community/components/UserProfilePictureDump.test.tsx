/*
 * Tests the picture button together with `useOwnPicture` against a local platform: choosing and
 * removing a picture, failures on the way, and a camera that can't be used. `answerPictureChoice`
 * settles what the choice of a picture gives back, and rules sent to the platform make a path
 * fail. `openMenu` loads the person's profiles into a store, renders the button and presses it, so
 * each test goes on from there. Results are read from the drawn picture, the toasts, the store and
 * the platform's own profile.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { Provider } from 'react-redux';
import { localPlatform } from 'tests/localPlatform';
import { toasts } from 'tests/onScreen';
import { answerPictureChoice } from 'tests/platform/pictureChoice';
import { signedIn } from 'tests/signedIn';
import { storeWith } from 'tests/storeWith';
import { getUserProfile } from '@/api/endpoints/profiles';
import type { VenueConfig } from '@/api/records/events';
import { UserProfilePictureDump } from '@/community/components/UserProfilePictureDump';
import { useOwnPicture } from '@/community/components/useOwnPicture';
import { getImageUploadPromoShown } from '@/community/matchmakingSelectors';
import { profileService } from '@/community/services/profileService';
import { getUserProfileData, getVenueUserProfileDetails } from '@/community/services/readProfile';
import { errors, PhotosPermissions, userProfilePicture } from '@/foundation/texts';
import { spoken } from '@/foundation/texts/spoken';
import { PermissionFailure } from '@/platform/permission';
import { pictures } from '@/platform/pictures';

const platform = localPlatform();
signedIn(platform);

const Button = () => <UserProfilePictureDump {...useOwnPicture()} />;
const shown = () => screen.UNSAFE_getByType(pictures.Face).props.photo;
const press = async (text: string) => fireEvent.press(await screen.findByText(text));

async function openMenu(venueConfigs: VenueConfig | null = null) {
  const event = { id: 77, name: 'Longwave' };
  const store = storeWith({ eventData: { event, currentEventId: 77, venueConfigs } });
  // Both profiles have to be loaded before the first render, because the menu offers removal only
  // where there is a saved picture.
  await store.dispatch(getUserProfileData());
  await store.dispatch(getVenueUserProfileDetails(77));
  render(
    <Provider store={store}>
      <Button />
    </Provider>,
  );
  fireEvent.press(screen.getByLabelText(spoken.profilePicture));
  // `before` is asked of the platform and not read from the store, so it is the picture that is
  // really saved before the test changes anything.
  return { before: (await getUserProfile()).photoUrl, store };
}

// Both settings would outlast a test: the rule that fails `/uploadPhoto`, for one, would also fail
// the uploads of the tests after it.
beforeEach(async () => {
  answerPictureChoice();
  await platform.lever('DELETE /_test/rules');
});

test('who removes their picture from the event’s directory is asked for one again', async () => {
  const { store } = await openMenu({ enabled: true, available: true });
  const getProfile = profileService.endpoints.getProfile.initiate;
  await store.dispatch(getProfile({ eventId: 77 }));
  // A function, so that each try of `waitFor` reads the store anew.
  const isSpared = () => getImageUploadPromoShown(store.getState());
  expect(isSpared()).toBe(true);
  await press(userProfilePicture.removeImage);
  await waitFor(() => expect(isSpared()).toBe(false));
});

test('a chosen picture shows at once, and stays when it is saved; a removed one is gone', async () => {
  const { before, store } = await openMenu();
  await press(userProfilePicture.choosePhoto);
  // The order of the two waits matters: first the file on the device is drawn, then the address of
  // the upload takes its place.
  await waitFor(() => expect(shown()).toBe('file:///library.jpg'));
  await waitFor(() => expect(shown()).toMatch(/^http.*uploads/));
  expect(shown()).not.toBe(before);
  // The menu goes only when the save has ended, so this wait gets far more time than the default.
  await waitFor(() => expect(screen.queryByText(userProfilePicture.close)).toBeNull(), {
    timeout: 20_000,
  });

  await waitFor(() => expect(getImageUploadPromoShown(store.getState())).toBe(true));
  fireEvent.press(screen.getByLabelText(spoken.profilePicture));
  await press(userProfilePicture.removeImage);
  await waitFor(() => expect(shown()).toBeUndefined());
  // The drawn picture has no photo at all after a removal, while the platform keeps an empty
  // string.
  await waitFor(async () => expect((await getUserProfile()).photoUrl).toBe(''));
  await waitFor(() => expect(getImageUploadPromoShown(store.getState())).toBe(false)); // it is asked for
});

test.each([
  { of: 'a refused upload', picked: undefined, toast: errors.uploadImageFailed },
  { of: 'a file that is no picture', picked: new Error('bad'), toast: errors.uploadFromGallery },
  {
    of: 'a permission that the phone can’t ask for',
    picked: new PermissionFailure(),
    toast: errors.photosPermissionRequestFailed,
  },
])('after $of the person hears of it, and the old picture stays', async ({ picked, toast }) => {
  // Matters only in the first case, where `undefined` leaves the default answer, a good picture.
  // The two errors end the choice before anything is uploaded.
  await platform.lever('POST /_test/rules', { path: '/uploadPhoto', status: 500 });
  answerPictureChoice(picked);
  const { before } = await openMenu();
  await press(userProfilePicture.choosePhoto);
  await waitFor(() => expect(toasts).toEqual([toast]));
  // No picture is undefined when drawn and an empty string in the profile, so the two are made
  // equal first.
  await waitFor(() => expect(shown() ?? '').toBe(before));
});

test.each([
  { answer: 'blocked', title: PhotosPermissions.permissionRequiredTitle },
  { answer: 'unavailable', title: PhotosPermissions.permissionUnavailableTitle },
  { answer: 'denied', title: undefined },
  { answer: 'cancelled', title: undefined },
] as const)('a camera that is $answer leaves the menu open', async ({ answer, title }) => {
  // The spy may still be in place from the case before; without clearing it, `calls[0]` could be
  // that case's alert.
  const alert = jest.spyOn(Alert, 'alert').mockClear();
  answerPictureChoice(answer);
  await openMenu();
  await press(userProfilePicture.takePhoto);
  // Where no alert is due there is no first call, so the title is undefined, as the table says.
  await waitFor(() => expect(alert.mock.calls[0]?.[0]).toBe(title));
  expect(screen.getByText(userProfilePicture.takePhoto)).toBeTruthy();
  expect(toasts).toEqual([]);
});

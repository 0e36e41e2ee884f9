/*
 * Uploads one picture to the account and to the image host, and checks what arrives, how often it
 * is sent and what the person is told. The account's upload rejects when it fails, while the image
 * host's resolves to undefined and shows a toast.
 */
import { localPlatform } from 'tests/localPlatform';
import { PROFILE, signedIn } from 'tests/signedIn';
import { uploadProfileImage, uploadToCloudinary } from '@/api/endpoints/pictures';
import { getUserProfile } from '@/api/endpoints/profiles';
import { errors } from '@/foundation/texts';
import { showToast } from '@/foundation/toast';

jest.mock('@/foundation/toast');

const platform = localPlatform();
const { countOf } = signedIn(platform);
const picture = { uri: 'file:///face.jpg', fileName: 'face.jpg', type: 'image/jpeg' };
const UPLOAD = `${PROFILE}/uploadPhoto`;

// The toast is one mock for the whole file, and its exact calls are compared below, so earlier
// ones must not linger.
beforeEach(() => jest.clearAllMocks());

/**
 * Only the path of the address is used, asked of the local platform. A missing address becomes the
 * text "undefined" or "null", on which `new URL` throws and so fails the test.
 */
const contentOf = async (address?: string | null) =>
  (await platform.call(`GET ${new URL(String(address)).pathname}`)).bytes.toString();

test('a picture reaches the account, also when the token has run out', async () => {
  await platform.lever('POST /_test/tokens/expire', { kind: 'group' });
  const address = await uploadProfileImage(picture);
  expect(await contentOf(address)).toContain(picture.uri);
  expect((await getUserProfile()).photoUrl).toBe(address);
  // Two requests: the one with the expired token and its repeat.
  expect(await countOf('POST', UPLOAD)).toBe(2);
});

test.each([413, 500, 403])('a picture refused with %d is not sent again', async (status) => {
  await platform.lever('POST /_test/rules', { path: UPLOAD, status });
  await expect(uploadProfileImage(picture)).rejects.toThrow(`${status}`);
  // A single request shows that these refusals, 403 included, lead to no repeat.
  expect(await countOf('POST', UPLOAD)).toBe(1);
});

test('a picture reaches the image host', async () => {
  const address = await uploadToCloudinary(picture);
  expect(await contentOf(address)).toContain(picture.uri);
  expect(showToast).not.toHaveBeenCalled();
});

test.each([{ status: 400 }, { body: { error: 'No such preset' } }, { cut: true }])(
  'an image host that answers with %j is told of once',
  async (answer) => {
    await platform.lever('POST /_test/rules', { path: '/image/upload', ...answer });
    expect(await uploadToCloudinary(picture)).toBeUndefined();
    expect(jest.mocked(showToast).mock.calls).toEqual([[errors.uploadToCloudinaryFailed]]);
  },
);

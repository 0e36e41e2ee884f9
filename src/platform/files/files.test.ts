/*
 * Tests the native and the browser file store, above all for what is left after a failure. The
 * native one works on a mocked disk, a map from names to contents, with mocked answers by address;
 * the browser one gets a stubbed fetch. Only the disk is emptied before each test, so a test that
 * adds an answer has to remove it itself.
 */
import { files } from '@/platform/files/index.native';
import { files as browserFiles } from '@/platform/files/index.web';

jest.unmock('@/platform/files');

/**
 * Jest lifts its mock factories above the imports and lets them use outer variables only if their
 * names begin with "mock".
 */
const mockDisk = new Map<string, string>();
const mockAnswers: Record<string, string> = {};

jest.mock('react-native-file-viewer-turbo', () => ({ open: jest.fn() }));
jest.mock('expo-sharing', () => ({ shareAsync: jest.fn() }));
jest.mock('expo-file-system', () => {
  class File {
    name: string;
    uri: string;
    constructor(folder: string, name: string) {
      this.name = name;
      this.uri = `${folder}/${name}`;
    }
    get exists() {
      return mockDisk.has(this.name);
    }
    delete() {
      // Any name with these words plays a file that can't be deleted.
      if (this.name.includes('in use')) throw new Error('In use');
      mockDisk.delete(this.name);
    }
    static async downloadFileAsync(address: string, file: File) {
      // Writes before it throws, so a failed download leaves a partial file behind for the code to
      // remove.
      mockDisk.set(file.name, mockAnswers[address] ?? 'half of it');
      if (!mockAnswers[address]) throw new Error('response has status 500');
    }
  }
  const list = () => [...mockDisk.keys()].map((name) => new File('file:///documents', name));
  return { File, Paths: { document: { list, toString: () => 'file:///documents' } } };
});

beforeEach(() => mockDisk.clear());

test('a download that fails leaves neither its own file nor the one before', async () => {
  mockAnswers['https://acme.com/plan.pdf'] = 'the plan';
  const download = () => files.download('https://acme.com/plan.pdf', 'plan.pdf');
  expect(await download()).toBe('file:///documents/plan.pdf');
  expect(mockDisk.get('plan.pdf')).toBe('the plan');

  delete mockAnswers['https://acme.com/plan.pdf'];
  // This attempt has overwritten "the plan" with "half of it" before it fails, so an empty disk
  // shows that both are gone.
  await expect(download()).rejects.toThrow('status 500');
  expect([...mockDisk]).toEqual([]);
});

test('one file that stays does not keep the others', () => {
  for (const name of ['a in use', 'a plan', 'my notes']) mockDisk.set(name, '');
  // Matches "a in use" and "a plan". The first refuses and comes first, so the second goes only if
  // the loop carries on.
  files.deleteAll('a ');
  expect([...mockDisk.keys()]).toEqual(['a in use', 'my notes']);
});

test('a browser keeps no error page as a file either', async () => {
  const answer = (status: number) =>
    jest.spyOn(global, 'fetch').mockResolvedValueOnce(new Response('content', { status }));
  const download = () => browserFiles.download('https://acme.com/plan.pdf', 'plan.pdf');
  answer(200);
  expect(await download()).toBe('plan.pdf');
  answer(500);
  await expect(download()).rejects.toThrow('500');
  // The answer with 200 had stored this name, so the failure shows that the earlier copy is gone,
  // too.
  await expect(browserFiles.open('plan.pdf')).rejects.toThrow('No file');
});

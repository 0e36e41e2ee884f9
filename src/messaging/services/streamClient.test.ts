/*
 * Checks that hurried calls to connect and leave run one after another, against a mocked client
 * that records each call once it finishes.
 */
import { connectUser, disconnectUser, getCurrentUser } from '@/messaging/services/streamClient';

const mockCalls: string[] = [];
/** Slower the earlier it is called. */
let mockWait = 40;
/**
 * The wait halves with each call: 20 milliseconds, then 10, then 5. Run side by side, later calls
 * would finish first and the recorded order would turn round.
 */
const mockSlowly = async (name: string) => {
  mockWait /= 2;
  await new Promise((resolve) => setTimeout(resolve, mockWait));
  mockCalls.push(name);
};
jest.mock('@/platform/chatClient', () => ({
  createChatClient: () => ({
    connectUser: ({ id }: { id: string }) => mockSlowly(`${id} in`),
    disconnectUser: () => mockSlowly('out'),
  }),
}));

const user = (providerUserId: string) => ({ providerUserId, token: 'secret' });

test('who connects and leaves in a hurry ends as they asked last', async () => {
  connectUser(user('anna'));
  await disconnectUser();
  expect(mockCalls).toEqual(['anna in', 'out']);
  expect(getCurrentUser()).toBeNull();

  connectUser(user('anna'));
  disconnectUser();
  await connectUser(user('priya'));
  expect(mockCalls.at(-1)).toBe('priya in');
  expect(getCurrentUser()).toEqual(user('priya'));
});

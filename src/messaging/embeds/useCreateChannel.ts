import { useCreateChannelMutation } from '@/messaging/services/streamChatApi';

/** Opens the channel between the person and somebody else. */
export const useCreateChannel = () => useCreateChannelMutation();

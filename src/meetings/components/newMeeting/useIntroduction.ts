import { useChatService } from '@/messaging/embeds/useChatService';
import { useCreateChannel } from '@/messaging/embeds/useCreateChannel';

/**
 * Begins the chat of the two with the words of the invitation. They stand in the invitation too, so
 * nobody is told when this fails.
 */
export function useIntroduction(eventId: number) {
  const { chatService } = useChatService();
  const [createChannel] = useCreateChannel();
  return async (recipientId: number, message: string) => {
    if (!chatService || !message) return;
    const { data: channel } = await createChannel({ eventId, recipientId });
    if (channel) await chatService.sendMessage({ channelId: channel.id, message });
  };
}

/*
 * Puts a session's chat channels on the page as cards in order of rank, or a single error card in
 * their place when setting them up has failed. `useSessionChannels` gets the channels, whether the
 * screen is focused, and a time that moves on with a retry or with the return of the network.
 * `useChannelMessages` holds the messages by channel id, and each card is given its own entry.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { networkValidator } from '@/foundation/connection/connectivity';
import { getEvent } from '@/foundation/event/selectors';
import { useBackOnlineAt } from '@/foundation/hooks/useBackOnlineAt';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { ChatConversationCard } from '@/messaging/components/sessionChat/ChatConversationCard';
import { ChatErrorCard } from '@/messaging/components/sessionChat/ChatErrorCard';
import { useChannelMessages } from '@/messaging/components/sessionChat/useChannelMessages';
import { useSessionChannels } from '@/messaging/useSessionChannels';

type Props = {
  sessionId: number;
  channels: { channelId: string; title: string; rank: number }[];
};

/** What people write while a session runs: the latest message of each of its channels. */
export function SessionChat({ sessionId, channels }: Props) {
  const { id: eventId, supportEmail: emailAddress } = useStoreSelector(getEvent);
  const userId = useStoreSelector((state) => state.userProfile.person.id);
  const isWatched = useIsFocused();
  // Zero until the first retry. A press stores the current time, and the later of this and the
  // return of the network is passed on, so either of them changes the value and can set off a new
  // attempt.
  const [triedAt, setTriedAt] = useState(0);
  const { isLoading, hasErrorOnInit } = useSessionChannels(
    { eventId, userId, emailAddress, sessionId, channels },
    isWatched,
    Math.max(triedAt, useBackOnlineAt()),
  );
  const messages = useChannelMessages(isWatched);

  // The channels are copied before sorting because `sort` works in place and would reorder the
  // caller's prop. The cards stop loading together: with channels A and B, an entry for A turns
  // `isLoading` off for both, though B has none yet. The check goes through this session's
  // channels rather than through `messages`, so entries for other channels don't count.
  return (
    <View style={styles.section}>
      {hasErrorOnInit ? (
        <ChatErrorCard
          isLoading={isLoading}
          onPress={() => networkValidator(() => setTriedAt(Date.now()))}
        />
      ) : (
        [...channels]
          .sort((one, other) => one.rank - other.rank)
          .map(({ channelId, title }) => (
            <ChatConversationCard
              key={channelId}
              channelId={channelId}
              title={title}
              messages={messages[channelId]}
              isLoading={channels.every((channel) => !messages[channel.channelId])}
            />
          ))
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    gap: VERTICAL_MARGIN_CURRENT,
    marginBottom: VERTICAL_MARGIN_CURRENT,
    paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
});

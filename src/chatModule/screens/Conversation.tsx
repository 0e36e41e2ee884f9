/*
 * Shows the talk with one other person, whom the route names by channelId or personId. The person
 * is looked for among the chat's conversations, and the chat is asked to find them if they are not
 * there; meanwhile a spinner or a retry stands in for the talk. The place given to Talk is built
 * from the partner's id even if the route named a channel, so both ways in lead to the same place.
 */
import { useCallback, useEffect, useState } from 'react';
import { Talk } from '@/chatModule/components/Talk';
import { useHeader } from '@/chatModule/components/useHeader';
import { WithChat } from '@/chatModule/components/WithChat';
import { chatEvents } from '@/chatModule/events';
import { useCell } from '@/chatModule/services/cell';
import type { EventChat } from '@/chatModule/services/eventChat';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { Message } from '@/components/conversation/Message';
import { Notice } from '@/components/lists/Notice';
import { RetryNotice } from '@/components/lists/RetryNotice';
import { Spinner } from '@/components/loaders/Spinner';
import type { OfRoute } from '@/foundation/navigation/types';
import { chat as texts } from '@/foundation/texts';
import type { ChannelMessage } from '@/platform/chatClient/types';

type Props = OfRoute<'Conversation'>;

/**
 * Of findPerson only the failure is used. The partner counts as known once conversations.all holds
 * them, and the change of that cell redraws the screen.
 */
function usePartner(chat: EventChat, { channelId, personId }: Props['route']['params']) {
  const conversations = useCell(chat.conversations.all);
  const [hasFailed, setHasFailed] = useState(false);
  const partner = conversations.find((one) =>
    channelId ? one.channelId === channelId : one.person.id === personId,
  )?.person;

  // Clears the failure first, so a retry brings the spinner back in place of the notice.
  const find = useCallback(() => {
    setHasFailed(false);
    return chat.findPerson({ channelId, personId }).catch(() => setHasFailed(true));
  }, [chat, channelId, personId]);
  const isKnown = partner !== undefined;
  // A failure changes neither isKnown nor find, so the search is not repeated by itself but waits
  // for a retry.
  useEffect(() => {
    if (!isKnown) find();
  }, [isKnown, find]);

  return { partner, hasFailed, find };
}

function TalkWithPerson({ chat, navigation, route }: Props & { chat: EventChat }) {
  const { meetingsEnabled } = route.params;
  const { partner, hasFailed, find } = usePartner(chat, route.params);
  // Taken from the partner, as a route that names a channel may have no personId.
  const personId = partner?.id;

  const meet = useCallback(
    () =>
      meetingsEnabled && personId ? (
        <TertiaryButtonVesk
          name="calendar-line-vesk"
          aria-label={texts.proposeMeeting}
          marginLeft={0}
          marginRight={0}
          onPress={() => chatEvents.emit('CREATE_NEW_MEETING', { userProfileId: personId })}
        />
      ) : null,
    [meetingsEnabled, personId],
  );
  useHeader(navigation, partner?.name ?? '', meet);
  const renderMessage = useCallback(
    ({ user, text, created }: ChannelMessage) => (
      <Message
        type={user.id === chat.ownId ? 'outgoing' : 'incoming'}
        content={text}
        timestamp={created}
      />
    ),
    [chat],
  );

  // Stands below the hooks, which React must meet in the same order at every render.
  if (!partner) {
    return hasFailed ? (
      <RetryNotice title={texts.notLoaded} onRetry={find} />
    ) : (
      <Spinner containerStyle={{ flex: 1 }} />
    );
  }
  // The key gives another partner a Talk of its own, with no state left over from the one before.
  return (
    <Talk
      key={partner.id}
      chat={chat}
      place={{ type: 'person', personId: partner.id }}
      renderMessage={renderMessage}
      empty={
        <Notice isCentred icon="chat-3-line-vesk" title={`${texts.sayHello} ${partner.name}`} />
      }
    />
  );
}

/** What the person and another one write to each other. */
export const Conversation = (props: Props) => (
  <WithChat>{(chat) => <TalkWithPerson chat={chat} {...props} />}</WithChat>
);

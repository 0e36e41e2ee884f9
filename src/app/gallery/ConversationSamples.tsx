/*
 * Shows chat messages and the bar for writing them, with content chosen to strain the layout. The
 * messages get timestamps relative to the moment of drawing, so the gallery shows recent and older
 * ones whenever it is opened. The handlers do nothing, and the message bars therefore keep the
 * text they were given.
 */
import { Samples } from '@/app/gallery/Samples';
import { Message } from '@/components/conversation/Message';
import { MessageBar } from '@/components/conversation/MessageBar';
import { AppConfig } from '@/foundation/configuration/appConfig';

const PHOTO = `${AppConfig.baseUrl}/pictures/people/12.webp`;
/**
 * Giving retry or open a handler is what puts a message in its unsent or threaded state here, even
 * though the handler is idle.
 */
const nothing = () => {};

export function ConversationSamples() {
  // Read once per render, so the samples share one moment. A day is 864e5 ms, or 86,400,000: now -
  // 3 * 864e5 lies 259,200,000 ms back, three days ago.
  const now = Date.now();
  // Spread into the channel sample, which adds isHost; the sample after it gives an author without
  // photoUrl instead.
  const anna = { name: 'Anna Berg', photoUrl: PHOTO };
  return (
    <>
      <Samples
        width="screen"
        title="Message"
        samples={{
          incoming: <Message content="Are you at the harbour?" timestamp={now} />,
          outgoing: <Message type="outgoing" content="Two minutes" timestamp={now} />,
          'with a link': (
            <Message content="The map: https://longwave.example/map" timestamp={now - 864e5} />
          ),
          'several lines': (
            <Message
              type="outgoing"
              content={
                'Bring:\n- a coat\n- <b>a torch</b>\n- something to eat for the long way back'
              }
              timestamp={now - 3 * 864e5}
            />
          ),
          'one long word': <Message content={'Ohhh'.repeat(30)} timestamp={now - 30 * 864e5} />,
          emoji: <Message type="outgoing" content="🎉🎉🎉" timestamp={now} />,
          'right to left': <Message content="متى تبدأ الجلسة؟ (14:00)" timestamp={now} />,
          'not sent': <Message type="outgoing" content="Hello?" timestamp={now} retry={nothing} />,
          'in a channel': (
            <Message
              author={{ ...anna, isHost: true }}
              content="Questions are welcome at any time"
              timestamp={now}
              thread={{ label: '3 Replies', open: nothing }}
            />
          ),
          'of somebody without a picture': (
            <Message
              author={{ name: 'Maximiliana Theodora von Hohenstein-Wittelsbach zu Altenburg' }}
              content="Hi"
              timestamp={now}
            />
          ),
        }}
      />
      <Samples
        width="screen"
        title="MessageBar"
        samples={{
          empty: <MessageBar onChange={nothing} sendMessage={nothing} />,
          'one line': <MessageBar value="See you" onChange={nothing} sendMessage={nothing} />,
          'several lines': (
            <MessageBar
              value={'First,\nsecond,\nand a third line that is longer than the field is wide'}
              onChange={nothing}
              sendMessage={nothing}
            />
          ),
        }}
      />
    </>
  );
}

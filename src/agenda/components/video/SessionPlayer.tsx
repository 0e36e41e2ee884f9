/*
 * Shows a session's video as a web page and, if the video has an address that a cast device can
 * play, lets it move to such a device. SessionPlayer finds that address and describes the video
 * for the device; without an address it shows the page alone, and no casting hook runs. With one,
 * CastablePlayer follows the connection and swaps the page for a message while a device is
 * connecting or connected.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GoogleCastButton } from '@/agenda/components/video/GoogleCastButton';
import { TarvoVideoWebView } from '@/agenda/components/video/TarvoVideoWebView';
import { useCasting } from '@/agenda/components/video/useCasting';
import type { DecoratedSession } from '@/agenda/types';
import type { VirtualSession } from '@/api/records/agenda';
import { Text } from '@/components/text/Text';
import { getEvent } from '@/foundation/event/selectors';
import { useTimeout } from '@/foundation/hooks/useTimeout';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { video } from '@/foundation/texts';
import { WHITE } from '@/foundation/theme/colors';
import { T50 } from '@/foundation/theme/textStyles';
import { type CastDevice, type CastMedia, CastState } from '@/platform/cast/types';

/** Milliseconds until a page has moved in. A player that is made meanwhile would make it stumble. */
const TRANSITION = 400;

/**
 * The wait belongs to each mount: when casting ends, the page is mounted anew and appears after
 * another 400 milliseconds.
 */
function TarvoVideoWebViewInline({ url }: { url: string }) {
  const [isReady, setIsReady] = useState(false);
  useTimeout(() => setIsReady(true), TRANSITION, true);
  return isReady ? <TarvoVideoWebView url={url} /> : null;
}

/** The address that a device in the room can play, of the kinds of video that have one. */
function castAddressOf({ type, recordingUrl, attendeeUrl }: VirtualSession) {
  // Either address may be absent from the data, and then the video is played on the page only.
  if (type === 'RECORDING') return recordingUrl;
  return type === 'VIDEO_PROVIDER' ? attendeeUrl : undefined;
}

/**
 * While connecting, the device may not be known yet; its name is then left out.
 */
const CastingMessage = ({ state, device }: { state: CastState; device?: CastDevice }) => (
  <View style={styles.message}>
    <Text style={[T50, styles.text]}>
      {state === CastState.CONNECTED ? video.castPlaying : video.castConnecting}
    </Text>
    {device ? <Text style={[T50, styles.text]}>{device.friendlyName}</Text> : null}
  </View>
);

/**
 * The web page is unmounted during casting, not just covered, so the video doesn't play in both
 * places. The button stays in either case, as the way to end or begin.
 */
function CastablePlayer({ url, media }: { url: string; media: CastMedia }) {
  const { state, device } = useCasting(media);
  const isCasting = state === CastState.CONNECTING || state === CastState.CONNECTED;
  return (
    <>
      {isCasting ? (
        <CastingMessage state={state} device={device} />
      ) : (
        <TarvoVideoWebViewInline url={url} />
      )}
      <GoogleCastButton isIdle={!isCasting} />
    </>
  );
}

type Props = { session: DecoratedSession; virtualUrl: string; virtualData: VirtualSession };

/** Plays a session's video on its page, or on a device in the room. */
export function SessionPlayer({ session, virtualUrl, virtualData }: Props) {
  const event = useStoreSelector(getEvent);
  // The media object below is new at every render. That starts no new load, because useCasting
  // compares this address and not the object.
  const contentUrl = castAddressOf(virtualData);
  // The device gets the date without fractions of a second: 09:30:00.250Z becomes 09:30:00Z.
  // Without a start the field is left out, since `toISOString` throws on an invalid date.
  const { id, title, startDate, recordingImageUrl } = session;

  // `contentUrl` is repeated in the custom data because useCasting reads it back from there to see
  // whether the device already holds this video.
  return (
    <View style={StyleSheet.absoluteFill}>
      {contentUrl ? (
        <CastablePlayer
          url={virtualUrl}
          media={{
            contentUrl,
            contentType: 'video/mp4',
            metadata: {
              type: 'tvShow',
              seriesTitle: event.name,
              title,
              ...(startDate && {
                broadcastDate: new Date(startDate).toISOString().replace(/\.\d+/, ''),
              }),
              ...(recordingImageUrl && { images: [{ url: recordingImageUrl }] }),
            },
            customData: {
              contentUrl,
              sessionId: id,
              sessionTitle: title,
              sessionType: virtualData.type,
              eventId: event.id,
              eventName: event.name,
            },
          }}
        />
      ) : (
        <TarvoVideoWebViewInline url={virtualUrl} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  message: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    backgroundColor: '#32333C',
  },
  text: { color: WHITE, textAlign: 'center' },
});

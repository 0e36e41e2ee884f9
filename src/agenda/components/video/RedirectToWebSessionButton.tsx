/*
 * Shows a line of text and a button that leads out to the event's website. A press builds the web
 * address from the session's id, asks the platform whether it can be opened, and then either opens
 * it or says in a toast that it can't.
 */
import { buildSessionWebUrl } from '@/agenda/services/playerPage';
import { TarvoButtonDeprecated } from '@/components/buttons/TarvoButtonDeprecated';
import { Text } from '@/components/text/Text';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { agenda, video } from '@/foundation/texts';
import { WHITE } from '@/foundation/theme/colors';
import { T60 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { showToast } from '@/foundation/toast';
import { links } from '@/platform/links';

/**
 * The question comes first, so that a device with nothing to open the address gets words instead
 * of a press without effect.
 */
async function open(sessionId: number) {
  const address = buildSessionWebUrl(sessionId);
  if (await links.canOpen(address)) await links.open(address);
  else showToast(agenda.cantOpenWebSession);
}

/** The way to a video that only the event's website can play. */
export function RedirectToWebSessionButton({ session }: { session: { id: number } }) {
  const { mainColor, buttonTextColor } = useTheme().colors;
  // Unlike the other two colours, this one comes from the event group's settings in the store, not
  // from the theme.
  const secondaryColor = useStoreSelector((state) => state.eventGroupConfig.secondaryColor);
  return (
    <>
      <Text style={[T60, { color: WHITE }]}>{video.vodViaWeb}</Text>
      <TarvoButtonDeprecated
        text={agenda.openWebSession}
        iconName="Virtual_Session_Rec_icon"
        width={210}
        mainColor={mainColor}
        secondaryColor={secondaryColor}
        buttonTextColor={buttonTextColor}
        onPress={() => open(session.id)}
      />
    </>
  );
}

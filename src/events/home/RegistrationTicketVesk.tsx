/*
 * Draws one ticket as a vector shape with its texts and QR code laid over it. The shape is drawn
 * in units and scaled to the width given; the positions of the overlaid views are derived from the
 * same scale, so that they stay on their parts of the drawing. Pressing the small code sets the
 * state that opens the same code in full screen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OwnedTicket } from '@/agenda/types';
import { PressArea } from '@/components/buttons/PressArea';
import { QRCode } from '@/components/pictures/QRCode';
import { Text } from '@/components/text/Text';
import { FullScreenQR } from '@/events/home/FullScreenQR';
import { codeOf, priceOf } from '@/events/home/ticketTexts';
import { featureFlagKeys, useFeatureFlag } from '@/foundation/flags/featureFlags';
import { eventHome } from '@/foundation/texts';
import { WHITE } from '@/foundation/theme/colors';
import { BUTTON_TOUCH_AREA_CURRENT } from '@/foundation/theme/sizes';
import { T70, T70_LANORD, T81 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { Drawing } from '@/platform/drawing';

/** Units of the drawing. In either side there is a notch, where the ticket is torn. */
const [WIDTH, HEIGHT, BAND] = [343, 340, 40];
/**
 * Each notch is half an ellipse from 164 to 196, reaching 18 units inwards with its middle at 180.
 * The heights are written out, so a change of HEIGHT has to be made here as well; only the right
 * edge moves.
 */
const outline = (right: number) =>
  `M16 0H${right - 16}Q${right} 0 ${right} 16V164A18 16 0 0 0 ${right} 196V324Q${right} 340 ${right - 16} 340H16Q0 340 0 324V196A18 16 0 0 0 0 164V16Q0 0 16 0Z`;
/**
 * Repeats the outline's upper corners so that the colour doesn't stick out of them, and ends in a
 * straight edge.
 */
const topBand = (right: number) =>
  `M0 ${BAND}V16Q0 0 16 0H${right - 16}Q${right} 0 ${right} 16V${BAND}Z`;
/**
 * Runs at the middle of the notches, starting and ending just short of their deepest points, 18
 * units in.
 */
const tear = (right: number) => `M20 180H${right - 21}`;
/** Points for each unit: what is wider than any phone would have more air than words. */
const LARGEST = 1.2;

const QR_SIZE = 93;

type FieldProps = { label: string; value: string; isHalf?: boolean };

/**
 * A label over a value of one line, cut off if too long. isHalf makes fields share a row equally,
 * however long their values are.
 */
function Field({ label, value, isHalf }: FieldProps) {
  const { colors } = useTheme();
  const color = colors.mainTextColor;
  return (
    <View style={isHalf && styles.half}>
      <Text style={[T81, { color }]}>{label}</Text>
      <Text numberOfLines={1} selectable style={[T70, { color }]}>
        {value}
      </Text>
    </View>
  );
}

type Props = { ticket: OwnedTicket; width: number };

export function RegistrationTicketVesk({ ticket, width }: Props) {
  const { colors } = useTheme();
  const [isQRShown, setIsQRShown] = useState(false);
  const isLink = useFeatureFlag(featureFlagKeys.linkInTicketQRCode);
  const { id, ticketName, ownerFirstName, ownerLastName } = ticket;
  const { mainColor, backgroundCardsColor, buttonTextColor } = colors;
  // Made once for both the small and the full-screen code, so the two can't differ.
  const code = codeOf(ticket, isLink);
  // Below the limit the whole drawing scales. A width of 300 gives about 0.87 and a height of
  // about 297.
  const scale = Math.min(width / WIDTH, LARGEST);
  const height = scale * HEIGHT;
  // The right edge in units. It stays 343 up to the limit; beyond it the drawing gets wider
  // instead of larger: a width of 600 gives scale 1.2, height 408 and a right edge at 500.
  const right = width / scale;
  // The band's height in points, which also places the name below it: at scale 1 the minimum of 48
  // wins over 40 + 6, at 1.2 it is 48 + 6 = 54.
  const band = scale * BAND;

  return (
    <View style={{ width, height }}>
      <Drawing
        size={[right, HEIGHT]}
        width={width}
        height={height}
        lines={[
          { d: outline(right), fill: backgroundCardsColor },
          { d: topBand(right), fill: mainColor },
          { d: tear(right), stroke: '#E0E0E0', dash: '4 4' },
        ]}
      />
      <View style={[styles.band, { height: band }]}>
        <Text selectable numberOfLines={1} style={[T70_LANORD, { color: buttonTextColor }]}>
          {ticketName}
        </Text>
      </View>
      <View style={[styles.upper, { top: Math.max(48, band + 6) }]}>
        <Field label={eventHome.name} value={`${ownerFirstName} ${ownerLastName}`} />
        <View style={styles.row}>
          <Field isHalf label={eventHome.ticketType} value={ticketName} />
          <Field isHalf label={eventHome.ticketNumber} value={`#${id}`} />
        </View>
      </View>
      <View style={[styles.lower, { bottom: 24 * Math.min(scale, 1) }]}>
        <Field isHalf label={eventHome.ticketPrice} value={priceOf(ticket)} />
        <PressArea
          aria-label={`Enlarge the code of ticket ${id}`}
          hitSlop={BUTTON_TOUCH_AREA_CURRENT}
          onPress={() => setIsQRShown(true)}
          style={styles.code}
        >
          <QRCode text={code} size={QR_SIZE} label={`Code of ticket ${id}`} />
        </PressArea>
      </View>
      <FullScreenQR text={code} isShown={isQRShown} close={() => setIsQRShown(false)} />
    </View>
  );
}

/**
 * The text blocks are absolute, so they don't push each other: upper hangs from the top and lower
 * stands on the bottom, each with its distance set inline from the scale.
 */
const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    justifyContent: 'center',
    paddingHorizontal: 24,
  },
  upper: {
    position: 'absolute',
    left: 24,
    right: 24,
    gap: 12,
  },
  row: { flexDirection: 'row', gap: 16 },
  half: { flex: 1 },
  lower: {
    position: 'absolute',
    left: 24,
    right: 24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
  },
  /** The light around the code belongs to it, in the dark mode too. */
  code: { padding: 8, borderRadius: 8, backgroundColor: WHITE },
});

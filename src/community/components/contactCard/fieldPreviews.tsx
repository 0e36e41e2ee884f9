import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { countryNameOf } from '@/community/countries';
import type { ContactCardField } from '@/community/types';
import { WebsiteLink } from '@/components/browser/WebsiteLink';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Chip } from '@/components/tags/Chip';
import { Text } from '@/components/text/Text';
import { general } from '@/foundation/texts';
import { GREY_700 } from '@/foundation/theme/colors';
import { SECONDARY_ICON_SIZE_CURRENT } from '@/foundation/theme/sizes';
import { T71 } from '@/foundation/theme/textStyles';
import { getDeviceTimeZone } from '@/foundation/time/deviceTimeZone';
import { formatDate } from '@/foundation/time/formatDate';
import { toMilliseconds } from '@/foundation/time/timestamps';

type Props = {
  value: ContactCardField['value'];
  /** The key of the field. */
  keyName: string;
  textColor?: string;
};

const glyphs: Record<string, GlyphName | undefined> = {
  email: 'mail-line-vesk',
  mobileNumber: 'phone-line',
  workPhoneNumber: 'phone-line',
};

const entriesOf = (value: Props['value']) => (Array.isArray(value) ? value : []);

const Line = ({ glyph, color, text }: { glyph?: GlyphName; color: string; text: ReactNode }) => (
  <View style={styles.line}>
    {glyph ? <CustomIcon name={glyph} size={SECONDARY_ICON_SIZE_CURRENT} color={color} /> : null}
    <Text selectable style={[T71, styles.text, { color }]}>
      {text}
    </Text>
  </View>
);

const CheckboxPreview = ({ value, textColor = GREY_700 }: Props) => (
  <Text style={[T71, { color: textColor }]}>{value ? general.yes : general.no}</Text>
);

const MultiselectPreview = ({ value, textColor = GREY_700 }: Props) => (
  <View style={styles.entries}>
    {entriesOf(value).map((entry) => (
      <Chip key={entry} label={entry} textColor={textColor} />
    ))}
  </View>
);

const MulticheckboxPreview = ({ value, textColor = GREY_700 }: Props) => (
  <View style={styles.entries}>
    {entriesOf(value).map((entry, index, all) => (
      <Text key={entry} style={[T71, { color: textColor }]}>
        {index < all.length - 1 ? `${entry};` : entry}
      </Text>
    ))}
  </View>
);

function TextPreview({ value, keyName, textColor = GREY_700 }: Props) {
  const stored = String(value ?? '');
  const text = (keyName === 'country' && countryNameOf(stored)) || stored;
  return <Line glyph={glyphs[keyName]} color={textColor} text={text} />;
}

/** What is no date shows as it was stored. */
function DatePreview({ value, textColor = GREY_700 }: Props) {
  const stored = String(value ?? '');
  const date = /^-?\d+$/.test(stored) ? Number(stored) : stored; // milliseconds can come as a text
  const isDate = !Number.isNaN(toMilliseconds(date));
  const text = isDate ? formatDate(date, 'MM/DD/YYYY', getDeviceTimeZone()) : stored;
  return <Line glyph="calendar-line-vesk" color={textColor} text={text} />;
}

const UrlPreview = ({ value, textColor = GREY_700 }: Props) => (
  <WebsiteLink website={String(value ?? '')} color={textColor} style={styles.link} />
);

/** How each type of field is shown. One that is missing here, as a picture, is not. */
export const FIELD_TYPE_COMPONENT: Record<string, ComponentType<Props> | undefined> = {
  bool: CheckboxPreview,
  checkboxselect: MultiselectPreview,
  checkbox: MulticheckboxPreview,
  date: DatePreview,
  list: TextPreview,
  text: TextPreview,
  textarea: TextPreview,
  number: TextPreview,
  url: UrlPreview,
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flexShrink: 1 },
  entries: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  link: { marginHorizontal: 0, paddingLeft: 0, gap: 8 },
});

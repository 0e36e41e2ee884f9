/*
 * Sets a person's name, work and country below each other, and draws nothing while there is no
 * person. The wording comes from helpers, so what is decided here is the layout and its limits:
 * three lines for the name, two for the country.
 */
import { StyleSheet, View } from 'react-native';
import { countryNameOf } from '@/community/countries';
import type { ShownPerson } from '@/community/embeds/person/types';
import { AttendeeShortBio } from '@/components/avatars/AttendeeShortBio';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  ICON_SMALL_SIZE_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T40, T71 } from '@/foundation/theme/textStyles';
import { fullName } from '@/foundation/utilities/names';

type Props = {
  person?: ShownPerson | null;
  /** Of all but the work. */
  color: string;
};

/** Who somebody is, in large letters. */
export function PersonDetails({ person, color }: Props) {
  // Has to come before the destructuring, which would throw on null or undefined.
  if (!person) return null;
  const { title, company, countryCode, country } = person;
  // `||` passes over empty strings as well as null: a `countryCode` of '' with a `country` of 'SE'
  // looks up 'SE'. With neither, the lookup gets an empty string. An empty result leaves out the
  // whole row, pin included.
  const countryName = countryNameOf(countryCode || country || '');
  return (
    <View style={styles.column}>
      <Text role="heading" numberOfLines={3} style={[T40, styles.widest, { color }]}>
        {fullName(person)}
      </Text>
      <View style={[styles.work, styles.widest]}>
        <AttendeeShortBio title={title} company={company} />
      </View>
      {countryName ? (
        <View style={styles.country}>
          <CustomIcon name="map-pin-line-vesk" size={ICON_SMALL_SIZE_CURRENT} color={color} />
          <Text numberOfLines={2} style={[T71, styles.countryName, { color }]}>
            {countryName}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * `countryName` may shrink because React Native's children don't by default: a long name would run
 * out of the row instead of wrapping beside the pin.
 */
const styles = StyleSheet.create({
  column: {
    alignItems: 'flex-start',
    marginTop: VERTICAL_MARGIN_CURRENT * 1.5,
    marginHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
  /** A long word would widen it. */
  widest: { maxWidth: '100%' },
  work: { marginTop: VERTICAL_MARGIN_CURRENT * 0.375 },
  country: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    marginTop: VERTICAL_MARGIN_CURRENT / 2,
  },
  countryName: { flexShrink: 1 },
});

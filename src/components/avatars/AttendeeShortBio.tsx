/*
 * Writes a title and a company as one run of text, or whichever of them there is, or nothing. Both
 * styles start from the same font and theme colour, which the caller's styles can override.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { GREY_400 } from '@/foundation/theme/colors';
import { T60_INTER_REGULAR } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { validateString } from '@/foundation/utilities/validateString';

type Props = {
  title?: string | null;
  company?: string | null;
  titleTextStyle?: StyleProp<TextStyle>;
  companyTextStyle?: StyleProp<TextStyle>;
  /** Between the two, in place of a dot. */
  joiner?: string;
  /** Where there is both a title and a company. */
  shortBioNumberOfLines?: number;
};

/** What somebody does, and where. */
export function AttendeeShortBio({
  title,
  company,
  titleTextStyle,
  companyTextStyle,
  joiner,
  shortBioNumberOfLines = 3,
}: Props) {
  const color = useTheme().colors.mainTextColor;
  const ofTitle = [T60_INTER_REGULAR, { color }, titleTextStyle];
  const ofCompany = [T60_INTER_REGULAR, { color }, companyTextStyle];
  const hasTitle = validateString(title);
  const hasCompany = validateString(company);

  // The company is nested in the title's text, so both wrap together and share one line limit.
  // "CTO" and "Acme" give "CTO • Acme", or "CTO at Acme" with the joiner "at".
  if (hasTitle && hasCompany) {
    return (
      <Text numberOfLines={shortBioNumberOfLines} style={ofTitle}>
        {title}
        {joiner ? ` ${joiner} ` : <Text style={{ color: GREY_400 }}> • </Text>}
        <Text style={ofCompany}>{company}</Text>
      </Text>
    );
  }
  // A company alone gets one line and a title alone two; shortBioNumberOfLines counts for neither.
  if (hasCompany) {
    return (
      <Text numberOfLines={1} style={ofCompany}>
        {company}
      </Text>
    );
  }
  if (!hasTitle) return null;
  return (
    <Text numberOfLines={2} style={ofTitle}>
      {title}
    </Text>
  );
}

import type { ProfileAttribute } from '@/api/records/profiles';
import type { ContactCard, ContactCardField } from '@/community/types';

/** Some attributes hold a list, or a yes or no. */
export const textIn = (attribute?: Pick<ProfileAttribute, 'value'>) =>
  typeof attribute?.value === 'string' ? attribute.value : undefined;

/** The fields at the top of a contact card. */
export const IN_HEADER = ['thumbnailUrl', 'firstName', 'lastName', 'company', 'title'];

export const headerOf = (
  byKey: Record<string, ContactCardField | undefined>,
): ContactCard['header'] => ({
  name: `${textIn(byKey.firstName) ?? ''} ${textIn(byKey.lastName) ?? ''}`,
  image: textIn(byKey.thumbnailUrl),
  title: textIn(byKey.title),
  company: textIn(byKey.company),
});

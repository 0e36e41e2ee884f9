export const personTypes = { SPEAKER: 'SPEAKER', ATTENDEE: 'ATTENDEE' } as const;

export type PersonType = keyof typeof personTypes;

type Text = string | null;

/** What rows and avatars read of a person. The server may leave out any of it. */
export type Person = {
  prefix?: Text;
  firstname?: Text;
  lastname?: Text;
  suffix?: Text;
  title?: Text;
  company?: Text;
  thumbnailUrl?: Text;
  thumbnailSet?: { medium?: Text } | null;
};

type Text = string | null;

/** What a person's page reads of them: an attendee, a speaker or the signed-in person. */
export type ShownPerson = {
  prefix?: Text;
  /** The whole name, where the record has one. It wins over the two below. */
  name?: Text;
  firstname?: Text;
  lastname?: Text;
  suffix?: Text;
  title?: Text;
  company?: Text;
  /** An ISO code, as is `country`. */
  countryCode?: Text;
  country?: Text;
  bio?: Text;
};

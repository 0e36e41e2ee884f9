import { notFound } from '../http/answer';
import type { AccountProfile, ChatMessage, ClassicPerson } from '../world/records';
import type { Person, World } from '../world/types';

const blankAccount: Omit<AccountProfile, 'id' | 'primaryEmail' | 'emails'> = {
  firstName: '',
  lastName: '',
  title: '',
  company: '',
  country: '',
  oneLiner: '',
  summary: '',
  web: '',
  blog: '',
  photoUrl: '',
  twitterHandle: '',
  industry: '',
  linkedinProfile: '',
};

/** The person behind an address. Who signs in for the first time becomes a person here. */
export function personOf(world: World, email: string): Person {
  const address = email.toLowerCase();
  const login = world.logins[address];
  if (login) return world.people[login.personId];

  const id = world.nextId++;
  world.logins[address] = { personId: id, way: 'mail' };
  world.people[id] = {
    account: { ...blankAccount, id, primaryEmail: address, emails: [address] },
    settings: {
      profileViewActivity: true,
      profileViewPush: true,
      notificationsPush: true,
      chatPush: true,
    },
    groupIds: [],
    newInGroups: [],
    markers: [],
    ratings: {},
  };
  return world.people[id];
}

/** The editor leaves out the texts that were emptied. The address itself is not edited. */
export function saveAccount(person: Person, update: Partial<AccountProfile>) {
  const { id, primaryEmail, emails } = person.account;
  const { status: _, ...saved } = update;
  person.account = { ...blankAccount, ...saved, id, primaryEmail, emails };
}

/** Switches name people by id or by address. */
export function personNamed(world: World, name: unknown): Person {
  const id = world.logins[String(name).toLowerCase()]?.personId ?? Number(name);
  const person = world.people[id];
  if (!person) throw notFound(`person ${name}`);
  return person;
}

export const fullName = ({ account }: Person) =>
  `${account.firstName} ${account.lastName}`.trim() || account.primaryEmail;

export function classicPerson({ account }: Person, isLead: boolean): ClassicPerson {
  const { id, firstName, lastName, photoUrl, title, company } = account;
  const { summary, web, blog, twitterHandle, linkedinProfile } = account;
  return {
    ...{ id, firstName, lastName, photoUrl, title, company },
    ...{ summary, web, blog, twitterHandle, linkedinProfile },
    ...(photoUrl && { thumbnailSet: { medium: photoUrl } }),
    myLead: isLead,
  };
}

export function chatPartner({ account }: Person): ChatMessage['userProfile'] {
  const { id, firstName, lastName, photoUrl, title, company } = account;
  return { id, firstName, lastName, photoUrl, title, company };
}

/*
 * Builds the session records of one event from programme entries. `sessionBuilder` prepares the
 * lookups by name once and returns a function that is then called for each entry with its id and,
 * if it is scheduled, its times. Places, speakers, partners and tags are matched by name, so the
 * agenda and the lists of the event have to be filled before. The record wraps the session
 * together with state kept beside it, such as seats left and questions.
 */
import type { Attachment, Session, SessionTimes } from '../records';
import type { EventWorld, SessionRecord, World } from '../types';
import type { Entry } from './programme';

/** Turns an entry of the programme into a session, with ids in place of names. */
export function sessionBuilder(
  { address, createdAt: now }: World,
  { event, agenda, speakers, partners }: EventWorld,
  themeColors: Record<string, string>,
) {
  // The keys are put together just as `readSpeaker` does it, prefix first, so the names in an
  // entry match. Of two speakers with the same full name, the later one wins.
  const speakerIds = new Map(speakers.map((one) => [fullName(one), one.id]));
  const partnerIds = new Map(partners.map((one) => [one['company-name'], one.id]));

  return (id: number, entry: Entry, times?: SessionTimes): SessionRecord => {
    // A place that the agenda does not have leaves both ids undefined, since the corner is looked
    // for only within the place found.
    const location = agenda.locations.find(({ name }) => name === entry.place);
    const corner = location?.sublocations.find(({ name }) => name === entry.corner);
    const sponsorId = partnerIds.get(entry.partner);
    const picture = `${address}/pictures/sessions/${id}.webp`;
    // Measured against the moment the world was made. A session without times is never over, so
    // its recording is not ready.
    const isOver = times !== undefined && Date.parse(times.endTime) < now;

    // Seats decide three flags: `unlimited` turns on registration alone, 12 adds the capacity, and
    // `full` sets all three.
    const session: Session = {
      id,
      title: entry.title,
      description: entry.text,
      ...times,
      locationId: location?.id,
      sublocationId: corner?.id,
      speakers: entry.speakers.map((name) => ({
        speakerId: speakerIds.get(name) as number,
        role: entry.kind === 'Panel' ? 'Panellist' : 'Speaker',
      })),
      sponsors: sponsorId ? [sponsorId] : [],
      ...(sponsorId && { sponsorsTitle: 'Made possible by' }),
      filters: tagsOf(entry, agenda.filters),
      registration: entry.seats !== 'none',
      registrationCapacityEnable: entry.seats === 'full' || typeof entry.seats === 'number',
      registrationFull: entry.seats === 'full',
      enableVirtualSession: entry.isLive,
      enableRecordingSession: entry.isRecorded,
      recordingSession: { recordingIsReady: entry.isRecorded && isOver, broadcastRecording: false },
      recordingImageUrl: entry.isRecorded ? picture : '',
      thumbnailUrl: entry.hasPicture ? picture : '',
      qna: { enable: entry.hasQuestions },
      chat: {
        enable: entry.isLive,
        channels: entry.isLive ? [{ channelId: `session-${id}`, title: 'Everybody', rank: 1 }] : [],
      },
      attachments: entry.hasSlides ? papers(id, entry.title, address) : [],
      ...(entry.hasSlides && { attachmentsTitle: 'To take home' }),
      backgroundColor: themeColors[entry.themes[0]],
    };
    // `seatsLeft` is null both for unlimited seats and for sessions without registration. Zero
    // means full.
    return {
      eventId: event.id,
      session,
      seatsLeft: entry.seats === 'full' ? 0 : typeof entry.seats === 'number' ? entry.seats : null,
      video: entry.isLive ? { type: 'WEBCASTING' } : null,
      recording: entry.isRecorded ? { type: 'WEBCASTING' } : null,
      videoRefusal: null,
      questions: [],
      questionRules: { moderated: true, allowAnonymous: true },
    };
  };
}

/**
 * Empty parts are dropped, so a person with a single name gets no stray space.
 */
export const fullName = (person: { prefix?: string; firstname: string; lastname: string }) =>
  [person.prefix, person.firstname, person.lastname].filter(Boolean).join(' ');

/**
 * Looks for the theme, kind, subject and level of an entry among the tags of all groups, and
 * leaves out groups without a match. Entries without a theme get no level.
 */
function tagsOf(entry: Entry, groups: { id: number; tags: { id: number; name: string }[] }[]) {
  const level = entry.isDeep ? 'Deep dive' : 'For everybody';
  const names = [
    ...entry.themes,
    entry.kind,
    entry.subject,
    ...(entry.themes.length > 0 ? [level] : []),
  ];
  return groups
    .map(({ id, tags }) => ({
      id,
      tags: tags.filter(({ name }) => names.includes(name)).map((tag) => tag.id),
    }))
    .filter(({ tags }) => tags.length > 0);
}

/**
 * Session 12 gets attachments 121 and 122, so two sessions never share an attachment id. The title
 * is encoded because it becomes part of a path.
 */
function papers(id: number, title: string, address: string): Attachment[] {
  return [
    {
      id: id * 10 + 1,
      type: 'document',
      name: 'Handout.pdf',
      url: `${address}/pictures/papers/${encodeURIComponent(title)}.pdf`,
    },
    {
      id: id * 10 + 2,
      type: 'image',
      name: 'Drawing of the talk',
      url: `${address}/pictures/drawing.png`,
    },
  ];
}

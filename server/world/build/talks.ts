/*
 * Makes up the extra sessions of a larger event. `talkWriter` shuffles all pairs of topic and talk
 * once, and the function it returns takes the next pair on each call and writes a talk, a series
 * meeting or a block of short talks. All choices come from the dice passed in, so adding, dropping
 * or moving a draw changes everything drawn after it.
 */
import { subjects, tagNames } from '../content/larger/subjects';
import { notes, series, seriesText, subtitles, talks } from '../content/larger/talks';
import type { Dice } from '../tools/dice';
import type { Entry } from './programme';
import type { Circles } from './strangers';

/** What the form for a session takes. */
const limits = { title: 140, text: 9000, speakers: 10 };

type Written = Pick<Entry, 'title' | 'text' | 'kind' | 'speakers'>;

/** Makes up one session after the other: talks on all subjects, series, and blocks of short talks. */
export function talkWriter(circles: Circles, luck: Dice) {
  // Holds each combination once, so none comes back before all have had their turn.
  const pairs = luck.shuffle(
    Object.entries(subjects).flatMap(([theme, topics]) =>
      topics.flatMap((topic) => talks.map((talk) => ({ theme, topic, talk }))),
    ),
  );
  const someNotes = (count: number) => luck.some(notes, count);

  const talkOn = (topic: string, talk: (typeof talks)[number]): Written => {
    const subtitle = luck.chance(0.15) ? luck.pick(subtitles) : '';
    // Repeated numbers weight the draw: one speaker fills five of the nine places, none and three
    // fill one each.
    const speakers = luck.some(circles[topic], luck.pick([0, 1, 1, 1, 1, 1, 2, 2, 3]));
    const text = [talk.text, ...someNotes(luck.pick([0, 1, 1, 2, 3, 4]))].join('\n\n');
    return { title: talk.title + subtitle, text, kind: 'Talk', speakers };
  };
  // Takes one talk from the list per speaker, so `talks` has to hold at least `limits.speakers` of
  // them. Places for the topic in the texts are filled in later by the caller.
  const block = (topic: string): Written => {
    const speakers = luck.some(circles[topic], limits.speakers);
    const abstracts = speakers.map((name, at) =>
      [
        `${at + 1}. ${name}: ${titled(talks[at].title, topic)}`,
        talks[at].text,
        ...someNotes(4),
      ].join('\n\n'),
    );
    const title = 'Short Talks on {topic}';
    return { title, text: abstracts.join('\n\n'), kind: 'Short talks', speakers };
  };
  const meeting = (): Written => ({
    title: luck.pick(series),
    text: luck.chance(0.5) ? seriesText : '',
    kind: 'Social',
    speakers: [],
  });

  let written = 0;
  return (start: number, place: string): Entry => {
    // The pair is used up even when a block or a meeting leaves its talk aside.
    const { theme, topic, talk } = pairs[written++ % pairs.length];
    const chance = luck.next();
    // A draw of 0.01 gives a block, 0.1 a meeting and 0.35 a talk. Title and text are taken out
    // here, because they still need their topic.
    const { title, text, ...session } =
      chance < 0.02 ? block(topic) : chance < 0.2 ? meeting() : talkOn(topic, talk);
    // The topic goes in before the cut, so the limits hold for the finished text.
    return {
      ...session,
      title: titled(title, topic).slice(0, limits.title),
      text: text.replaceAll('{topic}', topic).slice(0, limits.text),
      start,
      minutes: luck.pick([25, 40, 50, 55]),
      place,
      themes: [theme],
      subject: tagNames[topic] ?? capitals(topic),
      seats: luck.chance(0.15) ? luck.whole(20, 90) : 'none',
      isLive: luck.chance(0.1),
      isRecorded: luck.chance(0.3),
      hasQuestions: luck.chance(0.3),
      hasSlides: luck.chance(0.2),
      hasPicture: luck.chance(0.15),
      isDeep: luck.chance(0.2),
      isExtra: true,
    };
  };
}

const titled = (title: string, topic: string) => title.replace('{topic}', capitals(topic));

/**
 * Capitalises after a space or a hyphen as well: `low-cost radio` becomes `Low-Cost Radio`.
 */
const capitals = (topic: string) =>
  topic.replace(/(^|[ -])(\p{Lower})/gu, (start) => start.toUpperCase());

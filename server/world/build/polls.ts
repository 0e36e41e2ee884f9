/*
 * Creates an event's polls with their questions, times and first results. The planned counts and
 * answers are stored apart from the questions, so the poll itself doesn't reveal them. A poll can
 * belong to a session, which is looked up by title, so the agenda must be built first. The chats
 * use the same lookup.
 */
import type { PollPlan } from '../content/plans';
import { DAY, HOUR } from '../tools/clock';
import type { EventWorld, PollRecord, World } from '../types';

export function addPolls(world: World, event: EventWorld, plans: PollPlan[], voter: number) {
  const now = world.createdAt;
  // The state in a plan is turned into times around now or the end of the event. An open poll
  // began three hours ago and lasts until a day after the event; one that is not started has no
  // times and is started by hand.
  const times: Record<PollPlan['state'], [start: number | null, end: number | null]> = {
    open: [now - 3 * HOUR, event.event.endTimestamp + DAY],
    closed: [now - 20 * HOUR, now - 2 * HOUR],
    scheduled: [event.event.endTimestamp, event.event.endTimestamp + 7 * DAY],
    'not started': [null, null],
  };
  for (const [at, plan] of plans.entries()) {
    // Ids nest: the first poll of event 7 is 7001, its second question 70012 and that question's
    // third choice 700123. Ten questions, and ten choices for each, fit before ids collide.
    const id = event.event.id * 1000 + at + 1;
    const [startTimestamp, endTimestamp] = times[plan.state];
    // Without a partner in the plan nothing matches, and the field is left out below.
    const partner = event.partners.find((one) => one['company-name'] === plan.partner);
    const results: PollRecord['results'] = {};
    const questions = plan.questions.map(({ text, choices = {}, answers }, index) => {
      const questionId = id * 10 + index + 1;
      const named = Object.entries(choices).map(([choice, count], place) => ({
        id: questionId * 10 + place + 1,
        text: choice,
        count,
      }));
      // Results are keyed by the ids just made. The answers are copied, so that votes don't change
      // the plan.
      results[questionId] = {
        counts: Object.fromEntries(named.map((choice) => [choice.id, choice.count])),
        texts: [...(answers ?? [])], // people's votes are added
      };
      // A question with answers in the plan takes free text, even if the list is empty; otherwise
      // it offers choices. The first question of a poll is the mandatory one.
      return {
        id: questionId,
        text,
        entryType: answers ? ('TEXT' as const) : ('CHOICE' as const),
        mandatory: index === 0,
        choices: named.map((choice) => ({ id: choice.id, text: choice.text })),
      };
    });
    // For a poll marked as voted, the given person is already among the voters.
    world.polls[id] = {
      eventId: event.event.id,
      sessionId: plan.session ? sessionByTitle(world, event, plan.session) : null,
      poll: {
        id,
        name: plan.name,
        ...(partner && { partnerId: partner.id }),
        privatePoll: plan.membersOnly ?? false,
        startMethod: plan.state === 'not started' ? 'manual' : 'automatic',
        startTimestamp,
        endTimestamp,
        showResults: plan.showResults ?? false,
        questions,
      },
      resultType: plan.percent ? 'PERCENT' : 'COUNT',
      results,
      voters: plan.voted ? [voter] : [],
    };
  }
}

export function sessionByTitle(world: World, event: EventWorld, title: string): number {
  // Only this event's sessions are searched, in the order of the agenda, so of two with the same
  // title the earlier one is found.
  const id = event.sessionIds.find((one) => world.sessions[one].session.title === title);
  if (id === undefined) throw new Error(`No session is called "${title}".`);
  return id;
}

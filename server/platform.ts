import { environment } from '../builds/general.json';
import type { CallRecord } from './http/callLog';
import type { Rule } from './http/rules';
import type { ChatLine } from './services/chat';
import { Tokens } from './services/tokens';
import { buildWorld, type WorldOptions } from './world/buildWorld';
import type { Person, World } from './world/types';

/** What a phone writes on the notification. */
export type Notice = { title: string; text: string };

/** Data of a push as the phone gets it: all values are texts. */
export type Push = { to: number; data: Record<string, string>; tapped: boolean; notice?: Notice };

/** Everything that the running platform knows. */
export type Platform = {
  world: World;
  tokens: Tokens;
  /** The app's calls since the last clearing. */
  calls: CallRecord[];
  rules: Rule[];
  offline: boolean;
  /** Addresses that sign in without a confirmation mail. */
  trusted: Set<string>;
  /** Addresses whose devices were forgotten: they have to register again, trusted or not. */
  forgotten: Set<string>;
  listeners: Set<(push: Push) => void>;
  /** Who follows the chat at the moment. */
  chatLines: Set<ChatLine>;
  /** Back to the seed, with all its dates relative to now. Tokens stay valid. */
  reset(scenario?: Scenario): void;
};

export type Scenario = WorldOptions['scenario'];

export function createPlatform(options: Omit<WorldOptions, 'now'>): Platform {
  const seed = (scenario = options.scenario) => ({
    world: buildWorld({ ...options, scenario, now: Date.now() }),
    calls: [],
    rules: [],
    offline: false,
    trusted: new Set([environment.approvalEmail]),
    forgotten: new Set<string>(),
  });
  return {
    ...seed(),
    tokens: new Tokens(environment.saltKey),
    listeners: new Set(),
    chatLines: new Set(),
    reset(chosen) {
      hangUp(this);
      Object.assign(this, seed(chosen));
    },
  };
}

/** Breaks all connections to the chat. */
export function hangUp({ chatLines }: Platform) {
  for (const line of chatLines) line.cut();
}

export function sendPush(
  { world, listeners }: Platform,
  to: Person,
  data: { type: string; eventId?: number } & Record<string, string | number | undefined>,
  { tapped = false, notice }: { tapped?: boolean; notice?: Notice } = {},
) {
  const groupId = data.eventId ? world.events[data.eventId]?.groupId : undefined;
  const filled = Object.entries({ groupId, ...data }).filter(([, value]) => value !== undefined);
  const texts = Object.fromEntries(filled.map(([key, value]) => [key, String(value)]));
  for (const listener of listeners) {
    listener({ to: to.account.id, data: texts, tapped, notice });
  }
}

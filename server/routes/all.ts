import type { Routes } from '../http/routes';
import { agenda } from './agenda';
import { chat } from './chat';
import { community } from './community';
import { events } from './events';
import { meetings } from './meetings';
import { messages } from './messages';
import { pages } from './pages';
import { partners } from './partners';
import { pictures } from './pictures';
import { polls } from './polls';
import { profiles } from './profiles';
import { questions } from './questions';
import { signIn } from './signIn';
import { telemetry } from './telemetry';

/** Every call that the app makes. */
export const calls: Routes = {
  ...signIn,
  ...events,
  ...profiles,
  ...community,
  ...agenda,
  ...meetings,
  ...messages,
  ...chat,
  ...polls,
  ...questions,
  ...partners,
  ...telemetry,
};

/** What is looked at: pictures, and pages that the app opens. */
export const sights: Routes = { ...pictures, ...pages };

import type { Routes } from '../http/routes';
import { chat } from './chat';
import { content } from './content';
import { devices } from './devices';
import { network } from './network';
import { people } from './people';
import { pushes } from './pushes';
import { questions } from './questions';

/** Levers for tests and demonstrations. The app never calls them. */
export const switches: Routes = {
  ...network,
  ...devices,
  ...content,
  ...people,
  ...pushes,
  ...questions,
  ...chat,
};

import { takingTurns } from '@/foundation/utilities/takingTurns';

/**
 * A profile is read, changed and saved whole. Two changes at once, of a picture and of the fields
 * beside it, would undo each other: the second waits for the first.
 */
export const inTurn = takingTurns();

/*
 * Makes the one emitter through which the module's parts reach their listeners.
 */
import { createEmitter } from '@/foundation/utilities/createEmitter';
import type { QnaManagerEvents } from '@/qnaModule/types';

export const events = createEmitter<QnaManagerEvents>();

import type { ChatManagerEvents } from '@/chatModule/types';
import { createEmitter } from '@/foundation/utilities/createEmitter';

/** Where the chat tells the app what happens. */
export const chatEvents = createEmitter<ChatManagerEvents>();

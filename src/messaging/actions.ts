import { TOGGLE_CHATS_SEARCH } from '@/foundation/store/actionTypes';

export const toggleChatsSearch = () => ({ type: TOGGLE_CHATS_SEARCH });

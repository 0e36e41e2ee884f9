// All of the chat in one piece. What several pieces share would load with the app's start.
export { ChatAttendees } from '@/chatModule/screens/ChatAttendees';
export { ChatList } from '@/chatModule/screens/ChatList';
export { Conversation } from '@/chatModule/screens/Conversation';
export { SessionChat } from '@/chatModule/screens/SessionChat';
export { SessionChatThread } from '@/chatModule/screens/SessionChatThread';
export { chatManager } from '@/chatModule/services/chatManager';

/** The sheet for a meeting that is asked for in a chat. No chat asks for one yet. */
export const NewMeetingFromChat = () => null;

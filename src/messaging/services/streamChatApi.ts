import { createApi } from '@reduxjs/toolkit/query/react';
import { queryService } from '@/api/queryService';

/** The hosted chat's record of the person and of the channels. */
export const streamChatApi = createApi({
  ...queryService,
  reducerPath: 'streamChat',
  endpoints: () => ({}),
});

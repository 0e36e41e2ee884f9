import { createApi } from '@reduxjs/toolkit/query/react';
import { queryService } from '@/api/queryService';

/** When and for how long the person wants to meet others. Asked anew at every start. */
export const meetingSettingsApi = createApi({
  ...queryService,
  reducerPath: 'meetingSettings',
  endpoints: () => ({}),
});

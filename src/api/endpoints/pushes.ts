import { Platform } from 'react-native';
import { ajaxRequest } from '@/api/requests';

/** Tells the server by which token it reaches this device with pushes. */
export const updatePushData = (pushId: string) =>
  ajaxRequest({
    method: 'put',
    url: '/api/v2/userProfile/device',
    data: {
      deviceType: Platform.OS === 'android' ? 'ANDROID' : 'IPHONE',
      pushId,
      version: Platform.Version,
    },
  });

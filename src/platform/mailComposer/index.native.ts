import { composeAsync } from 'expo-mail-composer';
import type { ComposeMail } from './types';

const listOf = (address?: string) => (address ? [address] : undefined);

export const composeMail: ComposeMail = async ({ to, cc, bcc, subject, body }) => {
  await composeAsync({
    recipients: listOf(to),
    ccRecipients: listOf(cc),
    bccRecipients: listOf(bcc),
    subject,
    body,
  });
};

/*
 * Opens the system's mail view, which takes lists of recipients: one address becomes a list of
 * one, and a missing or empty one undefined.
 */
import { composeAsync } from 'expo-mail-composer';
import { openSystemView } from '@/platform/systemView';
import type { ComposeMail } from './types';

const listOf = (address?: string) => (address ? [address] : undefined);

export const composeMail: ComposeMail = async ({ to, cc, bcc, subject, body }) => {
  const [recipients, ccRecipients, bccRecipients] = [to, cc, bcc].map(listOf);
  await openSystemView(() =>
    composeAsync({ recipients, ccRecipients, bccRecipients, subject, body }),
  );
};

import { errors } from '@/foundation/texts';
import { showToast } from '@/foundation/toast';
import { composeMail } from '@/platform/mailComposer';
import type { Mail } from '@/platform/mailComposer/types';

/** Never fails: a device without a mail app says so. */
export const sendEmail = (mail: Mail) =>
  composeMail(mail).catch(() => showToast(errors.cantOpenMail));

import { bytesToHex } from '@/platform/cryptography';
import { randomBytes } from '@/platform/randomBytes';

/** For what is made on the device, and known by the same id once the server has it. */
export const randomId = () => bytesToHex(randomBytes(16));

// Apart from `cryptography.ts`, which every start needs: the first screen is there before anything
// is encrypted.
export { cbc } from '@noble/ciphers/aes.js';

// What the app uses of these libraries. Only this gets into its script: a name that is added here
// needs a restart of a running bundler (`metro.config.js`).
export { hmac } from '@noble/hashes/hmac.js';
export { sha256 } from '@noble/hashes/sha2.js';
export { bytesToHex, hexToBytes, utf8ToBytes } from '@noble/hashes/utils.js';

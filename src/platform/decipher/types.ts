/** Opens what was closed with AES-CBC. Fails where it is damaged. */
export type Decipher = (data: Uint8Array, key: Uint8Array, iv: Uint8Array) => Promise<Uint8Array>;

import type { Random } from './types';

const bytes = (length: number) => crypto.getRandomValues(new Uint8Array(length));

export const random: Random = {
  bytes,
  // `crypto.randomUUID` is missing on pages that come without TLS from another machine.
  uuid() {
    const data = bytes(16);
    data[6] = (data[6]! & 0x0f) | 0x40;
    data[8] = (data[8]! & 0x3f) | 0x80;
    const hex = Array.from(data, (byte) => byte.toString(16).padStart(2, '0')).join('');
    return hex.replace(/^(.{8})(.{4})(.{4})(.{4})(.{12})$/, '$1-$2-$3-$4-$5');
  },
};

/*
 * Compares the encoder with Node's own for 0 to 64 bytes, so that every padding occurs.
 */
import { toBase64 } from './base64';

test('bytes of every length become standard base64', () => {
  for (let length = 0; length <= 64; length += 1) {
    const bytes = Uint8Array.from({ length }, (_, at) => (at * 89 + length * 7) % 256);
    expect(toBase64(bytes)).toBe(Buffer.from(bytes).toString('base64'));
  }
});

/** Half a surrogate pair has no UTF-8 form; U+FFFD stands in for it. */
const toScalarValue = (codePoint: number) => (codePoint >= 0xd800 && codePoint < 0xe000 ? 0xfffd : codePoint);

const continuation = (codePoint: number, shift: number) => 0x80 | ((codePoint >> shift) & 0x3f);

const bytesBeyondAscii = (code: number) => {
  if (code < 0x800) return [0xc0 | (code >> 6), continuation(code, 0)];
  if (code < 0x10000) return [0xe0 | (code >> 12), continuation(code, 6), continuation(code, 0)];
  return [0xf0 | (code >> 18), continuation(code, 12), continuation(code, 6), continuation(code, 0)];
};

/**
 * What `TextEncoder` does, which not every JavaScript engine of the host application has. Events go out with every
 * request, so the bytes are written straight to their place: a list that grows would take six times as long.
 */
export const encodeUtf8 = (text: string): Uint8Array<ArrayBuffer> => {
  const bytes = new Uint8Array(text.length * 3);
  let length = 0;
  for (let at = 0; at < text.length; at += 1) {
    const code = toScalarValue(text.codePointAt(at) ?? 0);
    if (code < 0x80) {
      bytes[length] = code;
      length += 1;
    } else {
      const several = bytesBeyondAscii(code);
      bytes.set(several, length);
      length += several.length;
      // It takes two places in the text.
      if (code >= 0x10000) at += 1;
    }
  }
  return bytes.slice(0, length);
};

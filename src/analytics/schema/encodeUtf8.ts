/** Half a surrogate pair has no UTF-8 form; U+FFFD stands in for it. */
const toScalarValue = (codePoint: number) => (codePoint >= 0xd800 && codePoint < 0xe000 ? 0xfffd : codePoint);

const continuation = (codePoint: number, shift: number) => 0x80 | ((codePoint >> shift) & 0x3f);

/** What `TextEncoder` does, which not every JavaScript engine of the host application has. */
export const encodeUtf8 = (text: string): Uint8Array<ArrayBuffer> => {
  const bytes: number[] = [];
  for (const character of text) {
    const code = toScalarValue(character.codePointAt(0) ?? 0);
    if (code < 0x80) bytes.push(code);
    else if (code < 0x800) bytes.push(0xc0 | (code >> 6), continuation(code, 0));
    else if (code < 0x10000) bytes.push(0xe0 | (code >> 12), continuation(code, 6), continuation(code, 0));
    else
      bytes.push(0xf0 | (code >> 18), continuation(code, 12), continuation(code, 6), continuation(code, 0));
  }
  return new Uint8Array(bytes);
};

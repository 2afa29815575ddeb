type Count = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9;

const oneToNine: Count[] = [1, 2, 3, 4, 5, 6, 7, 8, 9];

/**
 * Languages differ in their plurals, so the app asks for a text of its own for each count up to nine. Where it hands over
 * no number to fill in, `{count}` stands for it.
 */
export const oneToNineTexts = (keyOf: (count: Count) => string, one: string, several: string) =>
  Object.fromEntries(
    oneToNine.map(count => [keyOf(count), count === 1 ? one : several.replace('{count}', `${count}`)]),
  );

import type { Phone } from './phone';
import type { View } from './views';

/** In milliseconds of the phone's own time. */
const PATIENCE = 30_000;
/** Buttons that begin a step of a booking take the next press only after a while. */
const PAUSE = 2500;

const textOf = ({ name, props, children }: View): string =>
  name === 'RCTRawText' ? String(props.text) : children.map(textOf).join('');
const isText = ({ name }: View) => name === 'RCTText';
/** Icons are letters of a font of their own. */
const isReadable = (text: string) => /\P{Co}/u.test(text);

/** Somebody who goes by what can be read. */
export const travellerWith = ({ views, sendEvent, wait }: Phone) => {
  /** What isn't there is told at the line of the journey that calls `deed`. */
  const find = async (name: string, isWanted: (view: View) => boolean, deed: (name: never) => unknown) => {
    const failure = new Error();
    Error.captureStackTrace(failure, deed);
    for (let waited = 0; waited < PATIENCE; waited += 100) {
      const view = views().find(isWanted);
      if (view) return view;
      await wait(100);
    }
    const texts = views().filter(isText).map(textOf).filter(isReadable);
    failure.message = `“${name}” isn’t on the page, but this: ${texts.join(' | ')}`;
    throw failure;
  };
  const findText = (text: string, deed: (name: never) => unknown) =>
    find(text, view => isText(view) && textOf(view) === text, deed);

  const see = async (text: string) => {
    await findText(text, see);
    await wait(PAUSE);
  };
  const press = async (text: string) => {
    const view = await findText(text, press);
    const touch = { identifier: 0, pageX: 0, pageY: 0, timestamp: Date.now() };
    sendEvent(view, 'topTouchStart', { touches: [touch], changedTouches: [touch] });
    sendEvent(view, 'topTouchEnd', { touches: [], changedTouches: [touch] });
    await wait(PAUSE);
  };
  /** By the fields' labels, with the return key after each. */
  const type = async (entries: Record<string, string>) => {
    for (const [label, text] of Object.entries(entries)) {
      const isField = ({ name, props }: View) =>
        name.includes('TextInput') && props.accessibilityLabel === label;
      const field = await find(label, isField, type);
      for (const event of ['topFocus', 'topChange', 'topSubmitEditing', 'topBlur'])
        sendEvent(field, event, { text });
    }
  };
  return { press, see, type };
};

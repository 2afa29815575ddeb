import type { ReactElement } from 'react';
import { cloneElement } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { LmrText } from '@/shared/kit/LmrText';

export type Segment = string | ReactElement;

/** Texts and elements that stand one after the other as the children of one text. */
export type SegmentList = Segment[];

/** Cuts a text at every occurrence of a token and puts the element there. */
export const splitAndReplaceToken = (text: string, token: string, element: ReactElement): SegmentList => {
  if (!token) return text ? [text] : [];
  return text
    .split(token)
    .flatMap<Segment>((piece, index) =>
      // React asks each element of a list for a key of its own.
      index === 0 ? [piece] : [cloneElement(element, { key: `${element.key ?? token}-${index}` }), piece],
    )
    .filter(segment => segment !== '');
};

interface Markup {
  /** Cuts a text into text, name, text, name, …, text. */
  marker: RegExp;
  open(name: string): string;
}

const angleTags: Markup = { marker: /<([^>\r\n]*)>/, open: name => `<${name}>` };
const braceTags: Markup = { marker: /\{([^}\r\n]*)\}/, open: name => `{${name}}` };

/** Every marker disappears; only what stands between a tag's own pair is emphasized. */
const emphasizeSpans = (pieces: string[], tag: string, style: StyleProp<TextStyle>): SegmentList => {
  const segments: SegmentList = [pieces[0] ?? ''];
  let at = 1;
  while (at < pieces.length) {
    const start = at;
    const end =
      pieces[start] === tag
        ? pieces.findIndex((name, index) => index > start && index % 2 === 1 && name === `/${tag}`)
        : -1;
    if (end > 0) {
      segments.push(
        <LmrText key={start} textStyle="inherit" weight="emphasized" style={style}>
          {emphasizeSpans(pieces.slice(start + 1, end), tag, style)}
        </LmrText>,
      );
      at = end;
    }
    segments.push(pieces[at + 1] ?? '');
    at += 2;
  }
  return segments;
};

const readMarkup = (
  markup: Markup,
  text: string,
  tag: string,
  style: StyleProp<TextStyle>,
): string | SegmentList =>
  text?.includes(markup.open(tag)) && text.includes(markup.open(`/${tag}`))
    ? emphasizeSpans(text.split(markup.marker), tag, style)
    : text;

/**
 * Emphasizes what stands between "<style0>" and "</style0>". The list belongs inside one text, whose size and colour
 * the spans take on.
 */
export const styleReplacement = (text: string, tag = 'style0', style: StyleProp<TextStyle> = {}) =>
  readMarkup(angleTags, text, tag, style);

/**
 * The same for "{strong}" and "{/strong}". Fill the text's placeholders first: those still left disappear
 * with the other markers.
 */
export const strongReplacement = (text: string, style: StyleProp<TextStyle> = {}) =>
  readMarkup(braceTags, text, 'strong', style);

interface MarkedPiece {
  text: string;
  isMarked: boolean;
}

/** Cuts a text from the back end at the spans that it marks: "{tag}" to "{/tag}", whatever the tag is called. */
export const splitMarkedSpans = (text = ''): MarkedPiece[] =>
  text
    .split(/\{([^{}/]+)\}(.*?)\{\/\1\}/)
    // Text, tag, marked text, text, …
    .flatMap((piece, index) =>
      index % 3 === 1 || piece === '' ? [] : [{ text: piece, isMarked: index % 3 === 2 }],
    );

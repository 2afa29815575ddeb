import { useEffect, useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { diffInMilliseconds, now, ONE_SECOND, wrapDate } from '@/platform/dates';
import { LmrText, type LmrTextProps } from '@/shared/kit/LmrText';
import { strongReplacement } from '@/shared/translations/styledText';
import { translate } from '@/shared/translations/translate';
import { formatRemainingTime } from './remainingTime';

type CountdownTextProps = Omit<LmrTextProps, 'children'> & {
  /** The text, which holds the placeholder. */
  translationString: string;
  timePlaceholder: string;
  expirationDateTime: string;
  /** For what stands between "{strong}" and "{/strong}", which is bold anyway. */
  strongTagStyle?: StyleProp<TextStyle>;
};

/** The worded time until the offer ends, read anew twice a minute. */
const useRemainingTime = (expirationDateTime: string): string => {
  const [expiry] = useState(() => wrapDate(expirationDateTime));
  const remaining = () => diffInMilliseconds(expiry, now());
  const word = () => formatRemainingTime({ translate, timeRemain: remaining() });
  const [text, setText] = useState(word);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the expiry is fixed, so one timer serves from first to last
  useEffect(() => {
    if (remaining() <= 0) return;
    const timer = setInterval(() => {
      if (remaining() <= 0) clearInterval(timer);
      setText(word());
    }, 30 * ONE_SECOND);
    return () => clearInterval(timer);
  }, []);

  return text;
};

/** A sentence that says how long an offer still lasts. */
export const CountdownText = ({
  translationString,
  timePlaceholder,
  expirationDateTime,
  strongTagStyle,
  ...rest
}: CountdownTextProps) => {
  const remainingTime = useRemainingTime(expirationDateTime);
  const sentence = translationString.replace(timePlaceholder, () => remainingTime);
  return <LmrText {...rest}>{strongReplacement(sentence, strongTagStyle)}</LmrText>;
};

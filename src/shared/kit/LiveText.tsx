import { useContext, useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';
import { LmrText, type LmrTextProps } from './LmrText';
import { PageInFront } from './pageInFront';

type LiveTextProps = LmrTextProps & {
  /** For a value that is no news until it changes. */
  quietAtFirst?: boolean;
};

/** News: a screen reader says it when it appears or changes, wherever it is reading. */
export const LiveText = ({ quietAtFirst = false, ...props }: LiveTextProps) => {
  const { accessibilityLabel, children } = props;
  const news = accessibilityLabel ?? (typeof children === 'string' ? children : '');
  const told = useRef(quietAtFirst ? news : '');
  const isInFront = useContext(PageInFront);
  useEffect(() => {
    // A page behind another keeps its news until the traveller is back.
    if (!isInFront || news === told.current) return;
    told.current = news;
    // iOS has no live regions. In a queue, as a form may find several mistakes at once.
    if (Platform.OS === 'ios' && news)
      AccessibilityInfo.announceForAccessibilityWithOptions(news, { queue: true });
  }, [news, isInFront]);
  return <LmrText accessibilityLiveRegion="polite" {...props} />;
};

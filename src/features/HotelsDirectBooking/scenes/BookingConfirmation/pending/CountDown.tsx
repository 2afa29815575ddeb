import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';

const WAIT = 120;
/** The last seconds are counted before the traveller's eyes. */
const SHOWN = 30;

/** Ends the wait for a result. By itself, so that nothing around is drawn anew ten times a second. */
export const CountDown = ({ onEnd }: { onEnd: () => void }) => {
  const [secondsLeft, setSecondsLeft] = useState(WAIT);
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    const startedAt = Date.now();
    let timer: ReturnType<typeof setTimeout>;
    const tick = () => {
      // By the clock: while the app is in the background, no timer runs.
      const left = Math.max(WAIT - Math.floor((Date.now() - startedAt) / 1000), 0);
      setSecondsLeft(left);
      if (left === 0) end();
      else timer = setTimeout(tick, left > SHOWN ? 1000 : 100);
    };
    tick();
    return () => clearTimeout(timer);
  }, []);

  return (
    secondsLeft <= SHOWN && (
      <LmrText textStyle="lg" weight="emphasized" style={styles.seconds}>
        {secondsLeft}
      </LmrText>
    )
  );
};

const styles = StyleSheet.create({
  /** The dial is white in both appearances. */
  seconds: { color: colors.colorZephGray, lineHeight: tokens.lineHeightLg, fontVariant: ['tabular-nums'] },
});

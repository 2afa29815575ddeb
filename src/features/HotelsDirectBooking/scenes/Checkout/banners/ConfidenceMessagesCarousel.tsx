/*
 * Shows the messages in a tinted strip with a close button. `useTakingTurns` says which of the
 * first two is on and supplies the motion; this component picks the message, its colours and
 * whether there is a strip at all. Closing is kept in local state, so a carousel that is mounted
 * anew is open again.
 */
import { useState } from 'react';
import { Animated, View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrColorScheme, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { alongLine, GradientView } from '@/shared/kit/GradientView';
import { LmrIconButton } from '@/shared/kit/LmrIconButton';
import { colors, ink, tokens, washes } from '@/shared/kit/tokens';
import { reachAround } from '@/shared/kit/touchSize';
import { spokenName } from '@/shared/translations/spokenNames';
import type { ConfidenceMessage } from '@/store/model/hotel';
import { panelColumn } from '../../../components/page/panelColumn';
import { ConfidenceMessageItem } from './ConfidenceMessageItem';
import { useTakingTurns } from './useTakingTurns';

type ConfidenceMessagesCarouselProps = { confidenceMessages: ConfidenceMessage[] };

/** One message at a time, in a strip that the traveller can close. Of several only the first two take turns. */
export const ConfidenceMessagesCarousel = ({ confidenceMessages }: ConfidenceMessagesCarouselProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const scheme = useLmrColorScheme();
  const [isClosed, setIsClosed] = useState(false);
  // Either can be undefined: both for an empty list, `second` for a list of one. A third message
  // is never read here.
  const [first, second] = confidenceMessages;
  // Runs only with two messages and an open strip, so that closing also ends the animation. It has
  // to stay above the early return, as hooks must be called on every render.
  const { isFirst, motion } = useTakingTurns(second !== undefined && !isClosed);
  // Should the list shrink to one while the second message is on, `!second` brings back the first.
  const message = isFirst || !second ? first : second;
  if (isClosed || !message) return null;

  // Only free cancellation is purple, with a close icon to match; the other types get the green
  // wash and the icon's own colour.
  const isPurple = message.type === 'freeCancel';
  return (
    <View style={styles.strip}>
      <GradientView colors={[washes[isPurple ? 'purple' : 'green'][scheme], 'transparent']} {...alongLine}>
        <View style={styles.row}>
          <Animated.View style={[styles.message, second && motion]}>
            <ConfidenceMessageItem
              confidenceText={message.text}
              confidenceIcon={message.icon}
              confidenceType={message.type}
            />
          </Animated.View>
          <LmrIconButton
            icon="native-ios-close"
            small
            accessibilityLabel={spokenName('close')}
            iconStyle={isPurple && { color: ink.colorMidnight[scheme] }}
            onPress={() => setIsClosed(true)}
            style={styles.close}
          />
        </View>
      </GradientView>
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  /** A message that rises out of sight doesn't cross the form above. */
  strip: { overflow: 'hidden', backgroundColor: colors.backgroundElevation01Color },
  row: { ...panelColumn, flexDirection: 'row', alignItems: 'center' },
  message: { flex: 1 },
  /** Its icon ends where the column does. */
  close: { marginEnd: -reachAround(tokens.spacingBase) },
});

/*
 * Fills a PopUpCard with a picture, a title and a description that scroll together, while the
 * button and the optional link stay below them. It keeps no state of its own: the button just
 * calls onClose, and the caller decides through isVisible whether the card is shown.
 */
import type { ReactElement } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { LmrButton } from '@/shared/kit/LmrButton';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import { useLowWindow } from '@/shared/kit/useLowWindow';
import { strongReplacement } from '@/shared/translations/styledText';
import { PopUpCard } from './PopUpCard';

export type IllustrationModelProps = {
  isVisible: boolean;
  illustration: ImageSourcePropType;
  /** May be empty. */
  modelTitle: string;
  /** What stands between "{strong}" and "{/strong}" is emphasized. */
  modelDescription: string;
  modelCTA: string;
  /**
   * Called by the button alone. The caller has to turn isVisible to false here, as nothing in this
   * component does.
   */
  onClose: () => void;
  /** A second way on, below the button. */
  link?: ReactElement;
};

/** Explains something with a picture. Only its buttons lead on. */
export const IllustrationModel = ({
  isVisible,
  illustration,
  modelTitle,
  modelDescription,
  modelCTA,
  onClose,
  link,
}: IllustrationModelProps) => {
  // In a low window the picture is left out, so that its 114 points go to the text.
  const isLow = useLowWindow();
  return (
    <PopUpCard
      isVisible={isVisible}
      backdropOpacity={0.4}
      button={
        <View style={styles.buttons}>
          <LmrButton large title={modelCTA} onPress={onClose} style={styles.button} />
          {link}
        </View>
      }
    >
      {!isLow && <LmrImage source={illustration} style={styles.illustration} resizeMode="contain" alt="" />}
      {modelTitle !== '' && (
        <LmrText textStyle="xl" weight="emphasized" accessibilityRole="header" style={styles.title}>
          {modelTitle}
        </LmrText>
      )}
      <LmrText textStyle="sm" style={[styles.description, modelTitle === '' && styles.withoutTitle]}>
        {strongReplacement(modelDescription)}
      </LmrText>
    </PopUpCard>
  );
};

/**
 * The picture is fitted whole into its box: where 300 points of width are free, one of 600 by 300
 * is scaled by 0.38 to 228 by 114. When the title is empty, withoutTitle gives the description the
 * top margin that the title would have brought.
 */
const styles = StyleSheet.create({
  illustration: { width: '100%', maxWidth: 300, height: 114 },
  title: {
    lineHeight: tokens.lineHeightXl,
    textAlign: 'center',
    marginTop: tokens.spacingLg,
    marginBottom: tokens.spacingBase,
  },
  description: { lineHeight: tokens.lineHeightSm, textAlign: 'center' },
  buttons: { alignItems: 'center', gap: tokens.spacingLg },
  button: { alignSelf: 'stretch' },
  withoutTitle: { marginTop: tokens.spacingLg },
});

import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { IllustrationModel, type IllustrationModelProps } from '@/shared/ui/IllustrationModel';

type IllustrationResultModalProps = Omit<IllustrationModelProps, 'modelCTA' | 'onClose' | 'link'> & {
  /** The main button. */
  modelCTASecond: string;
  onPressModelCTASecond: () => void;
  /** The link below it. */
  modelCTA: string;
  onPressModelCTA: () => void;
};

/** Tells with a picture how something ended, and offers two ways on. */
export const IllustrationResultModal = ({
  modelCTASecond,
  onPressModelCTASecond,
  modelCTA,
  onPressModelCTA,
  ...rest
}: IllustrationResultModalProps) => (
  <IllustrationModel
    {...rest}
    modelCTA={modelCTASecond}
    onClose={onPressModelCTASecond}
    link={<LmrTextButton title={modelCTA} textProps={{ textStyle: 'base' }} onPress={onPressModelCTA} />}
  />
);

import { StyleSheet } from 'react-native';
import { LmrChip } from '@/shared/kit/LmrChip';
import { isIconName, LmrIcon } from '@/shared/kit/LmrIcon';
import type { PoiOption } from '@/store/model/poi';

type PoiChipProps = {
  poi: PoiOption;
  selected: boolean;
  /** Left out where a heading above shows the icon already. */
  hasIcon?: boolean;
  onPress: () => void;
};

/** A point of interest to measure distances from. */
export const PoiChip = ({ poi, selected, hasIcon = false, onPress }: PoiChipProps) => (
  <LmrChip
    label={poi.name}
    leadingAccessoryView={hasIcon && isIconName(poi.icon) ? <LmrIcon icon={poi.icon} small /> : null}
    onPress={onPress}
    selected={selected}
    style={styles.chip}
  />
);

const styles = StyleSheet.create({ chip: { maxWidth: '100%' } });

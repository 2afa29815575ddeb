import { LmrFlatList, LmrFlatListItem, LmrFlatListItemSeparator } from '@/shared/kit/LmrFlatList';
import { translate } from '@/shared/translations/translate';
import { ModalActions } from '@/shared/ui/ModalActions';
import { SemiModal } from '@/shared/ui/SemiModal';
import { panelColumn } from '../page/panelColumn';

type OptionsSemiModalProps<Type extends string> = {
  sortOptions: { type: Type; optionName: string }[];
  selectedSortType: Type;
  /** Also called for the option that is chosen already; hiding the sheet is up to the caller. */
  onSortOptionSelected: (type: Type) => void;
  isVisible: boolean;
  onBackdropPress: () => void;
  actionTitle?: string;
  /** Empty for a close icon. */
  actionLeftButtonLabel?: string;
};

/** The rows keep off its edges by themselves. */
const column = { ...panelColumn, paddingHorizontal: 0 };

const oneLine = { numberOfLines: 1, ellipsizeMode: 'middle' } as const;

/** A sheet to choose one of a few options, such as the order of the results. */
export const OptionsSemiModal = <Type extends string>({
  sortOptions,
  selectedSortType,
  onSortOptionSelected,
  isVisible,
  onBackdropPress,
  actionTitle = translate('hdb_sort'),
  actionLeftButtonLabel = translate('LABEL_CARHIRE_DBOOK_Payment_Leave_Modal_Button_Cancel'),
}: OptionsSemiModalProps<Type>) => (
  <SemiModal fullCoverd onBackdropPress={onBackdropPress} visible={isVisible}>
    <LmrFlatList
      contentContainerStyle={column}
      data={sortOptions}
      ItemSeparatorComponent={LmrFlatListItemSeparator}
      keyExtractor={({ type }) => type}
      ListHeaderComponent={
        <ModalActions
          leftButton={onBackdropPress}
          leftButtonLabel={actionLeftButtonLabel}
          title={actionTitle}
        />
      }
      renderItem={({ item: { type, optionName } }) => (
        <LmrFlatListItem
          onPress={() => onSortOptionSelected(type)}
          selected={type === selectedSortType}
          title={optionName}
          titleProps={oneLine}
        />
      )}
    />
  </SemiModal>
);

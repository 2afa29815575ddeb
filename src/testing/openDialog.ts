import { fireEvent, screen } from '@testing-library/react-native';

/** Android's own dialog that is open, for tests. Without one there is no title, and nothing to press. */
export const openDialog = () => {
  const dialog = screen
    .UNSAFE_queryAllByType('AndroidLMRDialogView' as never)
    .find(({ props }) => props.isOpen);
  return {
    title: dialog?.props.title,
    press: (actionIndex: number) =>
      fireEvent(dialog!, 'change', { nativeEvent: { actionType: 'BUTTON_ACTION', actionIndex } }),
  };
};

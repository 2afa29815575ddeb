import type { ModalProps } from 'react-native';
import { Modal as WebModal } from 'react-native-web';
import { OutsideLists } from './lists';
import { ScrollView } from './ScrollView';

/** A window of its own, as on phones: a list in it scrolls by itself, even if the modal belongs to a row of another. */
export const Modal = (props: ModalProps) => (
  <OutsideLists>
    <ScrollView.Context value={null}>
      <WebModal {...props} />
    </ScrollView.Context>
  </OutsideLists>
);

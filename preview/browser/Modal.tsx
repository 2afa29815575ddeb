import type { ModalProps } from 'react-native';
import { Modal as WebModal } from 'react-native-web';
import { OutsideLists } from './lists';
import { ScrollView } from './ScrollView';

/** A window of its own, as on phones: a list in it scrolls by itself, even if the modal belongs to a row of another. */
export const Modal = (props: ModalProps) => (
  <OutsideLists>
    <ScrollView.Context value={null}>
      {/* It lies above all pages: a dialog that counts as shown would stay when another page opens. */}
      <WebModal {...props} onShow={undefined} />
    </ScrollView.Context>
  </OutsideLists>
);

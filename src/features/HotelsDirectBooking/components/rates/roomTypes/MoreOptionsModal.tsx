/*
 * Lists the rates of one group in a full-screen modal, each as a card that opens its sheets inside
 * the modal instead of on the page below. Choosing a rate does not book at once: select stores the
 * booking and asks to close, and hidden runs it when the modal reports that it is gone. The owner
 * must therefore keep this component mounted while it closes, or the booking is lost.
 */
import { Fragment, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { LmrText } from '@/shared/kit/LmrText';
import { PageUnderSheet } from '@/shared/kit/PageUnderSheet';
import { Rule } from '@/shared/kit/Rule';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { FullScreenModal } from '@/shared/ui/FullScreenModal';
import { NavigationBar } from '@/shared/ui/NavigationBar';
import type { Rate, RateGroup, RoomType } from '@/store/model/prices';
import { ContentSheet, type ContentSheetHandle } from '../../page/ContentSheet';
import { roomEvents, type SelectClickArea } from '../choosing/roomEvents';
import { BookableRate } from './BookableRate';
import { RoomPhotos } from './RoomPhotos';

type MoreOptionsModalProps = {
  roomType: RoomType;
  /** Whose rates are listed. */
  group: RateGroup;
  /**
   * Set to false to close; the component stays mounted until onHidden has run.
   */
  isVisible: boolean;
  onClose: () => void;
  /**
   * Called from hidden, after the modal has left, and not at the moment of the press.
   */
  goToDBook: (rate: Rate, clickArea: SelectClickArea) => void;
};

/** All rates of a group, with a sheet of their own. */
export const MoreOptionsModal = ({
  roomType,
  group,
  isVisible,
  onClose,
  goToDBook,
}: MoreOptionsModalProps) => {
  // The cards reach the sheet through this handle. Optional calls let a press do nothing while no
  // sheet is mounted.
  const contentSheet = useRef<ContentSheetHandle>(null);

  // iOS opens no page over a modal that is just leaving: the booking starts when it is gone.
  const startBooking = useRef<() => void>(undefined);
  // The booking is stored before onClose is called, so it is there however soon the modal reports
  // that it is hidden.
  const select = (rate: Rate, clickArea: SelectClickArea) => {
    startBooking.current = () => goToDBook(rate, clickArea);
    onClose();
  };
  // Closing without a choice finds nothing stored and books nothing. The reference outlives a
  // closing, so without the reset the next plain closing would book the earlier rate again.
  const hidden = () => {
    startBooking.current?.();
    startBooking.current = undefined;
  };

  return (
    <FullScreenModal isVisible={isVisible} onBackButtonPress={onClose} onHidden={hidden}>
      <PageUnderSheet sheet={<ContentSheet ref={contentSheet} />}>
        <NavigationBar
          fullScreen
          icon="native-ios-close"
          titleText={translate('hdb_label_moreOptions')}
          onPress={() => {
            // Only this button logs the closing: the system's back button and a chosen rate call
            // onClose directly.
            roomEvents.moreOptionsClosed();
            onClose();
          }}
        />
        <ScrollView contentContainerStyle={styles.content}>
          <LmrText textStyle="lg" weight="emphasized" accessibilityRole="header" style={styles.name}>
            {roomType.name}
          </LmrText>
          <RoomPhotos roomType={roomType} group={group} />
          {group.rates.map((rate, index) => (
            <Fragment key={index}>
              {index > 0 && <Rule style={styles.line} />}
              <BookableRate
                withExpanded
                rate={rate}
                rateIndex={index}
                roomType={roomType}
                group={group}
                isFirstRate={index === 0}
                goToDBook={select}
                openBottomSheet={content => contentSheet.current?.open(content)}
                closeBottomSheet={() => contentSheet.current?.close()}
              />
            </Fragment>
          ))}
        </ScrollView>
      </PageUnderSheet>
    </FullScreenModal>
  );
};

const styles = StyleSheet.create({
  content: { paddingBottom: tokens.spacingLg },
  name: { margin: tokens.spacingBase, lineHeight: tokens.lineHeightLg },
  line: { marginHorizontal: tokens.spacingBase },
});

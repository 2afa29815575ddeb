/*
 * Shows what lies over a page: modals, a toast and bottom sheets. Opener holds the open state for
 * the first group and passes an open flag and a close function to its child. Sheet keeps its own
 * height and is moved through a ref, while SheetWithList rests at one of its fixed heights and
 * holds a scrolling list.
 */
import { useRef, useState } from 'react';
import { FlatList, View } from 'react-native';
import { useLmrDynamicValue } from '@/shared/kit/appearance';
import { BottomSheet, type BottomSheetHandle } from '@/shared/kit/BottomSheet';
import { BottomSheetFrame } from '@/shared/kit/BottomSheetFrame';
import { LmrButton } from '@/shared/kit/LmrButton';
import { LmrText } from '@/shared/kit/LmrText';
import { useListInSheet } from '@/shared/kit/listInSheet';
import { ModalWrapper } from '@/shared/kit/ModalWrapper';
import { colors, tokens } from '@/shared/kit/tokens';
import { HeaderBar } from '@/shared/ui/HeaderBar';
import { IllustrationModel } from '@/shared/ui/IllustrationModel';
import { ModalActions } from '@/shared/ui/ModalActions';
import { SemiModal } from '@/shared/ui/SemiModal';
import { Toast } from '@/shared/ui/Toast';
import { Opener } from '../Opener';
import { type GallerySection, Specimen } from '../Section';

const Sheet = () => {
  const sheet = useRef<BottomSheetHandle>(null);
  // Zero until a button is pressed, so snapPoints begins as [0, 0] and the sheet has no height at
  // either index.
  const [height, setHeight] = useState(0);
  // The snap names an index, not a height. When it is called the sheet still has the snapPoints of
  // the last render, and the new height arrives with the next one. This relies on BottomSheet
  // following a change of snapPoints while it rests at index 0, as does 'Make it lower', which
  // sets the height without a snap.
  const open = (newHeight: number) => {
    setHeight(newHeight);
    sheet.current?.snapTo(0);
  };
  // The box is 420 high so that even the sheet of 360 fits inside it. 'Make it lower' is there at
  // 360 but not at 220, so pressing it removes it.
  return (
    <View style={{ height: 420, alignSelf: 'stretch' }}>
      <View style={{ flexDirection: 'row', gap: tokens.spacingMd }}>
        <LmrButton type="secondary" title="Open the low sheet" onPress={() => open(220)} />
        <LmrButton type="secondary" title="Open the tall sheet" onPress={() => open(360)} />
      </View>
      <BottomSheet
        ref={sheet}
        snapPoints={[height, 0]}
        dimsBackground
        onBackgroundPress={() => sheet.current?.snapTo(1)}
      >
        <BottomSheetFrame title="About this rate" bottomSheetClose={() => sheet.current?.snapTo(1)}>
          <View style={{ padding: tokens.spacingBase, gap: tokens.spacingBase }}>
            <LmrText>Breakfast for two, and free cancellation until 10 June.</LmrText>
            {height > 300 && (
              <LmrButton type="secondary" title="Make it lower" onPress={() => setHeight(220)} />
            )}
          </View>
        </BottomSheetFrame>
      </BottomSheet>
    </View>
  );
};

/**
 * Counts from 1 although the index starts at 0: 'Day 1: breakfast from 7:00' up to 'Day 40:
 * breakfast from 7:00'. That is far more than a sheet 480 high can show, so the list has to
 * scroll.
 */
const mornings = Array.from({ length: 40 }, (_, day) => `Day ${day + 1}: breakfast from 7:00`);

/**
 * A component of its own, so that the hook runs below BottomSheet in the tree and not beside it.
 * The hook's props are spread first, so data and renderItem here win over any of the same name.
 */
const Mornings = () => (
  <FlatList
    {...useListInSheet()}
    data={mornings}
    renderItem={({ item }) => <LmrText style={{ padding: tokens.spacingBase }}>{item}</LmrText>}
    testID="sheet-list"
  />
);

/**
 * Opens at index 1, a height of 240, and can go up to 480 or down to 80. There is no zero among
 * the points, so no snap hides it fully, and the box of 560 leaves room above the highest one.
 */
const SheetWithList = () => (
  <View style={{ height: 560 }}>
    <BottomSheet snapPoints={[480, 240, 80]} initialSnap={1}>
      <Mornings />
    </BottomSheet>
  </View>
);

/**
 * The hook is called inside the style but on every render, which keeps the order of hooks stable;
 * it must not be moved behind a condition.
 */
const SidePage = ({ close }: { close: () => void }) => (
  <View style={{ flex: 1, backgroundColor: useLmrDynamicValue(colors.backgroundColor) }}>
    <HeaderBar leftButton={{ icon: 'close', onPress: close }} titleText="Your refund" bottomLine />
    <LmrText style={{ padding: tokens.spacingBase }}>Swipe towards the side that this came from.</LmrText>
  </View>
);

export const overlays: GallerySection = {
  title: 'Over the screen',
  // The modals stay mounted and get isOpen as a prop, which lets them animate out; the toast is
  // mounted only while open, so each showing starts afresh. The braces around 'strong' sit in a
  // plain attribute string, so they reach IllustrationModel as literal characters. The side page
  // leaves to the right, where it came from, and its header button, the back button and a swipe
  // all call the same close.
  Content: () => (
    <>
      <Specimen name="SemiModal, IllustrationModel, Toast">
        <Opener title="Open the modal">
          {(isOpen, close) => (
            <SemiModal visible={isOpen} onBackdropPress={close} dynamicWidth>
              <ModalActions leftButton={close} rightButton={close} rightButtonLabel="Apply" title="Sort by" />
              <View style={{ padding: tokens.spacingBase }}>
                <LmrText>Best, price, guest rating or distance.</LmrText>
              </View>
            </SemiModal>
          )}
        </Opener>
        <Opener title="Open the explanation">
          {(isOpen, close) => (
            <IllustrationModel
              isVisible={isOpen}
              illustration={require('@/features/HotelsDirectBooking/assets/img/HotelNoImagePlaceholder.png')}
              modelTitle="Why this price"
              modelDescription="The hotel holds {strong}€60{/strong} on your card until you leave. It is charged only if you don’t arrive."
              modelCTA="Got it"
              onClose={close}
            />
          )}
        </Opener>
        <Opener title="Open from the side">
          {(isOpen, close) => (
            <ModalWrapper
              isVisible={isOpen}
              animationIn="slideInRight"
              animationOut="slideOutRight"
              onBackButtonPress={close}
              onSwipeAway={close}
            >
              <SidePage close={close} />
            </ModalWrapper>
          )}
        </Opener>
        <Opener title="Show the toast">
          {(isOpen, close) => isOpen && <Toast message="Address copied" onClose={close} />}
        </Opener>
      </Specimen>
      <Specimen name="BottomSheet, BottomSheetFrame">
        <Sheet />
      </Specimen>
      <Specimen name="BottomSheet with a list" stacked>
        <SheetWithList />
      </Specimen>
    </>
  ),
};

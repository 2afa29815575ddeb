/*
 * Puts long German texts into buttons, badges, chips, tabs, inputs, dialogs and sheets, to show
 * how they wrap, shrink or scroll. Overlays and TallSheet hold what opens on a press, Labels what
 * is visible at once. Opener supplies the open flag and close function for the modals, while the
 * sheet is driven through a ref. Nothing that is chosen or typed here is kept.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { BottomSheet, type BottomSheetHandle } from '@/shared/kit/BottomSheet';
import { BottomSheetFrame } from '@/shared/kit/BottomSheetFrame';
import { DialogCard } from '@/shared/kit/DialogCard';
import { LmrBadge } from '@/shared/kit/LmrBadge';
import { LmrButton } from '@/shared/kit/LmrButton';
import { LmrChip } from '@/shared/kit/LmrChip';
import { LmrHorizontalNav } from '@/shared/kit/LmrHorizontalNav';
import { LmrHorizontalNavItem } from '@/shared/kit/LmrHorizontalNavItem';
import { LmrPicker, LmrPickerItem } from '@/shared/kit/LmrPicker';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTextInput } from '@/shared/kit/LmrTextInput';
import { PageUnderSheet } from '@/shared/kit/PageUnderSheet';
import { tokens } from '@/shared/kit/tokens';
import { HeaderBar } from '@/shared/ui/HeaderBar';
import { IllustrationModel } from '@/shared/ui/IllustrationModel';
import { ModalActions } from '@/shared/ui/ModalActions';
import { SemiModal } from '@/shared/ui/SemiModal';
import { Opener } from '../Opener';
import { type GallerySection, Specimen } from '../Section';

/** German has the longest words: what holds these holds the others. */
const terms =
  'Die Unterkunft hat ihre Stornierungsbedingungen geändert. Bei einer Stornierung bis zum 10. Juni, 18:00 Uhr, ' +
  'werden keine Kosten berechnet; danach wird der Preis der ersten Übernachtung einbehalten. ';

/**
 * Used twice, as tabs and as picker items. Each text is also the React key and the id or value, so
 * no two may be the same.
 */
const tabs = ['Übersicht', 'Zimmer und Preise', 'Ausstattung', 'Gästebewertungen', 'Lage und Umgebung'];

const nothing = () => {};

/**
 * The ways of closing offered here all lead to the close function of the surrounding Opener. In
 * the dialog both actions end there, whichever is pressed, and in the picker a chosen value closes
 * it just as dismissing does, with the value itself dropped. The terms end in a space, so
 * repeat(5) and repeat(6) yield running text without words stuck together.
 */
const Overlays = () => (
  <>
    <Opener title="Dialog">
      {(isOpen, close) => (
        <DialogCard
          isOpen={isOpen}
          icon={{ iconId: 'information-circle', iconColor: 'colorAmber' }}
          title="Stornierungsbedingungen wurden geändert"
          description={terms.repeat(5)}
          actions={[
            { text: 'Trotzdem mit der Buchung fortfahren' },
            { text: 'Anderes Angebot auswählen', type: 'secondary' },
          ]}
          onActionPress={close}
        />
      )}
    </Opener>
    <Opener title="Erklärung">
      {(isOpen, close) => (
        <IllustrationModel
          isVisible={isOpen}
          illustration={require('@/features/HotelsDirectBooking/assets/img/HotelNoImagePlaceholder.png')}
          modelTitle="Sicherheitsleistung"
          modelDescription={terms.repeat(6)}
          modelCTA="Verstanden"
          onClose={close}
        />
      )}
    </Opener>
    <Opener title="Auswahl">
      {(isOpen, close) => (
        <LmrPicker isOpen={isOpen} onClose={close} onValueChange={close} title="Staatsangehörigkeit">
          {tabs.map(tab => (
            <LmrPickerItem key={tab} label={tab} value={tab} />
          ))}
        </LmrPicker>
      )}
    </Opener>
    <Opener title="Sortierung">
      {(isOpen, close) => (
        <SemiModal visible={isOpen} onBackdropPress={close}>
          <ModalActions leftButton={close} title="Suchergebnisse sortieren" />
          <LmrText style={{ padding: tokens.spacingBase }}>{terms}</LmrText>
        </SemiModal>
      )}
    </Opener>
  </>
);

/**
 * Brings its own Specimens, so it must not be wrapped in another one. The widths of 148 and 132
 * are fixed to be too tight for their titles on one line, and flexShrink lets the long badge give
 * way to its neighbours. Selecting tabs.at(-1), 'Lage und Umgebung', shows whether the nav brings
 * a tab at the far end into view. The inputs have fixed values and no change handler; one shows
 * the invalid state with a long message, the other the valid state.
 */
const Labels = () => (
  <>
    <Specimen name="LmrButton">
      <LmrButton onPress={nothing} style={{ width: 148 }} title="Verfügbarkeit und Preise anzeigen" />
      <LmrButton onPress={nothing} style={{ width: 132 }} title="Zimmer auswählen" type="secondary" />
    </Specimen>
    <Specimen name="LmrButton, large" stacked>
      <LmrButton
        icon="filter"
        large
        onPress={nothing}
        title="Buchungsbestätigung erneut an meine E-Mail-Adresse senden"
      />
    </Specimen>
    <Specimen name="LmrBadge, LmrChip">
      <LmrBadge
        message="Kostenlose Stornierung bis 18:00 Uhr am Anreisetag möglich"
        style={{ flexShrink: 1 }}
        type="success"
      />
      <LmrBadge message="Nur in dieser App" type="destructive" />
      <LmrChip label="Haustierfreundliche Unterkünfte" onPress={nothing} />
    </Specimen>
    <Specimen name="LmrHorizontalNav, the last one chosen" stacked>
      <LmrHorizontalNav selectedId={tabs.at(-1)}>
        {tabs.map(tab => (
          <LmrHorizontalNavItem key={tab} id={tab} onPress={nothing} title={tab} />
        ))}
      </LmrHorizontalNav>
    </Specimen>
    <Specimen name="LmrTextInput" stacked>
      <View>
        <LmrTextInput
          label="Vorname wie im Reisepass oder Personalausweis angegeben"
          valid={false}
          validationMessage="Bitte geben Sie Ihren Vornamen genau so ein, wie er in Ihrem Ausweis steht"
          value="M"
        />
        <LmrTextInput label="Nachname" value="Brandstätter" valid />
      </View>
    </Specimen>
  </>
);

/** A sheet that would be taller than what it lies over. */
const TallSheet = () => {
  // The sheet is moved by index into snapPoints [600, 0]: 0 opens it to 600, and 1 closes it to
  // nothing. Swapping the points would swap what the button and close do. The box around it is 320
  // high, so the open sheet asks for 280 more than there is.
  const sheet = useRef<BottomSheetHandle>(null);
  // The optional call makes this do nothing while the sheet isn't mounted. A press on the
  // background and the frame's close button share it.
  const close = () => sheet.current?.snapTo(1);
  return (
    <View style={{ height: 320 }}>
      <PageUnderSheet
        sheet={
          <BottomSheet ref={sheet} snapPoints={[600, 0]} dimsBackground onBackgroundPress={close}>
            <BottomSheetFrame title="Informationen zu diesem Angebot" bottomSheetClose={close}>
              <LmrText style={{ padding: tokens.spacingBase }}>{terms}</LmrText>
            </BottomSheetFrame>
          </BottomSheet>
        }
      >
        <LmrButton onPress={() => sheet.current?.snapTo(0)} title="Angebotsinformationen" type="secondary" />
      </PageUnderSheet>
    </View>
  );
};

export const longTexts: GallerySection = {
  title: 'Long texts',
  // Labels stands beside the Specimens, not inside one, because it returns several of its own.
  // Overlays is the opposite: it returns bare openers and relies on the Specimen around it.
  Content: () => (
    <>
      <Specimen name="DialogCard, IllustrationModel, LmrPicker, SemiModal">
        <Overlays />
      </Specimen>
      <Labels />
      <Specimen name="HeaderBar" stacked>
        <HeaderBar
          leftButton={{ icon: 'back', onPress: nothing }}
          titleText="Zahlungsinformationen und Rechnungsadresse"
          bottomLine
        />
      </Specimen>
      <Specimen name="BottomSheet, taller than its page" stacked>
        <TallSheet />
      </Specimen>
    </>
  ),
};

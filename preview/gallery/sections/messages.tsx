/*
 * Shows banner alerts, a dialog and a toast. The plain banners come from the keys of ALERT_TYPES,
 * so a new type appears by itself. The expanding banner, the dismissable one and the dialog keep
 * no visibility of their own here: each is told its state by a small wrapper component and reports
 * presses back to it.
 */
import { useState } from 'react';
import { ALERT_TYPES, type AlertType, LmrBannerAlert } from '@/shared/kit/LmrBannerAlert';
import { LmrButton } from '@/shared/kit/LmrButton';
import { LmrCard } from '@/shared/kit/LmrCard';
import { LmrDialog } from '@/shared/kit/LmrDialog';
import { LmrText } from '@/shared/kit/LmrText';
import { ToastPill } from '@/shared/kit/ToastPill';
import { tokens } from '@/shared/kit/tokens';
import { type GallerySection, Specimen } from '../Section';

const Expanding = () => {
  // The banner starts folded, and each press on 'Why' flips this. The text about the €12 is passed
  // in either way; the flag tells the banner whether to unfold it.
  const [expanded, setExpanded] = useState(false);
  return (
    <LmrBannerAlert
      expanded={expanded}
      message="The price has changed"
      onToggleExpanded={() => setExpanded(!expanded)}
      toggleExpandedButtonLabel="Why"
      type="neutral"
    >
      <LmrText textStyle="sm">Staylark now asks €12 more for this room.</LmrText>
    </LmrBannerAlert>
  );
};

const Dismissable = () => {
  // Goes from true to false once and has no way back, so the dismissed banner returns only when
  // the section is mounted anew. It stays in the tree and is hidden through show.
  const [show, setShow] = useState(true);
  return (
    <LmrBannerAlert
      animateOnEnter
      dismissButtonLabel="Got it"
      dismissable
      message="No card fee with any card you choose"
      onDismiss={() => setShow(false)}
      show={show}
      type="success"
    />
  );
};

const Dialog = () => {
  const [isOpen, setOpen] = useState(false);
  // Shared by both actions and the scrim, so 'Refresh prices' closes the dialog and does nothing
  // else. Without these callbacks isOpen would stay true, as nothing else resets it.
  const close = () => setOpen(false);
  return (
    <>
      <LmrButton onPress={() => setOpen(true)} title="Open the dialog" type="secondary" />
      <LmrDialog
        actions={[
          { text: 'Refresh prices', type: 'primary', callback: close },
          { text: 'Not now', type: 'secondary', callback: close },
        ]}
        description="You’ve been away for a while, so some prices may have changed."
        icon={{ iconId: 'exclamation-circle', iconColor: 'colorAmber' }}
        isOpen={isOpen}
        scrimAction={{ enabled: true, callback: close }}
        title="Are these prices still right?"
      />
    </>
  );
};

export const messages: GallerySection = {
  title: 'Messages',
  Content: () => (
    <>
      <Specimen name="LmrBannerAlert" stacked>
        <LmrCard innerStyle={{ gap: tokens.spacingMd }}>
          {(Object.keys(ALERT_TYPES) as AlertType[]).map(type => (
            <LmrBannerAlert key={type} message={`A message of type ${type}`} type={type} />
          ))}
          <Expanding />
          <Dismissable />
        </LmrCard>
      </Specimen>
      <Specimen name="LmrDialog">
        <Dialog />
      </Specimen>
      <Specimen name="ToastPill">
        <ToastPill content="Address copied" />
      </Specimen>
    </>
  ),
};

/*
 * Shows the bank's check twice, visible and hidden, and prints below each the answer it hands
 * back. Each `Check` keeps its own answer, so the hidden one can be seen to finish too.
 */
import { useState } from 'react';
import {
  type ChallengeAnswer,
  ThreeDSecureWebView,
} from '@/features/HotelsDirectBooking/payment/threeDSecure/ThreeDSecureWebView';
import { LmrText } from '@/shared/kit/LmrText';
import { type GallerySection, PanelSpecimen } from '../Section';

const Check = ({ page, visible }: { page: string; visible: boolean }) => {
  const [answer, setAnswer] = useState<ChallengeAnswer>();
  return (
    <>
      <ThreeDSecureWebView
        visible={visible}
        url={`https://bank.example.com/${page}`}
        method="POST"
        body={{ TransactionId: 'transaction-1' }}
        onCompletion={setAnswer}
      />
      <LmrText textStyle="xs">{answer ? JSON.stringify(answer) : 'No answer yet'}</LmrText>
    </>
  );
};

export const bankCheck: GallerySection = {
  title: 'Bank’s check',
  // The heights replace the panel's usual 700. The hidden check needs only room for its line of
  // text.
  Content: () => (
    <>
      <PanelSpecimen name="ThreeDSecureWebView, answered by the traveller" height={480}>
        <Check page="challenge" visible />
      </PanelSpecimen>
      <PanelSpecimen name="The same, unseen" height={60}>
        <Check page="unseen" visible={false} />
      </PanelSpecimen>
    </>
  ),
};

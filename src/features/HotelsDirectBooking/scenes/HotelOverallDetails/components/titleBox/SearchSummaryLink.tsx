/*
 * Shows the stay as a link and keeps the form for changing it in a modal. The text comes from the
 * `query` prop, while the form reads the stay from the store by itself, so only `close` is passed
 * to it.
 */
import { useState } from 'react';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { FullScreenModal } from '@/shared/ui/FullScreenModal';
import type { QueryParameters } from '@/store/slices/queryParameters';
import { staySummary } from '../../../../components/searchControls/staySummary';
import { EditDetailsModalContainer } from './EditDetailsModalContainer';

/** Says which stay the prices are for, and leads to where it can be changed. */
export const SearchSummaryLink = ({ query }: { query: QueryParameters }) => {
  const [isEditing, setIsEditing] = useState(false);
  // Used by the modal's back button and by the form after saving or closing.
  const close = () => setIsEditing(false);
  return (
    <>
      <LmrTextButton
        title={staySummary(query.checkinDate, query.checkoutDate, query)}
        icon="edit"
        iconAlignment="trailing"
        onPress={() => setIsEditing(true)}
      />
      <FullScreenModal isVisible={isEditing} onBackButtonPress={close}>
        <EditDetailsModalContainer close={close} />
      </FullScreenModal>
    </>
  );
};

/*
 * Turns a booking's status and a few facts into an ordered list of notes, without drawing them. A
 * fact that is missing or empty drops its note.
 */
import { translate } from '@/shared/translations/translate';

export type BookedStatus = 'confirmed' | 'accepted' | 'unconfirmed' | 'cancelled';

interface NoteFacts {
  /** Missing where the partner's form doesn't say where it stands. */
  email?: string;
  /**
   * Used for a confirmed booking only.
   */
  cancellationPolicy?: string;
  /**
   * Used for an unconfirmed booking only.
   */
  supportWebAddress?: string;
}

export type StatusNote = { about: 'text'; text: string } | { about: 'support'; address: string };

/** What the traveller should know now, in this order. */
export const statusNotes = (
  status: BookedStatus,
  { email, cancellationPolicy, supportWebAddress }: NoteFacts,
): StatusNote[] => {
  if (status === 'cancelled') return [];
  const isConfirmed = status === 'confirmed';
  // An accepted booking gets the unconfirmed wording, too.
  const emailText = isConfirmed
    ? 'hdb_confirmation_label_email_confirmed'
    : 'hdb_confirmation_label_email_unconfirmed';
  // Conditions that don't hold leave a falsy entry, which the `flatMap` below turns into nothing.
  const texts = [
    email && translate(emailText, email),
    isConfirmed && cancellationPolicy,
    status === 'accepted' && translate('hdb_confirmation_label_cancel_accepted'),
  ];
  return [
    ...texts.flatMap((text): StatusNote[] => (text ? [{ about: 'text', text }] : [])),
    ...(status === 'unconfirmed' && supportWebAddress
      ? [{ about: 'support' as const, address: supportWebAddress }]
      : []),
  ];
};

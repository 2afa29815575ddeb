/*
 * Lists the notes on a booking's result as bullet points, in the order the caller gives. A text
 * note is printed as it stands, while a support note becomes a translated sentence in which the
 * partner's name is a link to the note's address.
 */
import { View } from 'react-native';
import { linkOpener } from '@/platform/linkOpener';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTextLink } from '@/shared/kit/LmrTextLink';
import { ink, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { StatusNote } from './statusNotes';

type BookingStatusNotesProps = { notes: StatusNote[]; partnerName: string };

export const BookingStatusNotes = ({ notes, partnerName }: BookingStatusNotesProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // A text note is keyed by its text and a support note by its kind, so a list may hold neither
  // two equal texts nor two support notes.
  return (
    <View style={styles.notes}>
      {notes.map(note => (
        <View key={note.about === 'text' ? note.text : note.about} style={styles.note}>
          <View style={styles.dot} />
          <LmrText textStyle="sm" style={styles.text}>
            {note.about === 'text'
              ? note.text
              : translate(
                  'hdb_confirmation_label_contact_unconfirmed_link',
                  '{partner_name}',
                  <LmrTextLink
                    textStyle="inherit"
                    accessibilityLabel={partnerName}
                    onPress={() => linkOpener.openUrl(note.address)}
                  >
                    {partnerName}
                  </LmrTextLink>,
                )}
          </LmrText>
        </View>
      ))}
    </View>
  );
};

/**
 * The dot's top margin is half of what the line height leaves beside it, which centres it on the
 * first line even when the text wraps.
 */
const sheet = LmrDynamicStyleSheet.create({
  notes: { gap: tokens.spacingMd },
  note: { flexDirection: 'row', gap: tokens.spacingMd + tokens.spacingSm / 2 },
  dot: {
    width: tokens.spacingSm,
    height: tokens.spacingSm,
    marginTop: (tokens.lineHeightSm - tokens.spacingSm) / 2,
    borderRadius: tokens.borderRadiusPill,
    backgroundColor: ink.colorZephGrayTint02,
  },
  text: { flex: 1, lineHeight: tokens.lineHeightSm },
});

/*
 * Draws the three fields of the search box, either all in the header or with one open in the head
 * of a sheet. The search itself comes in as a prop and is never changed here: a press is reported
 * and passed up through `onPressField`. The only state held is the text of the destination,
 * because the traveller can type over the name that the search gave. On each render
 * `followDestination` compares that text with the search and the last reply, and decides whether a
 * new name replaces it. With `destinationInput` the first field becomes an input that writes into
 * the same state.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { SearchParameters } from '@/store/model/search';
import type { SearchOrigin } from '../destination/destinationEvents';
import { onResults, searchControlsEvents } from '../searchControlsEvents';
import { DestinationInput } from './DestinationInput';
import { type FoundPlace, followDestination, noDestination } from './destinationText';
import { SearchField, type SearchFieldName } from './SearchField';
import { countGuests, labelStay } from './searchLabels';

/**
 * Without `openField` all three fields show as in the header. With it the field of that name shows
 * as open and the others are hidden, though they keep their width, so the open one doesn't move.
 */
type SplitSearchBoxProps = {
  searchParameters: SearchParameters;
  /**
   * Fills in a name where the search has only an id or a position. It may arrive later than the
   * search.
   */
  foundPlace?: FoundPlace;
  onPressField: (field: SearchFieldName) => void;
  /** Reported with every press. */
  currentPage?: string;
  /**
   * Names the page for analytics, both for presses and for what happens in the destination input.
   */
  origin?: SearchOrigin;
  /** In the head of the sheet: the one field that shows. */
  openField?: SearchFieldName;
  /** Turns the destination field into an input. */
  destinationInput?: {
    getSuggestions: (text: string) => void;
    autoFocus: boolean;
    isRecentIncluded: boolean;
  };
};

/** Destination, dates and guests of the search. Each field opens what changes it. */
export const SplitSearchBox = ({
  searchParameters,
  foundPlace,
  onPressField,
  currentPage = 'HotelsMap',
  origin = onResults,
  openField,
  destinationInput,
}: SplitSearchBoxProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Keeps the typed text together with the name last taken from the search. Their difference is
  // how `followDestination` knows that the traveller has typed.
  const [held, setDestination] = useState(noDestination);
  const destination = followDestination(held, searchParameters, foundPlace);
  // Setting state while rendering makes React render again at once, so the old name is never
  // painted. It can't loop: after a name is taken, the next call finds nothing new and returns the
  // same record. The comparison by identity relies on that.
  if (destination !== held) setDestination(destination);

  const { checkin, checkout } = labelStay(searchParameters);
  // An emptied or unknown destination shows the prompt instead, in the placeholder's colour.
  // `destination.text` itself stays empty, so the input gets no prompt as its value.
  const destinationLabel = destination.text || translate('hdb_destination_or_hotel');

  // The literal types kept by `as const` let `look` fit the union that `SearchField` expects;
  // otherwise it would widen to a plain string.
  const fieldProps = (field: SearchFieldName) =>
    ({
      look: openField ? (field === openField ? 'open' : 'hidden') : 'inHeader',
      // The press is logged before the handler runs, so the report is sent first, whatever the
      // handler opens or closes.
      onPress: () => {
        searchControlsEvents.fieldPressed(field, currentPage, origin);
        onPressField(field);
      },
    }) as const;
  const iconStyle = (field: SearchFieldName) => (field === openField ? styles.openIcon : styles.icon);

  return (
    <View pointerEvents="box-none" style={styles.box}>
      {destinationInput ? (
        <SearchField look="open" style={styles.destination}>
          <DestinationInput
            {...destinationInput}
            origin={origin}
            onChangeText={text => setDestination({ ...destination, text })}
            text={destination.text}
          />
        </SearchField>
      ) : (
        <SearchField
          {...fieldProps('location')}
          accessibilityLabel={translate('hdb_current_destination_hotel', destinationLabel)}
          style={styles.destination}
          testID="hdb_day_view_searchbar_place"
        >
          <LmrText
            numberOfLines={1}
            style={[styles.text, !destination.text && styles.placeholder]}
            textStyle={searchParameters.entityName ? 'base' : 'sm'}
            weight={searchParameters.entityName ? 'emphasized' : 'regular'}
          >
            {destinationLabel}
          </LmrText>
        </SearchField>
      )}
      <SearchField {...fieldProps('dates')}>
        <LmrIcon icon="calendar" small style={iconStyle('dates')} />
        <View style={styles.dates}>
          <LmrText
            accessibilityLabel={translate('hdb_current_checkin_date', checkin)}
            numberOfLines={1}
            style={styles.day}
            textStyle="caps"
          >
            {checkin}
          </LmrText>
          <LmrText
            accessibilityLabel={translate('hdb_current_checkout_date', checkout)}
            numberOfLines={1}
            style={styles.day}
            textStyle="caps"
          >
            {checkout}
          </LmrText>
        </View>
      </SearchField>
      <SearchField
        {...fieldProps('guestsrooms')}
        accessibilityLabel={translate('hdb_current_number_guests', searchParameters.adults)}
      >
        <LmrIcon icon="adult" small style={iconStyle('guestsrooms')} />
        <LmrText
          style={styles.guests}
          textStyle="xs"
          weight={openField === 'guestsrooms' ? 'emphasized' : 'regular'}
        >
          {countGuests(searchParameters)}
        </LmrText>
      </SearchField>
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  box: { flexDirection: 'row', gap: tokens.spacingSm / 2 },
  destination: { flex: 1 },
  text: { flexShrink: 1 },
  placeholder: { color: ink.colorZephGrayTint04 },
  icon: { color: { light: colors.colorZephGrayTint02, dark: colors.colorZephGrayTint06 } },
  openIcon: { color: { light: colors.colorZephGrayTint01, dark: colors.colorWhite } },
  dates: { marginStart: tokens.spacingMd },
  day: { lineHeight: 14 },
  guests: { marginStart: tokens.spacingSm, fontVariant: ['tabular-nums'] },
});

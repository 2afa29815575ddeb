/*
 * Shows the facts of a booking as labelled rows: guests, reference, total price and partner. Rows
 * whose data is missing are left out. Two buttons lead further: one copies the reference and
 * confirms it in a toast, the other hands a price breakdown to the page's sheet through openSheet.
 * The toast's message is the only state kept here.
 */
import { type ReactNode, useCallback, useState } from 'react';
import { Clipboard, StyleSheet, View } from 'react-native';
import { formatCurrency } from '@/platform/money';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { inHeader, Toast, type ToastProps } from '@/shared/ui/Toast';
import type { BookingDetails } from '@/store/model/bookingDetails';
import type { SheetContent } from '../../../components/page/ContentSheet';
import { canBeManaged } from '../manage/whatCanBeDone';
import { BookingDetailSection } from '../page/BookingDetailSection';
import { FactLabel } from '../page/FactLabel';
import { bookingPriceOf } from './bookingPrice';
import { guestsOf } from './guests';
import { PriceBreakdownContent } from './PriceBreakdownContent';

type BookingInfoSectionProps = { booking: BookingDetails; openSheet: (sheet: SheetContent) => void };

/** Who stays, what the partner calls the booking, and what it costs. */
export const BookingInfoSection = ({ booking, openSheet }: BookingInfoSectionProps) => {
  const { travelersInfo, bookingInfo, hotelInfo, partnerInfo } = booking;
  const { reference, currency } = bookingInfo;
  const { partnerName = '' } = partnerInfo;
  const { priceInfo, rateInfo } = hotelInfo;
  // Doubles as the toast's visibility: undefined means that no toast is drawn.
  const [copied, setCopied] = useState<ToastProps['message']>();
  // Keeps one identity across renders, so nothing in the toast that depends on its onClose has to
  // start again when the section redraws.
  const closeToast = useCallback(() => setCopied(undefined), []);

  const copy = (text: string) => {
    Clipboard.setString(text);
    setCopied(translate('hdb_hotel_details_copied', text, 'style0'));
  };

  // The band needs both a possible cancellation and the sending of e-mails: with cancelPossible
  // true but isSendEmail false it is left out. Number.isFinite lets a price of 0 through but stops
  // undefined and NaN; the total shown is then the one that bookingPriceOf works out, not the raw
  // price. The sheet's content is created on the press, with the booking's data of that moment.
  return (
    <BookingDetailSection
      title={translate('hdb_booking_details_label_title')}
      isBottomLine={canBeManaged(booking)}
    >
      <View style={styles.items}>
        {guestsOf(travelersInfo).map(({ title, name }, place) => (
          <InfoItem key={place} isReadAsOne title={title}>
            <InfoText>{name}</InfoText>
          </InfoItem>
        ))}
        {reference ? (
          <InfoItem
            title={translate('hdb_booking_detail_booking_reference')}
            note={
              partnerName !== '' && (
                <LmrText textStyle="sm">{translate('hdb_booking_detail_contract_info', partnerName)}</LmrText>
              )
            }
          >
            <View style={styles.reference}>
              <InfoText>{reference}</InfoText>
              <LmrTextButton
                title={translate('hotel_taxi_helper_home_link_copy_info')}
                // Some partners send a number, and Android would throw.
                onPress={() => copy(String(reference))}
              />
            </View>
          </InfoItem>
        ) : null}
        {priceInfo && Number.isFinite(priceInfo.price) && (
          <InfoItem
            title={translate('hdb_total_price').trim()}
            note={<InfoText>{formatCurrency(bookingPriceOf(priceInfo, currency).total, currency)}</InfoText>}
          >
            <LmrTextButton
              title={translate('hdb_bottom_sheet_price_breakdown')}
              onPress={() =>
                openSheet({
                  title: translate('hdb_bottom_sheet_price_breakdown'),
                  height: 7 * tokens.spacingXxl,
                  content: (
                    <PriceBreakdownContent
                      bookingInfo={bookingInfo}
                      priceInfo={priceInfo}
                      paymentType={rateInfo?.paymentType?.key}
                    />
                  ),
                })
              }
              style={styles.link}
            />
          </InfoItem>
        )}
        {partnerName !== '' && (
          <InfoItem isReadAsOne title={translate('hdb_booking_detail_booked_with')}>
            <InfoText>{partnerName}</InfoText>
          </InfoItem>
        )}
      </View>
      {copied && <Toast message={copied} onClose={closeToast} customStyle={toastStyles} />}
    </BookingDetailSection>
  );
};

type InfoItemProps = {
  title: string;
  /**
   * Stands between the label and the children. The price row puts the amount here and its button
   * below; the reference row puts the partner's line here, above the reference.
   */
  note?: ReactNode;
  /** For screen readers; not where something in it can be pressed. */
  isReadAsOne?: boolean;
  children: ReactNode;
};

/**
 * Without isReadAsOne the View isn't one accessible element, so a button inside, such as the one
 * that copies, can still be reached by itself.
 */
const InfoItem = ({ title, note, isReadAsOne, children }: InfoItemProps) => (
  <View accessible={isReadAsOne} style={styles.item}>
    <FactLabel>{title}</FactLabel>
    {note}
    {children}
  </View>
);

/**
 * The text may shrink, so a long reference wraps in its row and doesn't push the copy button out.
 */
const InfoText = ({ children }: { children: string }) => (
  <LmrText weight="emphasized" style={styles.text}>
    {children}
  </LmrText>
);

/**
 * A plain StyleSheet does here, since no entry names a colour that would change between light and
 * dark. That also lets InfoItem and InfoText use it without a hook.
 */
const styles = StyleSheet.create({
  items: { gap: tokens.spacingLg },
  item: { gap: tokens.spacingSm },
  text: { flexShrink: 1, lineHeight: tokens.lineHeightBase },
  reference: { flexDirection: 'row', alignItems: 'center', gap: tokens.spacingBase },
  link: { alignSelf: 'flex-start' },
});

/**
 * Kept outside the component so that the toast gets the same object on every render.
 */
const toastStyles = {
  container: inHeader,
  text: { fontSize: tokens.fontSizeXs, lineHeight: tokens.lineHeightXs },
} as const;

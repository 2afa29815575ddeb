/*
 * Splits a payment group's inputs in two: names outside ofTheCard go to PlainStruct in the order
 * given, and the card's own inputs follow in a fixed order.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { tokens } from '@/shared/kit/tokens';
import { widths } from '@/shared/kit/widths';
import type { GroupProperties } from './fieldProperties';
import { PlainStruct } from './PlainStruct';
import { SecurityCodePicture } from './SecurityCodePicture';

/**
 * A name listed here is taken out of PlainStruct's order, so CardFieldsGroup has to draw it or it
 * would vanish from the form.
 */
const ofTheCard = ['cardToken', 'cardExpiryDate', 'cardCVV'];

/** A payment's fields: those of the card itself come last and stand together. */
export const PaymentCardLayout = ({ order, inputs, ...group }: GroupProperties) => (
  <>
    <PlainStruct {...group} inputs={inputs} order={order.filter(name => !ofTheCard.includes(name))} />
    <CardFieldsGroup
      cardNumber={inputs.cardToken}
      expiryDate={inputs.cardExpiryDate}
      securityCode={inputs.cardCVV}
    />
  </>
);

type CardFieldsGroupProps = { cardNumber: ReactNode; expiryDate: ReactNode; securityCode: ReactNode };

/**
 * An input that the group lacks is undefined and draws nothing; the picture is drawn in either
 * case.
 */
const CardFieldsGroup = ({ cardNumber, expiryDate, securityCode }: CardFieldsGroupProps) => (
  <>
    {cardNumber}
    {expiryDate}
    <View style={styles.row}>
      <View style={styles.field}>{securityCode}</View>
      <View style={styles.picture}>
        <SecurityCodePicture />
      </View>
    </View>
  </>
);

/**
 * The field takes the width that the picture leaves.
 */
const styles = StyleSheet.create({
  row: { maxWidth: widths.form, flexDirection: 'row', alignItems: 'flex-end', gap: tokens.spacingBase },
  field: { flex: 1 },
  /** Beside the field's box, above the room for its message. */
  picture: { marginBottom: 40 },
});

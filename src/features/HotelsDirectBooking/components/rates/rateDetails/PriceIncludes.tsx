/*
 * Lists what a rate's price includes as bullets under a translated title. `FirstItems` keeps the
 * unfolded state and calls the child function for each visible item.
 */
import { StyleSheet } from 'react-native';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { Rate } from '@/store/model/prices';
import { BulletLine } from './BulletLine';
import { DetailSection } from './DetailSection';
import { FirstItems } from './FirstItems';

/**
 * Twelve items are shown without a button; a thirteenth is hidden until the list is unfolded.
 */
const LIMIT = 12;

export const PriceIncludes = ({ priceIncludes }: { priceIncludes: NonNullable<Rate['priceIncludes']> }) => (
  <DetailSection title={translate('hbd_room_rate_price_include_label')}>
    <FirstItems items={priceIncludes} limit={LIMIT} source="roomRatePriceInclude" style={styles.list}>
      {({ name }, index) => <BulletLine key={index} text={name} />}
    </FirstItems>
  </DetailSection>
);

const styles = StyleSheet.create({ list: { gap: tokens.spacingSm } });

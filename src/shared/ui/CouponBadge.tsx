/*
 * Shows a saving as a badge and, if partner and expiry are both known, makes it open an
 * explanation. One state drives the modal: undefined before the first press, then true or false as
 * the same toggle opens and closes it.
 */
import { useState } from 'react';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { BADGE_TYPES, LmrBadge } from '@/shared/kit/LmrBadge';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { colors, tokens } from '@/shared/kit/tokens';
import { reachAround } from '@/shared/kit/touchSize';
import { translate } from '@/shared/translations/translate';
import { CouponTooltipModal } from './CouponTooltipModal';

type CouponBadgeProps = {
  /** In per cent. */
  couponDiscount: number;
  expirationDateTime?: string | null;
  partnerName?: string | null;
  /**
   * Sent along with the tap event only; neither of the two analytics values affects what is drawn.
   */
  analyticsPrefix?: string;
  analyticsScreen?: string;
};

/** What a discount saves. A press explains it, where it is known who grants it and until when. */
export const CouponBadge = ({
  couponDiscount,
  expirationDateTime,
  partnerName,
  analyticsPrefix,
  analyticsScreen,
}: CouponBadgeProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  /** Undefined until the first press: a long list of hotels needn't hold a modal for each. */
  const [modalVisible, setModalVisible] = useState<boolean>();

  const toggleModalVisible = () => {
    setModalVisible(!modalVisible);
    // `modalVisible` still holds the value from before the press, so opening is logged and closing
    // isn't.
    if (!modalVisible) logBackgroundEvent('Coupon_CouponBadge_Tapped', { analyticsPrefix, analyticsScreen });
  };

  const badge = (
    <LmrBadge
      type={BADGE_TYPES.destructive}
      message={translate('hdb_hotelCard_label_savePercentage', couponDiscount)}
      style={styles.badge}
    />
  );
  // Has to come after the hooks, which must run in the same order at every render.
  if (!partnerName || !expirationDateTime) return badge;

  // Once opened, the modal stays mounted with false, so that it can be told to close rather than
  // vanish at once.
  return (
    <>
      <LmrTouchable onPress={toggleModalVisible} hitSlop={reachAround(HEIGHT)}>
        {badge}
      </LmrTouchable>
      {modalVisible !== undefined && (
        <CouponTooltipModal
          modalVisible={modalVisible}
          toggleModalState={toggleModalVisible}
          couponDiscount={couponDiscount}
          partnerName={partnerName}
          expirationDateTime={expirationDateTime}
        />
      )}
    </>
  );
};

/**
 * Also sets the reach of a touch: a height of 20 would add 12 on each side, 44 in all.
 */
const HEIGHT = 1.25 * tokens.spacingBase;

const sheet = LmrDynamicStyleSheet.create({
  badge: {
    height: HEIGHT,
    justifyContent: 'center',
    backgroundColor: { light: colors.colorZephBlueShade03, dark: colors.colorZephGrayTint01 },
  },
});

/*
 * Shows the arrival and departure times side by side, a short preview of the hotel's policies and,
 * if some were left out, a link to all of them. Everything comes in through props. The link passes
 * the whole hotelPolicies object on, so its page also gets what was filtered out here.
 */
import { View } from 'react-native';
import type { HotelPoliciesNavigation } from '@/app/payloads';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import type { HotelPolicies, LabelledTime } from '@/store/model/hotel';
import { HotelPolicyList } from '../../../components/hotelContent/HotelPolicyList';
import { isImportantNotice } from '../../../components/hotelContent/policyRules';
import { SeeAllButton } from '../../../components/hotelContent/SeeAllButton';

type GoodToKnowSectionProps = {
  checkinTime?: LabelledTime;
  checkoutTime?: LabelledTime;
  hotelPolicies?: HotelPolicies;
  goToHotelPolicies: (page: HotelPoliciesNavigation) => void;
};

/**
 * Upper limit for the preview, counted after the important notices are taken out, so a notice
 * never uses up one of the places.
 */
const MOST_POLICIES = 2;

const StayTime = ({ title, time }: LabelledTime) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.time}>
      <LmrText textStyle="sm" style={styles.label}>
        {title}
      </LmrText>
      <LmrText textStyle="lg" weight="emphasized" style={styles.hour}>
        {time}
      </LmrText>
    </View>
  );
};

/** When guests may come and must leave, and the first of the house's rules. */
export const GoodToKnowSection = ({
  checkinTime,
  checkoutTime,
  hotelPolicies,
  goToHotelPolicies,
}: GoodToKnowSectionProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Missing policies become an empty list, so the preview gets no entries and the link stays away,
  // as 0 is not less than 0.
  const { content = [] } = hotelPolicies ?? {};
  // The link alone leads to the notices, and to whatever else isn't listed here.
  const listed = content.filter(policy => !isImportantNotice(policy)).slice(0, MOST_POLICIES);
  // The times appear as a pair or not at all. The link compares with the unfiltered list: one
  // notice and two rules give 2 of 3 and a link, two rules alone give 2 of 2 and none.
  return (
    <>
      {checkinTime && checkoutTime && (
        <View style={styles.times}>
          <StayTime {...checkinTime} />
          <StayTime {...checkoutTime} />
        </View>
      )}
      <HotelPolicyList preview policies={listed} />
      {hotelPolicies && listed.length < content.length && (
        <SeeAllButton source="GoodToKnow" onPress={() => goToHotelPolicies({ hotelPolicies })} />
      )}
    </>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  times: { flexDirection: 'row', gap: tokens.spacingBase, marginBottom: tokens.spacingLg },
  time: { flex: 1, gap: tokens.spacingMd },
  label: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightSm },
  hour: { lineHeight: tokens.lineHeightLg },
});

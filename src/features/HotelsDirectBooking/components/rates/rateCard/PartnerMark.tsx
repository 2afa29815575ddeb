import { StyleSheet } from 'react-native';
import { LmrImage } from '@/shared/kit/LmrImage';
import { tokens } from '@/shared/kit/tokens';
import { PartnerLogoWrapper } from '@/shared/ui/PartnerLogoWrapper';
import type { Rate } from '@/store/model/prices';
import { DirectLabel, type DirectLabelProps } from './DirectLabel';

export type PartnerMarkProps = Pick<DirectLabelProps, 'openBottomSheet'> & { rate: Rate };

/** Who sells the rate. */
export const PartnerMark = ({ rate, openBottomSheet }: PartnerMarkProps) => {
  const { showDirect, directLabel, partner } = rate;
  if (showDirect) return <DirectLabel label={directLabel} openBottomSheet={openBottomSheet} />;
  return (
    partner?.logo && (
      <PartnerLogoWrapper>
        <LmrImage
          key={partner.logo}
          source={{ uri: partner.logo }}
          alt={partner.name}
          resizeMode="contain"
          style={styles.logo}
        />
      </PartnerLogoWrapper>
    )
  );
};

const styles = StyleSheet.create({ logo: { width: 2 * tokens.spacingXxl, height: tokens.spacingLg } });

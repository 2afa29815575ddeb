/*
 * Chooses between the direct label and the partner's logo: showDirect wins even where the rate
 * names a partner as well. A rate with neither shows nothing.
 */
import { tokens } from '@/shared/kit/tokens';
import type { Rate } from '@/store/model/prices';
import { PartnerLogo } from '../PartnerLogo';
import { DirectLabel, type DirectLabelProps } from './DirectLabel';

/**
 * The sheet opener goes to the direct label; the logo doesn't get it.
 */
export type PartnerMarkProps = Pick<DirectLabelProps, 'openBottomSheet'> & { rate: Rate };

/** Who sells the rate. */
export const PartnerMark = ({ rate, openBottomSheet }: PartnerMarkProps) => {
  const { showDirect, directLabel, partner } = rate;
  if (showDirect) return <DirectLabel label={directLabel} openBottomSheet={openBottomSheet} />;
  return (
    partner && (
      <PartnerLogo
        name={partner.name}
        logo={partner.logo}
        width={2 * tokens.spacingXxl}
        height={tokens.spacingLg}
      />
    )
  );
};

import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import { ensureHttps } from '@/shared/ui/ensureHttps';
import { PartnerLogoWrapper } from '@/shared/ui/PartnerLogoWrapper';

export type PartnerLogoProps = {
  name?: string;
  /** Address of the picture; without it the name is written. */
  logo?: string;
  width: number;
  height: number;
};

/** Who makes an offer. */
export const PartnerLogo = ({ name = '', logo, width, height }: PartnerLogoProps) =>
  logo ? (
    <PartnerLogoWrapper>
      <LmrImage
        key={logo}
        alt={name}
        source={{ uri: ensureHttps(logo) }}
        resizeMode="contain"
        style={{ width, height }}
      />
    </PartnerLogoWrapper>
  ) : (
    <LmrText textStyle="sm" weight="emphasized" numberOfLines={1} style={{ lineHeight: tokens.lineHeightSm }}>
      {name}
    </LmrText>
  );

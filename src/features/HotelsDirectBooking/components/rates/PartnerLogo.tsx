import { useState } from 'react';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import { ensureHttps } from '@/shared/ui/ensureHttps';
import { PartnerLogoWrapper } from '@/shared/ui/PartnerLogoWrapper';

type PartnerLogoProps = {
  name?: string;
  /** Address of the picture; without it the name is written. */
  logo?: string;
  /** The most that it may take. */
  width: number;
  height: number;
};

/** Who makes an offer. */
export const PartnerLogo = ({ name = '', logo, width, height }: PartnerLogoProps) => {
  // The frame shrinks to the logo, or a narrow one wouldn't line up with what stands above and below it.
  const [shownWidth, setShownWidth] = useState<number>();
  return logo ? (
    <PartnerLogoWrapper>
      <LmrImage
        key={logo}
        alt={name}
        source={{ uri: ensureHttps(logo) }}
        onLoad={({ nativeEvent: { source } }) =>
          setShownWidth(Math.min(width, (height * source.width) / source.height))
        }
        resizeMode="contain"
        // Until then it would stand in the middle of the frame, and jump to its side.
        style={{ width: shownWidth ?? width, height, opacity: shownWidth === undefined ? 0 : 1 }}
      />
    </PartnerLogoWrapper>
  ) : (
    <LmrText textStyle="sm" weight="emphasized" numberOfLines={1} style={{ lineHeight: tokens.lineHeightSm }}>
      {name}
    </LmrText>
  );
};

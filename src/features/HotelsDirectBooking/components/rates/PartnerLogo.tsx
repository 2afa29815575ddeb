import { useState } from 'react';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import { ensureHttps } from '@/shared/ui/ensureHttps';
import { PartnerLogoWrapper } from '@/shared/ui/PartnerLogoWrapper';

type PartnerLogoProps = {
  name?: string;
  /** Address of the picture; without it, or when it doesn't load, the name is written. */
  logo?: string;
  /** The most that it may take. */
  width: number;
  height: number;
};

/** Width by height of the logos that were shown already, by address: these stand in their place at once. */
const knownShapes = new Map<string, number>();

/** Who makes an offer. */
export const PartnerLogo = ({ name = '', logo, width, height }: PartnerLogoProps) => {
  // The frame shrinks to the logo, or a narrow one wouldn't line up with what stands above and below it.
  const [shape, setShape] = useState(() => knownShapes.get(logo ?? ''));
  const [brokenLogo, setBrokenLogo] = useState<string>();
  return logo && logo !== brokenLogo ? (
    <PartnerLogoWrapper isBlank={shape === undefined}>
      <LmrImage
        key={logo}
        alt={name}
        source={{ uri: ensureHttps(logo) }}
        onLoad={({ nativeEvent: { source } }) => {
          const loadedShape = source.width / source.height;
          knownShapes.set(logo, loadedShape);
          setShape(loadedShape);
        }}
        onError={() => setBrokenLogo(logo)}
        resizeMode="contain"
        // On Android it would fade in after its paper.
        fadeDuration={0}
        // Before its shape is known it would stand in the middle of the frame, and then jump to the side.
        style={
          shape === undefined
            ? { width, height, opacity: 0 }
            : { width: Math.min(width, height * shape), height }
        }
      />
    </PartnerLogoWrapper>
  ) : (
    <LmrText textStyle="sm" weight="emphasized" numberOfLines={1} style={{ lineHeight: tokens.lineHeightSm }}>
      {name}
    </LmrText>
  );
};

/*
 * Lays out both kinds of top bar in the forms that strain their layout: long titles, no title,
 * buttons on the right, and colours other than the usual ones. The bars are stacked, so each takes
 * the full width as it would on a screen.
 */
import { View } from 'react-native';
import { LmrIconButton } from '@/shared/kit/LmrIconButton';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { colors } from '@/shared/kit/tokens';
import { HeaderBar } from '@/shared/ui/HeaderBar';
import { NavigationBar } from '@/shared/ui/NavigationBar';
import { type GallerySection, Specimen } from '../Section';

/**
 * Buttons need a handler, but there is nowhere to go from the gallery, so a press leaves it as it
 * is.
 */
const stay = () => {};

export const bars: GallerySection = {
  title: 'Bars',
  // The long titles have to share their line with a lock or a button, which shows how they give
  // way. The header without a title brings its own theme and circles behind its icons. The last
  // navigation bar is transparent with a white tint, so it needs the grey ground around it to be
  // seen.
  Content: () => (
    <>
      <Specimen name="HeaderBar" stacked>
        <HeaderBar leftButton={{ icon: 'back', onPress: stay }} titleText="Casa do Miradouro" bottomLine />
        <HeaderBar
          leftButton={{ icon: 'close', onPress: stay }}
          titleText="Payment details for your stay in Lisbon and Porto"
          showLock
          bottomLine
        />
        <HeaderBar
          leftButton={{ icon: 'back', onPress: stay }}
          titleText="Hotel Maré Alta by the sea"
          rightButtons={[
            {
              key: 'save',
              element: <LmrIconButton icon="heart--outline" accessibilityLabel="Save" onPress={stay} />,
            },
            {
              key: 'share',
              element: <LmrIconButton icon="share" accessibilityLabel="Share" onPress={stay} />,
            },
          ]}
        />
        <HeaderBar
          leftButton={{ icon: 'back', onPress: stay }}
          titleText={null}
          iconCirclesColor="rgba(8,15,17,0.4)"
          theme={{ backgroundColor: colors.colorSage, fontColor: colors.colorWhite }}
        />
      </Specimen>
      <Specimen name="NavigationBar" stacked>
        <NavigationBar icon="close" onPress={stay} />
        <NavigationBar icon="back" onPress={stay} titleText="More choices" fullScreen />
        <NavigationBar
          icon="back"
          onPress={stay}
          titleText="A title that hardly leaves room"
          trailingButton={<LmrTextButton icon="trash" title="Clear" onPress={stay} />}
        />
        <View style={{ backgroundColor: colors.colorZephGray }}>
          <NavigationBar
            icon="close"
            onPress={stay}
            backgroundColor="transparent"
            tintColor={colors.colorWhite}
            shadow={false}
          />
        </View>
      </Specimen>
    </>
  ),
};

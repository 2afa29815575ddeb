/*
 * Lays out social posts as square tiles in a list that scrolls sideways. The section works out one
 * side length from the number of posts and the window, then hands it to every tile, so all of them
 * are equally large. A tile wraps its picture in a link to the post and lays a band with the logo
 * and the author over the lower edge.
 */
import { FlatList, useWindowDimensions, View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { ExternalLink } from '@/shared/kit/ExternalLink';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { sidewaysRow } from '@/shared/kit/sidewaysRow';
import { colors, photoBand, tokens } from '@/shared/kit/tokens';
import { contentContainerPadding } from '@/shared/ui/commonStyles';
import { ensureHttps } from '@/shared/ui/ensureHttps';
import { LazyImage } from '@/shared/ui/LazyImage';
import type { SocialPost } from '@/store/model/hotel';
import { edgeToEdge } from '../../../components/page/edgeToEdge';

/** At least one post: without any, the section isn't there. */
type SocialScrapbookProps = { posts: SocialPost[] };

/**
 * Looked up by the post's `icon`. A network that isn't listed gives undefined, and its tile shows
 * the author without a logo. The values are numbers because React Native turns a required image
 * into one.
 */
const logos = new Map<string, number>([
  ['twitter', require('@/features/HotelsDirectBooking/assets/img/TwitterLogo.png')],
  ['instagram', require('@/features/HotelsDirectBooking/assets/img/InstagramLogo.png')],
]);

/**
 * The side of a tile in a row when the shorter side of the window equals `USUAL_WIDTH`. At 350 the
 * formula gives (190 + 190) / 2 = 190; at 700 it gives (190 + 380) / 2 = 285, so twice the screen
 * makes the tile only one and a half times as large.
 */
const SIDE = 190;
const USUAL_WIDTH = 350;

/** In a row the tiles grow half as fast as the screen; one alone takes half of the page. */
const sideOfTile = (posts: number, { width, height }: { width: number; height: number }) =>
  posts > 1
    ? (SIDE + (SIDE * Math.min(width, height)) / USUAL_WIDTH) / 2
    : (width - 2 * contentContainerPadding - tokens.spacingBase) / 2;

const PostTile = ({ post, side }: { post: SocialPost; side: number }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { icon, author, imageUrl, text = '', postUrl } = post;
  // Matches the exact spelling in lower case; 'Twitter' would find nothing.
  const logo = logos.get(icon);
  return (
    <ExternalLink url={postUrl}>
      <LmrTouchable style={[styles.tile, { width: side, height: side }]}>
        <LazyImage
          image={ensureHttps(imageUrl)}
          height={side}
          alt={text}
          style={{ width: side, height: side }}
        />
        <View style={styles.source}>
          {logo && <LmrImage source={logo} alt={icon} style={styles.logo} />}
          <LmrText textStyle="xs" weight="emphasized" style={styles.author}>
            {author}
          </LmrText>
        </View>
      </LmrTouchable>
    </ExternalLink>
  );
};

/** What guests posted about the hotel; each tile leads to its post. */
export const SocialScrapbook = ({ posts }: SocialScrapbookProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // The hook renders the section again when the window changes, for example on rotation. Tiles in
  // a row keep their size then, as they go by the shorter side, while a single tile follows the
  // width.
  const side = sideOfTile(posts.length, useWindowDimensions());
  return (
    <FlatList
      data={posts}
      {...sidewaysRow}
      keyExtractor={(_, place) => `${place}`}
      renderItem={({ item }) => <PostTile post={item} side={side} />}
      style={edgeToEdge.row}
      contentContainerStyle={[edgeToEdge.content, styles.tiles]}
    />
  );
};

/**
 * `overflow` clips the square picture to the tile's rounded corners. `source` is taken out of the
 * layout and pinned to the bottom, so it covers part of the picture instead of making the tile
 * taller.
 */
const sheet = LmrDynamicStyleSheet.create({
  tiles: { gap: tokens.spacingBase },
  tile: {
    borderRadius: tokens.borderRadiusSm,
    overflow: 'hidden',
    backgroundColor: colors.softGroundColor,
  },
  source: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: tokens.spacingMd,
    paddingVertical: tokens.spacingMd,
    paddingHorizontal: tokens.spacingBase,
    backgroundColor: photoBand,
  },
  logo: { width: tokens.lineHeightSm, height: tokens.lineHeightSm },
  author: { flex: 1, color: colors.colorWhite, lineHeight: tokens.lineHeightXs },
});

/*
 * Shows the three photo galleries with fixed sample pictures served from the page's own origin.
 * One helper builds the addresses: rooms feeds SimpleGallery as plain addresses, while images adds
 * categories and guest details for OverallGallery and MediaGallery.
 */
import { StyleSheet, View } from 'react-native';
import {
  MediaGallery,
  OverallGallery,
  SimpleGallery,
} from '@/features/HotelsDirectBooking/components/galleries';
import { GradientView } from '@/shared/kit/GradientView';
import { colors } from '@/shared/kit/tokens';
import type { GalleryImage } from '@/store/model/hotel';
import { type GallerySection, Specimen } from '../Section';

/**
 * Declares a type and creates nothing at run time; photo reads the real global while the module
 * loads, so it must already exist then.
 */
declare const location: { origin: string };

/**
 * photo('sea') ends in /backend/pictures/sea-27544008001_WxH.webp, with WxH left in the address
 * literally.
 */
const photo = (name: string) => `${location.origin}/backend/pictures/${name}-27544008001_WxH.webp`;
const rooms = ['room', 'terrace', 'rooftops', 'garden', 'sea', 'courtyard', 'room2'].map(photo);

/**
 * The three traveller photos differ on purpose: one has a ready travel text, one just a guest
 * type, and one a guest type that is made up.
 */
const images: GalleryImage[] = [
  { dynamic: photo('rooftops'), category: 'House' },
  { dynamic: photo('sea'), category: 'Video' },
  { dynamic: photo('terrace'), category: 'Traveller', guest_type: 'group', travel_type_info: 'With friends' },
  { dynamic: photo('garden'), category: 'Traveller', guest_type: 'couple' },
  { dynamic: photo('courtyard'), category: 'Traveller', guest_type: 'unheard-of' },
  { dynamic: photo('room'), category: 'Rooms' },
];

/**
 * Pool matches no sample image, which shows a category without photos; House and Video have images
 * but no entry here.
 */
const categories = [
  { name: 'All', displayName: 'All' },
  { name: 'Traveller', displayName: 'By travellers' },
  { name: 'Rooms', displayName: 'Rooms' },
  { name: 'Pool', displayName: 'Pool' },
];

export const photoGalleries: GallerySection = {
  title: 'Galleries',
  Content: () => (
    <>
      <Specimen name="SimpleGallery with partners’ names" stacked>
        <SimpleGallery urls={rooms} height={156} resizeMode="cover" photoPartners={['', 'Booking.com']} />
      </Specimen>
      <Specimen name="SimpleGallery without photos" stacked>
        <SimpleGallery height={156} />
      </Specimen>
      <Specimen name="OverallGallery with shading" wide>
        <OverallGallery images={images} height={344} resizeMode="cover" onPress={() => {}}>
          <GradientView colors={['rgba(0,0,0,0.86)', 'rgba(0,0,0,0)']} style={{ height: 160 }} />
        </OverallGallery>
      </Specimen>
      <Specimen name="MediaGallery" stacked>
        <View style={styles.dark}>
          <MediaGallery items={images} categories={categories} />
        </View>
      </Specimen>
    </>
  ),
};

const styles = StyleSheet.create({ dark: { backgroundColor: colors.colorBlack } });

import { Linking, Platform } from 'react-native';
import { translate } from '@/shared/translations/translate';
import type { TaxiCard } from './taxiCard';

/** A map application, with a link in which it leads to the hotel. */
export interface MapApplication {
  url: string;
  name: string;
}

/** Ready to stand in a link. */
interface Destination {
  name: string;
  address: string;
  latitude?: number;
  longitude?: number;
}

interface Candidate {
  nameKey: string;
  nameInEnglish: string;
  /** Can be opened exactly when the application is installed; without it the link itself tells. */
  checkLink?: string;
  needsPosition?: true;
  linkTo: (destination: Destination) => string;
}

/** How Baidu’s application learns who sends it. */
const SENDER = 'com.quorvel.hotels';

const onIos: readonly Candidate[] = [
  {
    nameKey: 'hotel_taxi_helper_google_map',
    nameInEnglish: 'Google Maps',
    checkLink: 'comgooglemaps://',
    linkTo: ({ name, address, latitude, longitude }) =>
      `comgooglemaps://?daddr=${name}+${address}${latitude === undefined ? '' : `&center=${latitude}%2C${longitude}`}`,
  },
  {
    nameKey: 'hotel_taxi_helper_apple_map',
    nameInEnglish: 'Apple Maps',
    checkLink: 'maps:',
    linkTo: ({ name, address }) => `http://maps.apple.com/?daddr=${name}+${address}`,
  },
  {
    nameKey: 'hotel_taxi_helper_waze_map',
    nameInEnglish: 'Waze Maps',
    checkLink: 'waze://',
    needsPosition: true,
    linkTo: ({ latitude, longitude }) => `https://waze.com/ul?ll=${latitude}%2C${longitude}`,
  },
  {
    nameKey: 'hotel_taxi_helper_baidu_map',
    nameInEnglish: 'Baidu Maps',
    checkLink: 'baidumap://map/marker',
    needsPosition: true,
    linkTo: ({ name, address, latitude, longitude }) =>
      `baidumap://map/marker?location=${latitude}%2C${longitude}&title=${name}&content=${address}` +
      `&coord_type=wgs84&mode=driving&src=${SENDER}`,
  },
];

const elsewhere: readonly Candidate[] = [
  {
    nameKey: 'hotel_taxi_helper_google_map',
    nameInEnglish: 'Google Maps',
    needsPosition: true,
    linkTo: ({ latitude, longitude }) => `geo:${latitude},${longitude}?q=${latitude},${longitude}`,
  },
];

/** Map applications know a hotel best by its international name, and a street as it is written there. */
const destinationOf = ({ name, address, position }: TaxiCard): Destination => ({
  name: encodeURIComponent(name.forTraveller || name.forDriver),
  address: encodeURIComponent(address.forDriver || address.forTraveller),
  ...position,
});

type LinkedApplication = MapApplication & { checkLink: string };

/** Every application that could lead to the hotel, installed or not. */
export const linkedApplications = (card: TaxiCard): LinkedApplication[] => {
  const destination = destinationOf(card);
  return (Platform.OS === 'ios' ? onIos : elsewhere)
    .filter(({ needsPosition }) => !needsPosition || card.position)
    .map(({ nameKey, nameInEnglish, checkLink, linkTo }) => {
      const url = linkTo(destination);
      return { url, name: translate(nameKey) || nameInEnglish, checkLink: checkLink ?? url };
    });
};

export const installedOf = async (applications: readonly LinkedApplication[]): Promise<MapApplication[]> => {
  const isInstalled = await Promise.all(
    applications.map(({ checkLink }) => Linking.canOpenURL(checkLink).catch(() => false)),
  );
  return applications.filter((_, place) => isInstalled[place]).map(({ url, name }) => ({ url, name }));
};

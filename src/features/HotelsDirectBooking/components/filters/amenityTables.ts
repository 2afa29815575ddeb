/*
 * Static tables that tell which groups an amenity belongs to, which amenities come first and which
 * icon each one gets. They are written by group and by icon, as that is shorter to read and edit,
 * and are turned round once, when the module loads, into lookups by amenity id. An id that stands
 * in no table simply isn't found.
 */
import type { IconName } from '@/shared/kit/LmrIcon';

/** The back end's ids, written as one text: a list of them would be two hundred lines long. */
const ids = (text: string) => text.trim().split(/\s+/);

/**
 * The order of the keys is the order of the groups in the picker, so moving a block moves its
 * section. An id may stand in more than one group, as Spa does under Popular_and_essential and
 * Leisure_and_entertainment. The ids have to match those of the offered amenities letter for
 * letter, case included; a misspelt one raises no error and just never matches. The popular group
 * is sorted by prioritizedAmenityKeys further down, so a new popular amenity belongs in that list
 * too, or it comes after those that have a priority.
 */
const idsByGroup = {
  Popular_and_essential: ids(`
    WifiService Parking AirConditioning AirportShuttleService Pool FitnessCenter Spa FrontDesk24hService
    Restaurant NonSmokingService Bathtub Kitchen PetsAllowedService Television BabySittingService Lift
    Bar RoomWithASeaView DisabledFacility
  `),
  Exclusive_facilities: ids(`
    PetsAllowedService RoomWithASeaView PrivateBeach RoomWithAView RoomWithAMountainView
    RoomWithALakeView HotSpring OutdoorHotSpringBath PrivateHotSpringBath RunningNaturalHotSpringBath
  `),
  Business_facilities: ids(`
    BusinessCenter ConferenceFacility CongressFacility MeetingRoom SecretaryService ExecutiveFloor
    ExecutiveLounge
  `),
  Food_and_drink: ids(`
    Restaurant Kitchen Bar Microwave Cafe BanquetingService BreakfastRoom BreakfastToGo
    ChineseRestaurant CoffeeMaker BottledWaterService DiningRoom Teahouse WesternRestaurant Barbeque
    LobbyBar
  `),
  For_the_family: ids(`
    BabySittingService ChildrenPool AnimationService Playground ChildrenFacility ConnectingRoomsService
    ExtraBed Nursery
  `),
  Healthcare_and_accessibility: ids(`
    Lift DisabledFacility DoctorOnCallService FirstAidRoom MedicalService Pharmacy WheelChairAccess
  `),
  Hotel_and_outdoor_facilities: ids(`
    Supermarket TicketOffice TouristInformationOffice Chapel Florist Garden Lounge Marina
    NonsmokingFloor Shop SmokingArea SmokingService WeddingFacility
  `),
  InTheRooms: ids(`
    Balcony BathrobeService Cot Desk Heating HairDryer IroningService Kitchenette Fireplace MiniBar
    Shower TrouserPress
  `),
  Leisure_and_entertainment: ids(`
    Spa BicycleRentalService BowlingAlley BeautySalon Billiards Bingo Casino ChessRoom DeckLounger
    GameRoom Jacuzzi Karaoke Library MassageService Nightclub PoolBar Sauna Solarium SteamRoom
    SunUmbrella SunbathingArea TurkishBath UVSunbeds DailyNewspaperService ReadingArea
  `),
  Media_and_technology: ids(`
    Television Photocopier RadioService Telephone ThematicTVService CDPlayer DVDVideoLibraryService Fax
    EntertainmentRooms SatelliteTV VideogameService DVDVideoPlayer
  `),
  Services: ids(`
    FrontDesk24hService Laundry BicycleStorage AlarmClock BellStaffService ButlerService
    ConciergeService CurrencyExchangeService DoormanService Hairdressers LuggageStorage RoomService
    ShoePolishingService SkiStorage TourService TranslationService VoiceMailService WakeUpCallService
    SafeDepositBox EarlyCheckinService LateCheckoutService ExpressCheckinService ExpressCheckoutService
    ATM CashMachine MultilingualStaffService ReceptionArea SecurityService
  `),
  Sport_and_fitness: ids(`
    Pool FitnessCenter BasketballCourt DivingService GolfCourse Gymnasium HorseRidingService
    IndoorSwimmingPool OutdoorSwimmingPool Minigolf PadelTennis SailingService Snorkeling SquashCourt
    TableTennis TennisCourt WaterSportsService
  `),
  Transport_and_parking: ids(`
    Parking AirportShuttleService OutdoorParking CarRental IndoorParking LimousineService ShuttleService
    SkiShuttleService StationShuttleService ValetParkingService
  `),
  WiFi_and_internet: ids(`
    WifiService BroadbandService FreeWiFiInDesignatedAreas InternetAccessService Modem
    WiFiInDesignatedAreas
  `),
};

/**
 * Derived from the keys of the table, so a new group extends the type by itself.
 */
export type AmenitiesGroup = keyof typeof idsByGroup;

/** In the order in which the picker shows them. */
export const AmenitiesGroups = Object.keys(idsByGroup) as readonly AmenitiesGroup[];

/**
 * Collects the groups for each id while the table is turned round; it is needed only to build the
 * mapping below.
 */
const listsById = new Map<string, AmenitiesGroup[]>();
// Going through the groups in picker order leaves the list of each amenity in that order too.
for (const group of AmenitiesGroups) {
  // The first time an id turns up it starts from an empty list, later times add to what is there.
  // Pool gets Popular_and_essential first and Sport_and_fitness added to it, while Sauna ends with
  // Leisure_and_entertainment alone. Setting the bare group instead would lose the earlier one.
  for (const id of idsByGroup[group]) listsById.set(id, [...(listsById.get(id) ?? []), group]);
}

/** Amenity → its groups. Most of the popular ones stand in a second group too. */
export const AmenitiesGroupsMapping: Readonly<Record<string, readonly AmenitiesGroup[]>> =
  Object.fromEntries(listsById);

/** What travellers ask for most, the most wanted first. */
export const prioritizedAmenityKeys: readonly string[] = ids(`
  WifiService Parking AirConditioning AirportShuttleService Pool FitnessCenter Spa FrontDesk24hService
  Restaurant NonSmokingService Bathtub Laundry Kitchen PetsAllowedService Television BabySittingService
  Lift Bar RoomWithASeaView DisabledFacility
`);

/**
 * Each row pairs one icon with all the amenities that share it, so Spa and SteamRoom need a single
 * row. An id should stand in one row only: when the rows are turned into a lookup, a later entry
 * for the same id replaces the earlier one without notice. The type checks the icon names against
 * the kit but not the amenity ids. An amenity can have a group and no row here, as Garden does;
 * looking it up then gives undefined, whereas Pool gives an empty name.
 */
const idsByIcon: [icon: IconName | '', ids: string[]][] = [
  ['wifi', ids('WifiService')],
  ['parking', ids('Parking')],
  ['aircon', ids('AirConditioning')],
  ['bus', ids('AirportShuttleService')],
  ['', ids('Pool')],
  ['health-fitness', ids('FitnessCenter')],
  ['hotels--jacuzzi', ids('Spa SteamRoom')],
  ['services', ids('FrontDesk24hService RoomService')],
  ['meal', ids('Restaurant ChineseRestaurant')],
  ['hotels--smoking', ids('NonSmokingService SmokingService')],
  ['onsen', ids('Bathtub Sauna Shower')],
  ['cloakroom', ids('Laundry IroningService')],
  ['food', ids('Kitchen Kitchenette Microwave')],
  ['hotels--pets-allowed', ids('PetsAllowedService')],
  ['media', ids('Television VideogameService DVDVideoPlayer')],
  ['baby-carriage', ids('BabySittingService')],
  ['swap--vertical', ids('Lift')],
  ['bar', ids('Bar MiniBar')],
  ['view', ids('RoomWithASeaView RoomWithAView RoomWithAMountainView RoomWithALakeView')],
  ['hotels--disabled-facilities', ids('DisabledFacility WheelChairAccess')],
  ['duration', ids('TableTennis')],
  ['weather', ids('Solarium Balcony')],
  ['cars', ids('CarRental')],
  ['alert--active', ids('AlarmClock')],
  ['luggageall', ids('ConciergeService LuggageStorage')],
  ['news', ids('DailyNewspaperService')],
  ['ticket', ids('TicketOffice')],
  ['information', ids('TouristInformationOffice')],
  ['call-back', ids('WakeUpCallService')],
  ['adult', ids('BathrobeService')],
  ['paperclip', ids('Desk')],
  ['estimated', ids('Heating')],
  ['lock', ids('SafeDepositBox')],
  ['phone-call', ids('Telephone')],
  ['globe', ids('BroadbandService InternetAccessService')],
  ['business', ids('MeetingRoom')],
  ['cafe', ids('Cafe')],
  ['flask', ids('BottledWaterService')],
  ['time', ids('EarlyCheckinService LateCheckoutService')],
  ['fast-track', ids('ExpressCheckinService ExpressCheckoutService')],
  ['hotels', ids('ExtraBed')],
];

/** Amenity → kit icon. An empty name, like a missing one, leaves the icon to whoever draws the amenity. */
export const AmenitiesIconsMapping: Readonly<Record<string, IconName | ''>> = Object.fromEntries(
  idsByIcon.flatMap(([icon, ids]) => ids.map(id => [id, icon])),
);

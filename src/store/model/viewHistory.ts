/** Reply to a request for the viewed hotels. */
export interface ViewHistoryReply {
  isOpen?: boolean;
  status?: { code: number };
  results?: ViewHistory;
}

export interface ViewHistory {
  filter: { cities: ViewHistoryGroup[]; viewDates: ViewHistoryGroup[] };
  hotels: ViewedHotel[];
}

/** A city or a day, with the text that heads it. */
export interface ViewHistoryGroup {
  id: string;
  text: string;
}

export interface ViewedHotel {
  hotelId: string;
  /** Ids of the city and of the day. */
  city: string;
  viewDate: string;
  /** The server's own value for this view: a deletion names it. */
  originalViewDate: string;
}

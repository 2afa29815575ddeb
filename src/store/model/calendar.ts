/** What a night costs around the searched place, day by day; empty until loaded. */
export interface PriceBucket {
  expensive?: DayPrice[];
  cheap?: DayPrice[];
  moderate?: DayPrice[];
}

export interface DayPrice {
  /** The day as milliseconds since the epoch. */
  dayOfMonth: number;
  medianPrice: number;
}

export interface HolidayDates {
  /** The keys are the holidays, as date texts. */
  dayrange: Record<string, unknown>;
  /** Month → its holidays. */
  monthrange: Record<string, { date: string; name: string }[]>;
}

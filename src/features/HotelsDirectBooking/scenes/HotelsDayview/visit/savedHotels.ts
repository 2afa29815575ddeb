import { type SavedHotel, savedHotelsBridge } from '@/platform/savedHotelsBridge';

/** The hotels that the traveller has saved, as the host last reported them. The cards don't show them yet. */
export class SavedHotels {
  list: SavedHotel[] = [];

  async load() {
    try {
      this.list = await savedHotelsBridge.getSavedHotels();
    } catch {
      // What is known of them stands.
    }
  }

  async refresh() {
    const hasChanged = await savedHotelsBridge.refreshSavedHotels().catch(() => false);
    if (hasChanged) await this.load();
  }
}

import { isUnderWay, type SearchResults } from '@/store/model/search';
import type { Content } from '../dayviewEvents';

interface LoadedContent {
  content: Content;
  /** Milliseconds since the search started. */
  loadingTime: number;
}

/** Tells, once for each search, when its first hotels were shown and when all were. */
export class ContentTiming {
  private startedAt = 0;
  private hasShownHotels = false;
  private hasShownAll = false;

  start() {
    this.startedAt = Date.now();
    this.hasShownHotels = false;
    this.hasShownAll = false;
  }

  /** What these results on the screen have completed. Without a hotel nothing ever is. */
  shown({ hotels = [], hotelPivot, searchStatus }: SearchResults): LoadedContent[] {
    const loaded: Content[] = [];
    if (!this.hasShownHotels && (hotels.length > 0 || hotelPivot)) {
      this.hasShownHotels = true;
      loaded.push('firstContent');
    }
    if (this.hasShownHotels && !this.hasShownAll && !isUnderWay(searchStatus?.status)) {
      this.hasShownAll = true;
      loaded.push('fullContent');
    }
    return loaded.map(content => ({ content, loadingTime: Date.now() - this.startedAt }));
  }
}

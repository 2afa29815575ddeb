import { isEqual } from 'es-toolkit/predicate/isEqual';
import { Component } from 'react';
import type { SearchProgress } from '@/store/model/search';
import { HotelCard, type HotelCardContent } from './HotelCard';
import { mayRedraw } from './hotelCardRules';

type SteadyHotelCardProps = {
  content: HotelCardContent;
  firstPageStatus: SearchProgress | undefined;
  onPress: (isEndEntry: boolean) => void;
  onImageSwipe: () => void;
};

/**
 * Draws the card only when the traveller would see a difference: every poll brings new records of all hotels. The
 * search's status is compared with the last one received, the content with the last one drawn: what was held back
 * would otherwise count as shown.
 */
export class SteadyHotelCard extends Component<SteadyHotelCardProps> {
  private drawn = this.props.content;

  override shouldComponentUpdate({ content, firstPageStatus }: SteadyHotelCardProps) {
    const isAnotherHotel = content.hotelId !== this.drawn.hotelId;
    return (
      isAnotherHotel ||
      (mayRedraw(this.props.firstPageStatus, firstPageStatus) && !isEqual(content, this.drawn))
    );
  }

  override componentDidUpdate() {
    this.drawn = this.props.content;
  }

  override render() {
    const { content, onPress, onImageSwipe } = this.props;
    return <HotelCard {...content} onPress={onPress} onImageSwipe={onImageSwipe} />;
  }
}

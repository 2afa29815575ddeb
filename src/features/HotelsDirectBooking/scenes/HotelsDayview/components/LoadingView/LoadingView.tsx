/*
 * Picks the partners for the traveller's market and shows them in the overlay.
 */
import { useState } from 'react';
import { markets } from '@/platform/culture';
import { SearchingCard } from './SearchingCard';
import { SearchOverlay, type SearchOverlayProps } from './SearchOverlay';
import { getSearchingProviders } from './searchingProviders';

/** Covers the results while a search for a place starts. */
export const LoadingView = (props: SearchOverlayProps) => {
  // Kept in state so that the array stays the same one; a new array on each render would defeat
  // the card's `memo`.
  const [providers] = useState(() => getSearchingProviders(markets.currentMarket.code.toUpperCase()));
  return (
    <SearchOverlay {...props}>
      <SearchingCard providers={providers} />
    </SearchOverlay>
  );
};

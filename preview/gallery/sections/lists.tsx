/*
 * Shows a pressable card and a searchable list of sort orders. The search text and the chosen
 * order are separate states: one decides which rows are there, the other which row is marked.
 */
import { useState } from 'react';
import { LmrCard } from '@/shared/kit/LmrCard';
import {
  LmrFlatList,
  LmrFlatListItem,
  LmrFlatListItemSeparator,
  LmrFlatListNoResultsText,
  LmrFlatListSearchField,
} from '@/shared/kit/LmrFlatList';
import { LmrText } from '@/shared/kit/LmrText';
import { type GallerySection, Specimen } from '../Section';

const orders = ['Our favourites', 'Lowest price', 'Best rating', 'Closest to the centre'];

const SortOrders = () => {
  const [search, setSearch] = useState('');
  // The choice survives a search that hides its row, and the row is marked again once it returns.
  // Typing 'PRICE' leaves just 'Lowest price', since both sides are lowercased, and an empty
  // search matches all four. extraData tells the list that its rows depend on this as well as on
  // data.
  const [chosen, setChosen] = useState('Lowest price');
  return (
    <LmrFlatList
      ItemSeparatorComponent={LmrFlatListItemSeparator}
      ListEmptyComponent={<LmrFlatListNoResultsText>Nothing found</LmrFlatListNoResultsText>}
      ListHeaderComponent={<LmrFlatListSearchField onChangeText={setSearch} placeholder="Search" />}
      data={orders.filter(order => order.toLowerCase().includes(search.toLowerCase()))}
      extraData={chosen}
      keyExtractor={order => order}
      renderItem={({ item }) => (
        <LmrFlatListItem onPress={() => setChosen(item)} selected={item === chosen} title={item} />
      )}
      scrollEnabled={false}
    />
  );
};

export const lists: GallerySection = {
  title: 'Cards and lists',
  Content: () => (
    <>
      <Specimen name="LmrCard" stacked>
        <LmrCard onPress={() => {}}>
          <LmrText emphasize>Casa do Miradouro</LmrText>
          <LmrText textStyle="sm">0.6 km from the centre</LmrText>
        </LmrCard>
      </Specimen>
      <Specimen name="LmrFlatList" stacked>
        <LmrCard innerStyle={{ paddingHorizontal: 0, paddingVertical: 8 }}>
          <SortOrders />
        </LmrCard>
      </Specimen>
    </>
  ),
};

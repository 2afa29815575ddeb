import { createRoot } from 'react-dom/client';
import { FlatList, Text } from 'react-native';

/** As high as a hotel's card, so that the same scrolling shows as many rows. */
const row = { height: 250 };
const texts = Array.from({ length: 300 }, (_, index) => `Hotel ${index}`);

createRoot(document.getElementById('list')).render(
  <FlatList
    data={texts}
    keyExtractor={text => text}
    renderItem={({ item }) => <Text style={row}>{item}</Text>}
  />,
);

/*
 * Checks when the destination in the search box takes a new name and when it keeps what is there.
 * Each row of the table hands `followDestination` a held record, a search and a reply, and
 * compares the text that results. The later tests chain calls, since there the outcome depends on
 * the name and position taken before.
 */
import { followDestination, noDestination } from './destinationText';

/**
 * Text and taken name agree, so nothing has been typed since.
 */
const lisbon = { ...noDestination, text: 'Lisbon', takenName: 'Lisbon' };
const here = { latitude: 38.7, longitude: -9.2 };
/**
 * The text differs from the taken name, as it does halfway through typing "Porto".
 */
const typed = { ...lisbon, text: 'Por' };

test.each([
  ['a search names its place', noDestination, { entityName: 'Lisbon', entityId: '1' }, undefined, 'Lisbon'],
  ['the same place stays', typed, { entityName: 'Lisbon', entityId: '1' }, undefined, 'Por'],
  ['another place comes', typed, { entityName: 'Porto', entityId: '2' }, undefined, 'Porto'],
  ['another place comes by its place id', typed, { entityName: 'Porto', placeId: '2' }, undefined, 'Porto'],
  ['a name comes without an id', typed, { entityName: 'Porto' }, undefined, 'Por'],
  ['a position has the phone’s name', lisbon, { ...here, entityName: 'Belém' }, { name: 'Ajuda' }, 'Belém'],
  ['a position has only the reply’s name', lisbon, here, { name: 'Ajuda' }, 'Ajuda'],
  ['nobody knows the place of a position', lisbon, here, {}, 'Your location'],
  ['only the reply names another place', lisbon, { entityId: '2' }, { name: 'Porto' }, 'Porto'],
  ['only the reply names the place', noDestination, { entityId: '1' }, { name: 'Paris' }, 'Paris'],
  [
    'the reply comes after typing',
    { text: 'Por', takenName: '' },
    { entityId: '1' },
    { name: 'Paris' },
    'Por',
  ],
])('%s', (_, held, search, found, expected) => {
  expect(followDestination(held, search, found).text).toBe(expected);
});

test('a name found for a position stays while it is searched anew, and goes with the next position', () => {
  // The first call takes "Your location" for the position, the second replaces it with the reply's
  // name. The record now holds "38.7,-9.2", so a search there without a reply finds no name to
  // take.
  const named = followDestination(followDestination(lisbon, here), here, { name: 'Ajuda' });
  expect(followDestination(named, here).text).toBe('Ajuda');
  expect(followDestination(named, { ...here, latitude: 41.5 }).text).toBe('Your location');
});

test('an emptied box stays empty', () => {
  const taken = followDestination(noDestination, {}, { name: 'Paris' });
  // The taken name is still "Paris" while the text is empty. The two differ, so the repeated reply
  // can't fill the box again, and `toBe` demands the very same record.
  const emptied = { ...taken, text: '' };
  expect(followDestination(emptied, {}, { name: 'Paris' })).toBe(emptied);
});

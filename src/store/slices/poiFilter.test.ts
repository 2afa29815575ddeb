import { resetPoiQuickSelectOption, setPoiQuickSelectOption } from '../actions/poi';
import type { PoiOption } from '../model/poi';
import { stateOf } from '../testing';
import { poiFilter } from './poiFilter';

const option = (id: string): PoiOption => ({
  id,
  name: id,
  type: '',
  icon: '',
  coordinate: '',
  image_url: '',
  sub_poi_type: '',
});

const offering = (ids: string, defaultId?: string) =>
  stateOf({
    poiFilter: {
      defaultPoiItem: defaultId ? option(defaultId) : null,
      quickSelectOptions: [...ids].map(option),
    },
  }).poiFilter;

const choose = (id: string) => setPoiQuickSelectOption(option(id));
const reset = resetPoiQuickSelectOption();

test.each([
  { offered: 'dab', defaultId: 'd', actions: [choose('c')], expected: 'cdab' },
  { offered: 'dab', defaultId: 'd', actions: [choose('c'), choose('e')], expected: 'edab' },
  { offered: 'dab', defaultId: 'd', actions: [choose('c'), reset, reset], expected: 'dab' },
  { offered: 'ab', defaultId: undefined, actions: [choose('c')], expected: 'cb' },
  { offered: 'ab', defaultId: undefined, actions: [reset], expected: 'b' },
  { offered: '', defaultId: undefined, actions: [choose('c')], expected: 'c' },
])('$offered with default $defaultId becomes $expected', ({ offered, defaultId, actions, expected }) => {
  const { quickSelectOptions } = actions.reduce(poiFilter, offering(offered, defaultId));
  expect(quickSelectOptions.map(({ id }) => id).join('')).toBe(expected);
});

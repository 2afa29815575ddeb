/*
 * Checks what guests see of a hotel's rating and of its policies, and which values count as a
 * score. The components are rendered whole and judged by their texts and pictures, so the expected
 * words are the English translations.
 */
import { render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import type { HotelPolicy, ReviewRatingSummary } from '@/store/model/hotel';
import { HotelPolicyList } from './HotelPolicyList';
import { HotelRatingSummary } from './HotelRatingSummary';
import { isScore } from './isScore';

/**
 * Begins with http, while `TRIPADVISOR_LINK` has https: the logo is recognised only because
 * `isTripadvisorLogo` converts the address first.
 */
const tripadvisor = 'http://www.tripadvisor.com/img/4.5.png';

// Two pictures are the owl and the bubbles, which share a test ID; 4.3 has no bubbles and leaves
// the owl alone. The last address merely mentions Tripadvisor in its query.
test.each<[ReviewRatingSummary, number, boolean]>([
  [{ score: '4.5' }, 0, true],
  [{ score: '4.5', scoreLogoImageUrl: '' }, 0, true],
  [{ score: '4.5', scoreLogoImageUrl: tripadvisor }, 2, false],
  [{ score: '4.3', scoreLogoImageUrl: tripadvisor }, 1, false],
  [{ score: '4.5', scoreLogoImageUrl: 'https://example.com/?at=www.tripadvisor.com' }, 1, false],
])('a rating of %j has %i pictures; words: %s', (rating, pictures, hasWords) => {
  render(<HotelRatingSummary reviewRatingSummary={{ scoreDesc: 'Very good', ...rating }} />);
  expect(screen.queryAllByTestId('scoreLogoImage')).toHaveLength(pictures);
  expect(screen.queryAllByText('Very good')).toHaveLength(hasWords ? 1 : 0);
});

test.each([4.5, '4.5', '4,5', 10])('%j is a score', score => expect(isScore(score)).toBe(true));
// '0.0' and '0,0' are truthy texts, so only the pattern in `isScore` rules them out.
test.each([0, '0', '0.0', '0,0', '', undefined])('%j is none', score => expect(isScore(score)).toBe(false));

const bed = (is_free?: boolean | null): HotelPolicy => ({
  key: 'AvailableBeds',
  type: 'Cots',
  values: [{ title: 'Cot', content: 'On request', is_free }],
});
/**
 * The names arrive as a list, the other form that a content can take.
 */
const cards = (...content: string[]): HotelPolicy => ({
  key: 'PaymentMethod',
  type: 'Cards',
  values: [{ title: 'The hotel takes', content }],
});

// Texts stand in the order of drawing: the policy's type, the tag, the title, the content. 'visa'
// isn't a listed name and must leave no picture.
test.each<[string, HotelPolicy, string[]]>([
  ['a free bed', bed(true), ['Cots', 'Free', 'Cot', 'On request']],
  ['a bed that costs extra', bed(false), ['Cots', 'Extra charge', 'Cot', 'On request']],
  ['a bed of which nothing is known', bed(null), ['Cots', 'Cot', 'On request']],
  ['cards, of which it knows some', cards('Visa Card', 'visa', 'Maestro'), ['Cards', 'The hotel takes']],
  ['any other policy', { key: 'Pets', type: 'Pets', values: [{ content: 'No pets' }] }, ['Pets', 'No pets']],
])('the list shows %s', (_, policy, texts) => {
  render(<HotelPolicyList policies={[policy]} preview />);
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(texts);
  expect(screen.UNSAFE_queryAllByType(Image).map(({ props }) => props.accessibilityLabel)).toEqual(
    policy.key === 'PaymentMethod' ? ['Visa Card', 'Maestro'] : [],
  );
});

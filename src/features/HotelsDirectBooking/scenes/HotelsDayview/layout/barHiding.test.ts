/*
 * Replays touches and scrolls on the bar's pure functions and checks whether it ends up shown.
 */
import { type FloatingBar, floatingBar, scrolledTo, touched } from './barHiding';

/**
 * Each move works on the state left by the one before, starting from a shown bar touched at 0.
 */
const after = (...moves: ['touch' | 'scroll', number][]): FloatingBar =>
  moves.reduce((bar, [move, offset]) => (move === 'touch' ? touched : scrolledTo)(bar, offset), floatingBar);

// 50 is still a short way, 51 is not. Without letting go, 100 to 200 hides the bar and 40 brings
// it back, but the next 200 can't hide it: that takes a new touch.
test.each<[string, Parameters<typeof after>, boolean]>([
  ['a short way down', [['scroll', 50]], true],
  ['further down', [['scroll', 51]], false],
  [
    'counted from the touch',
    [
      ['touch', 300],
      ['scroll', 350],
    ],
    true,
  ],
  [
    'a short way back',
    [
      ['scroll', 400],
      ['touch', 400],
      ['scroll', 350],
    ],
    false,
  ],
  [
    'further back',
    [
      ['scroll', 400],
      ['touch', 400],
      ['scroll', 349],
    ],
    true,
  ],
  [
    'at the top after a short way',
    [
      ['scroll', 60],
      ['touch', 30],
      ['scroll', 0],
    ],
    true,
  ],
  [
    'down again without letting go',
    [
      ['touch', 100],
      ['scroll', 200],
      ['scroll', 40],
      ['scroll', 200],
    ],
    true,
  ],
  [
    'down again with another touch',
    [
      ['scroll', 200],
      ['scroll', 0],
      ['touch', 0],
      ['scroll', 60],
    ],
    false,
  ],
])('the bar %s', (_, moves, isShown) => {
  expect(after(...moves).isShown).toBe(isShown);
});

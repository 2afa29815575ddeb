import { renderHook } from '@testing-library/react-native';
import type { SectionSignals } from './sectionContract';
import { useSectionSignals } from './useSectionSignals';

interface Drawing extends SectionSignals {
  choice: string;
}

test('a section answers the flip of a signal, not its value, with the choice of that very drawing', () => {
  const answers: string[] = [];
  const { rerender } = renderHook(
    ({ choice, ...signals }: Drawing) =>
      useSectionSignals(signals, {
        apply: () => answers.push(`apply ${choice}`),
        clear: () => answers.push('clear'),
      }),
    { initialProps: { isSetApply: true, toSetClear: true, choice: 'of before' } },
  );
  const draw = (isSetApply: boolean, toSetClear: boolean, choice: string) => {
    answers.length = 0;
    rerender({ isSetApply, toSetClear, choice });
    return answers;
  };

  expect(answers).toEqual([]);
  expect(draw(true, true, 'not yet applied')).toEqual([]);
  expect(draw(false, true, 'first')).toEqual(['apply first']);
  expect(draw(true, true, 'second')).toEqual(['apply second']);
  expect(draw(true, false, 'third')).toEqual(['clear']);
  expect(draw(false, true, 'fourth')).toEqual(['apply fourth', 'clear']);
});

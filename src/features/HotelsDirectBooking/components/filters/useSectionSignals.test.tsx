/*
 * Draws one section under the modal's flags and notes which answers it gives, in which order and
 * with which choice. Each new drawing gets its own flags and choice.
 */
import { render } from '@testing-library/react-native';
import { SectionSignals, useSectionSignals } from './useSectionSignals';

const answers: string[] = [];

const Section = ({ choice }: { choice: string }) => {
  useSectionSignals({
    apply: () => answers.push(`apply ${choice}`),
    clear: () => answers.push('clear'),
  });
  return null;
};

const modal = (isSetApply: boolean, toSetClear: boolean, choice: string) => (
  <SectionSignals value={{ isSetApply, toSetClear }}>
    <Section choice={choice} />
  </SectionSignals>
);

test('a section answers the flip of a signal, not its value, with the choice of that very drawing', () => {
  // Both flags begin as true, so an answer to the mere value would show at the first drawing.
  const { rerender } = render(modal(true, true, 'of before'));
  // The same array is emptied and returned each time, so a result has to be checked before the
  // next drawing.
  const draw = (...drawing: Parameters<typeof modal>) => {
    answers.length = 0;
    rerender(modal(...drawing));
    return answers;
  };

  expect(answers).toEqual([]);
  expect(draw(true, true, 'not yet applied')).toEqual([]);
  expect(draw(false, true, 'first')).toEqual(['apply first']);
  expect(draw(true, true, 'second')).toEqual(['apply second']);
  expect(draw(true, false, 'third')).toEqual(['clear']);
  expect(draw(false, true, 'fourth')).toEqual(['apply fourth', 'clear']);
});

import { fireEvent, render, screen } from '@testing-library/react-native';
import { LmrSlider } from './LmrSlider';

const nudge = (name: string, actionName: 'increment' | 'decrement') =>
  fireEvent(screen.getByLabelText(name), 'accessibilityAction', { nativeEvent: { actionName } });

test('a screen reader reads both ends of a range and moves them, each move being a choice of its own', () => {
  const [onChange, onChangeEnd] = [jest.fn(), jest.fn()];
  render(
    <LmrSlider
      accessibilityLabels={['From', 'To']}
      describeValue={value => `€${value}`}
      max={500}
      min={100}
      onChange={onChange}
      onChangeEnd={onChangeEnd}
      values={[150, 500]}
    />,
  );
  expect(screen.getByLabelText('From')).toHaveAccessibilityValue({
    min: 100,
    max: 500,
    now: 150,
    text: '€150',
  });

  nudge('From', 'increment');
  expect(onChangeEnd).toHaveBeenLastCalledWith([170, 500]);
  nudge('To', 'decrement');
  expect(onChangeEnd).toHaveBeenLastCalledWith([150, 480]);
  nudge('To', 'increment');
  expect(onChangeEnd).toHaveBeenCalledTimes(2);
  expect(onChange).toHaveBeenCalledTimes(2);
});

/*
 * Draws two pages side by side and sends the back event by hand, to see whose `onBack` is called
 * as sheets open and pages get covered.
 */
import { render } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { PageInFront, useBackButton } from './pageInFront';

const Page = ({ onBack, isOpen }: { onBack: () => boolean; isOpen?: boolean }) => {
  useBackButton(onBack, isOpen);
  return null;
};

test('a press reaches the page in front alone, what opened there last first', () => {
  const asked: string[] = [];
  const answer = (name: string, isDone: boolean) => () => {
    asked.push(name);
    return isDone;
  };
  const draw = (isSheetOpen: boolean, isUpperInFront: boolean) => (
    <>
      <PageInFront value={!isUpperInFront}>
        <Page onBack={answer('sheet', true)} isOpen={isSheetOpen} />
        <Page onBack={answer('page', false)} />
      </PageInFront>
      <PageInFront value={isUpperInFront}>
        <Page onBack={answer('page above', true)} />
      </PageInFront>
    </>
  );
  const press = () => {
    DeviceEventEmitter.emit('hardwareBackPress');
    // Emptying the list while returning it keeps one press's names out of the next.
    return asked.splice(0);
  };

  const { rerender } = render(draw(false, false));
  expect(press()).toEqual(['page']);
  rerender(draw(true, false));
  expect(press()).toEqual(['sheet']);
  // The sheet still listens and is asked first, but its covered page makes it answer false without
  // calling `onBack`, so the press moves on.
  rerender(draw(true, true));
  expect(press()).toEqual(['page above']);
  rerender(draw(true, false));
  expect(press()).toEqual(['sheet']);
});

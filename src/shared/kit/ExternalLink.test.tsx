/*
 * Presses a link with several kinds of address and checks which ones reach `linkOpener`, whose
 * `openUrl` is mocked so that nothing really opens. The scheme may be in capitals, and the address
 * is passed on unchanged.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { linkOpener } from '@/platform/linkOpener';
import { ExternalLink } from './ExternalLink';
import { LmrTextLink } from './LmrTextLink';

test.each([
  ['https://staylark.example/terms', true],
  ['HTTP://staylark.example', true],
  ['tel:+351912345678', false],
  ['javascript:alert(1)', false],
  ['', false],
])('a press on a link to "%s" opens it: %s', async (url, opens) => {
  const openUrl = jest.spyOn(linkOpener, 'openUrl').mockImplementation();
  const onPress = jest.fn();
  render(
    <ExternalLink onPress={onPress} url={url}>
      <LmrTextLink>Terms</LmrTextLink>
    </ExternalLink>,
  );
  await userEvent.press(screen.getByRole('link'));
  expect(openUrl.mock.calls).toEqual(opens ? [[url]] : []);
  // `onPress` is told of every press, even when the address isn't opened.
  expect(onPress).toHaveBeenCalledTimes(1);
});

import { fireEvent, render, screen } from '@testing-library/react-native';
import { PartnerLogo } from './PartnerLogo';

const logo = <PartnerLogo name="Nido" logo="https://pictures.example/nido.png" width={80} height={30} />;

test('a logo is seen once its place is known, which it is at once the next time', () => {
  render(logo);
  expect(screen.getByLabelText('Nido')).toHaveStyle({ opacity: 0 });
  const place = { width: 60, height: 30 };
  fireEvent(screen.getByLabelText('Nido'), 'load', { nativeEvent: { source: { width: 120, height: 60 } } });
  expect(screen.getByLabelText('Nido')).toHaveStyle(place);
  screen.unmount();

  render(logo);
  expect(screen.getByLabelText('Nido')).toHaveStyle(place);
  expect(screen.getByLabelText('Nido')).not.toHaveStyle({ opacity: 0 });
});

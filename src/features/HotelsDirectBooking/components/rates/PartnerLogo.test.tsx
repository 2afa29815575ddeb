/*
 * Follows a logo from hidden to placed, on light and dark paper, and through a failed load. The
 * component remembers shapes by address for as long as its module lives, so these tests share that
 * memory, and the address that each one uses matters.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { cloneElement } from 'react';
import { LmrAppearanceProvider } from '@/shared/kit/appearance';
import { colors } from '@/shared/kit/tokens';
import { PartnerLogo } from './PartnerLogo';

const logo = <PartnerLogo name="Nido" logo="https://pictures.example/nido.png" width={80} height={30} />;

/**
 * 120 by 60 makes a shape of 2, so at a height of 30 the logo is 60 wide, which is within the
 * limit of 80.
 */
const load = () =>
  fireEvent(screen.getByLabelText('Nido'), 'load', { nativeEvent: { source: { width: 120, height: 60 } } });

test('a logo is seen once its place is known, which it is at once the next time', () => {
  render(logo);
  expect(screen.getByLabelText('Nido')).toHaveStyle({ opacity: 0 });
  const place = { width: 60, height: 30 };
  load();
  expect(screen.getByLabelText('Nido')).toHaveStyle(place);
  screen.unmount();

  render(logo);
  expect(screen.getByLabelText('Nido')).toHaveStyle(place);
  expect(screen.getByLabelText('Nido')).not.toHaveStyle({ opacity: 0 });
});

// Uses an address of its own: the shape of the first one is known by now, and its paper would be
// visible from the start.
test('in the dark, its white paper comes with it', () => {
  render(
    <LmrAppearanceProvider colorScheme="dark">
      {cloneElement(logo, { logo: 'https://pictures.example/nido-dark.png' })}
    </LmrAppearanceProvider>,
  );
  expect(screen.root).toHaveStyle({ backgroundColor: colors.colorWhite, opacity: 0 });
  load();
  expect(screen.root).not.toHaveStyle({ opacity: 0 });
});

test('a partner whose logo doesn’t load is named, until it gets another one', () => {
  render(logo);
  fireEvent(screen.getByLabelText('Nido'), 'error');
  expect(screen.getByText('Nido')).toBeVisible();
  // Only the address that failed is remembered as broken, so a different one brings the picture
  // back.
  screen.rerender(cloneElement(logo, { logo: 'https://pictures.example/nido2.png' }));
  load();
  expect(screen.getByLabelText('Nido')).toBeVisible();
});

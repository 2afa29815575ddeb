import { LmrButton, type LmrButtonProps } from '@/shared/kit/LmrButton';

type RatesButtonProps = Omit<LmrButtonProps, 'type' | 'large'>;

/** The one button of a page that leads on towards a booking. */
export const RatesButton = (props: RatesButtonProps) => <LmrButton type="primary" large {...props} />;

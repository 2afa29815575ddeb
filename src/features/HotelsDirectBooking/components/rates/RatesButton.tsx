import { LmrButton, type LmrButtonProps } from '@/shared/kit/LmrButton';

type RatesButtonProps = Omit<LmrButtonProps, 'type' | 'large'>;

/** The main button of a page, on the way to a booking. */
export const RatesButton = (props: RatesButtonProps) => <LmrButton type="primary" large {...props} />;

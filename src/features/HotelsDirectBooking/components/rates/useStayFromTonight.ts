import { useNextMorning } from '@/app/useNextMorning';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { readStay } from '../searchControls/readStay';
import { changeStay } from './changeStay';

/** For a page with prices of the journey's hotel: once the first night is over, they are those from tonight on. */
export const useStayFromTonight = () => {
  const dispatch = useAppDispatch();
  const { checkinDate, checkoutDate } = useAppSelector(({ queryParameters }) => queryParameters);
  useNextMorning(checkinDate, () => {
    const { checkin, checkout } = readStay({ checkoutdate: checkoutDate });
    dispatch(changeStay({ checkinDate: checkin, checkoutDate: checkout }));
  });
};

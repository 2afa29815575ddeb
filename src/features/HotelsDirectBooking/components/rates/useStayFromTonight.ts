import { useNextMorning } from '@/app/useNextMorning';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getCheckInDate } from '@/store/selectors/stayDates';
import { changeStay } from './changeStay';

/** For a page with prices of the journey's hotel: once the first night is over, they are those from tonight on. */
export const useStayFromTonight = () => {
  const dispatch = useAppDispatch();
  useNextMorning(useAppSelector(getCheckInDate), () => dispatch(changeStay()));
};

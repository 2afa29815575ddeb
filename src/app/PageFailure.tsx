import { useEffect } from 'react';
import { View } from 'react-native';
import { translate } from '@/shared/translations/translate';
import { popPage } from './navigation';
import { useAlertInFront } from './useAlertInFront';

/** Stands in for a page that can't be shown. Nothing on it leads back: the alert does. */
export const PageFailure = () => {
  const alertInFront = useAlertInFront();

  useEffect(
    () =>
      alertInFront(translate('hdb_something_went_wrong'), translate('hdb_working_hard_to_fix'), [
        { text: 'OK', onPress: popPage },
      ]),
    [alertInFront],
  );
  return <View />;
};

import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LmrSpinner } from '@/shared/kit/LmrSpinner';

const PATIENCE = 300;

/** For those who really have to wait: mostly the page's content is there at once, and a spinner would only flash. */
export const LateSpinner = () => {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return (
    isLate && (
      <View style={styles.middle}>
        <LmrSpinner />
      </View>
    )
  );
};

const styles = StyleSheet.create({ middle: { flex: 1, alignItems: 'center', justifyContent: 'center' } });

import { type ReactElement, useContext, useEffect, useRef } from 'react';
import { I18nManager, Platform, type StyleProp, View, type ViewStyle } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from './appearance';
import { HoldPage } from './SteadyScrollView';
import { fractionOf, moveThumb, type SliderScale, type SliderValues, thumbAt } from './sliderValues';
import { colors, tokens } from './tokens';
import { TOUCH_SIZE } from './touchSize';
import { useMovingFinger } from './useMovingFinger';

export type { SliderValues } from './sliderValues';

type LmrSliderProps = {
  min: number;
  max: number;
  step?: number;
  /** One thumb sets the lowest value, two set a range. What they let through is drawn in colour. */
  values: SliderValues;
  /** While a thumb moves. */
  onChange?: (values: SliderValues) => void;
  /** Once, when the thumb is let go. */
  onChangeEnd?: (values: SliderValues) => void;
  /** What a screen reader calls the thumbs, and how it reads a value. */
  accessibilityLabels: readonly string[];
  describeValue?: (value: number) => string;
  /** How far a screen reader's "more" and "less" go; a twentieth of the scale unless given. */
  accessibilityStep?: number;
  /** Replaces the round thumbs; up to `TOUCH_SIZE` wide. */
  thumb?: ReactElement;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const THUMB_SIZE = 28;
const TRACK_HEIGHT = 4;

/** Around a slider, with what stands over its ends: Android leads back whoever drags from the edge of the screen. */
export const clearOfEdges = { marginHorizontal: Platform.OS === 'android' ? tokens.spacingBase : 0 };

/** Where along the track the finger is, from its start: the right end in a right-to-left layout. */
const distanceFromStart = (locationX: number, width: number) => {
  const fromLeft = locationX - THUMB_SIZE / 2;
  return I18nManager.isRTL ? width - fromLeft : fromLeft;
};

export const LmrSlider = (props: LmrSliderProps) => {
  const {
    min,
    max,
    step = 1,
    values,
    accessibilityLabels,
    describeValue = String,
    thumb,
    style,
    testID,
  } = props;
  const styles = useLmrDynamicStyleSheet(sheet);
  const scale: SliderScale = { min, max, step };
  const accessibilityStep = props.accessibilityStep ?? Math.max(step, Math.round((max - min) / 20));
  const width = useRef(0);

  const valuePer = (points: number) => (width.current > 0 ? (points / width.current) * (max - min) : 0);

  /** `lead` is how far the finger had gone before the slider took over: on a busy phone, a good way. */
  const held = useRef({ index: 0, startValue: 0, values, lead: 0 });

  /** The distance is that from where the finger came down. */
  const follow = (distance: number) => {
    const { index, startValue, values: before } = held.current;
    const along = I18nManager.isRTL ? -distance : distance;
    const moved = moveThumb(before, index, startValue + valuePer(along), scale);
    if (moved[index] === before[index]) return;
    held.current.values = moved;
    props.onChange?.(moved);
  };

  const holdPage = useContext(HoldPage);
  // A slider that is taken away while it is held hears no more of the finger.
  useEffect(() => () => holdPage(false), [holdPage]);
  const finger = useMovingFinger({
    // Only sideways, so that the page around can still be scrolled from here.
    mayStart: ({ dx, dy }) => {
      held.current.lead = dx;
      return Math.abs(dx) > 2 && Math.abs(dx) > Math.abs(dy);
    },
    start: ({ nativeEvent }) => {
      holdPage(true);
      const { lead } = held.current;
      const touched = min + valuePer(distanceFromStart(nativeEvent.locationX - lead, width.current));
      const index = thumbAt(values, touched, lead > 0 !== I18nManager.isRTL);
      held.current = { index, startValue: values[index]!, values, lead };
      follow(lead);
    },
    move: ({ dx }) => follow(held.current.lead + dx),
    end: (_gesture, isCancelled) => {
      holdPage(false);
      // The phone may have taken it to lead back: nothing is chosen.
      if (isCancelled) follow(0);
      else props.onChangeEnd?.(held.current.values);
    },
  });

  const nudge = (index: number, direction: number) => {
    const moved = moveThumb(values, index, values[index]! + direction * accessibilityStep, scale);
    if (moved[index] === values[index]) return;
    props.onChange?.(moved);
    props.onChangeEnd?.(moved);
  };

  const [from, to] = [fractionOf(values[0], scale), fractionOf(values[1] ?? max, scale)];

  return (
    // Only the area itself is touched: it knows which thumb is meant.
    <View {...finger} pointerEvents="box-only" style={[styles.area, style]} testID={testID}>
      <View
        onLayout={({ nativeEvent }) => {
          width.current = nativeEvent.layout.width;
        }}
        style={styles.track}
      >
        <View style={styles.line} />
        <View
          style={[
            styles.line,
            styles.chosen,
            { start: percent(from), end: values.length === 1 ? -THUMB_SIZE / 2 : percent(1 - to) },
          ]}
        />
        {values.map((value, index) => (
          <View
            key={index}
            accessible
            accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
            accessibilityLabel={accessibilityLabels[index]}
            accessibilityRole="adjustable"
            aria-valuemax={max}
            aria-valuemin={min}
            aria-valuenow={value}
            aria-valuetext={describeValue(value)}
            focusable
            onAccessibilityAction={({ nativeEvent }) =>
              nudge(index, nativeEvent.actionName === 'increment' ? 1 : -1)
            }
            style={[styles.thumbArea, { start: percent(index === 0 ? from : to) }]}
          >
            {thumb ?? <View style={styles.thumb} />}
          </View>
        ))}
      </View>
    </View>
  );
};

const percent = (fraction: number) => `${fraction * 100}%` as const;

const sheet = LmrDynamicStyleSheet.create({
  area: { height: TOUCH_SIZE, paddingHorizontal: THUMB_SIZE / 2 },
  track: { flex: 1, justifyContent: 'center' },
  line: {
    position: 'absolute',
    start: -THUMB_SIZE / 2,
    end: -THUMB_SIZE / 2,
    height: TRACK_HEIGHT,
    borderRadius: tokens.borderRadiusPill,
    backgroundColor: { light: colors.colorZephGrayTint05, dark: colors.colorBlackTint04 },
  },
  chosen: { backgroundColor: colors.primaryColor },
  thumbArea: {
    position: 'absolute',
    width: TOUCH_SIZE,
    height: TOUCH_SIZE,
    marginStart: -TOUCH_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  thumb: {
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    borderRadius: THUMB_SIZE / 2,
    borderWidth: tokens.borderSizeLg,
    borderColor: colors.primaryColor,
    backgroundColor: { light: colors.colorWhite, dark: colors.colorBlackTint01 },
    boxShadow: { light: '0px 1px 4px rgba(12,40,48,0.2)', dark: 'none' },
  },
});

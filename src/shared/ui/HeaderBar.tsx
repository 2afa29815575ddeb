import { type ReactElement, useState } from 'react';
import { Animated, type ColorValue, StyleSheet, View } from 'react-native';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { DirectedIcon, LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { colors, tokens } from '@/shared/kit/tokens';
import { spokenName } from '@/shared/translations/spokenNames';
import { headerBarHeight, headerButtonSize } from './commonStyles';
import { deedOf, getIcon, type HeaderIcon } from './headerIcons';
import { SafeArea, topInset } from './SafeArea';

/** A value that the caller may drive, for example from how far the page is scrolled. */
type Drivable<Value extends string | number> = Value | Animated.Value | Animated.AnimatedInterpolation<Value>;

type HeaderBarProps = {
  leftButton: { icon: HeaderIcon; onPress: () => void; eventName?: string };
  /** Null leaves the title's place out, with the lock. */
  titleText?: string | null;
  showLock?: boolean;
  bottomLine?: boolean;
  borderColor?: Drivable<string>;
  textOpacity?: Drivable<number>;
  /** Fills circles behind the buttons, so that they can be seen on a photo. */
  iconCirclesColor?: Drivable<string>;
  theme?: { backgroundColor?: ColorValue; fontColor?: ColorValue };
  /** An empty record draws nothing but keeps its room, so that the title stays in the middle. */
  rightButtons?: readonly { key?: string; element?: ReactElement }[];
};

const roomBeforeTitle = 3 * tokens.spacingBase;
const roomFor = (rightButtons: number) =>
  Math.max(roomBeforeTitle, rightButtons * (headerButtonSize + tokens.spacingMd) + tokens.spacingBase);

/** The bar at the top of a page: a button to leave it, its title, and buttons for what can be done there. */
export const HeaderBar = ({
  leftButton,
  titleText,
  showLock = false,
  bottomLine = false,
  borderColor,
  textOpacity = 1,
  iconCirclesColor = 'transparent',
  theme = {},
  rightButtons = [],
}: HeaderBarProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // A button with a text is as wide as the text is in the traveller's language. Others fit into the usual room: then the
  // bar isn't drawn anew once they are measured.
  const usualRoom = roomFor(rightButtons.length);
  const [roomForButtons, setRoomForButtons] = useState(usualRoom);
  const roomAfterTitle = Math.max(usualRoom, roomForButtons);
  // Without a ground of its own it leaves every finger beside its buttons to what it lies over.
  const touches = theme.backgroundColor === 'transparent' ? 'box-none' : 'auto';
  const background = theme.backgroundColor !== undefined && { backgroundColor: theme.backgroundColor };
  const font = theme.fontColor !== undefined && { color: theme.fontColor };
  const circle = [styles.circle, { backgroundColor: iconCirclesColor }];

  const leave = () => {
    if (leftButton.eventName) logBackgroundEvent(leftButton.eventName, {});
    leftButton.onPress();
  };

  return (
    <SafeArea pointerEvents={touches} style={[styles.container, background]}>
      <Animated.View
        pointerEvents={touches}
        style={[
          styles.bar,
          background,
          bottomLine && styles.line,
          bottomLine && borderColor && { borderColor },
        ]}
      >
        {titleText !== null && (
          <Animated.View style={[styles.titleLayer, { opacity: textOpacity }]}>
            {/* The title stands in the middle of the bar, unless it is too long for that. */}
            <View style={[styles.start, { maxWidth: roomAfterTitle }]} />
            {showLock && <LmrIcon icon="lock" small style={[styles.lock, font]} testID="lock_icon" />}
            <LmrText
              weight="emphasized"
              numberOfLines={1}
              ellipsizeMode="tail"
              accessibilityRole={titleText ? 'header' : undefined}
              style={[styles.title, font]}
              testID="title_text"
            >
              {titleText}
            </LmrText>
            <View style={{ width: roomAfterTitle }} />
          </Animated.View>
        )}
        <View style={styles.buttonsLayer} pointerEvents="box-none">
          <View style={styles.leftButton}>
            <Animated.View style={circle}>
              <LmrTouchable
                style={styles.touchArea}
                hitSlop={tokens.spacingMd}
                onPress={leave}
                accessibilityLabel={spokenName(deedOf(leftButton.icon))}
              >
                <DirectedIcon
                  icon={getIcon(leftButton.icon)}
                  style={[styles.glyph, font]}
                  testID="HeaderButton_LmrIcon"
                />
              </LmrTouchable>
            </Animated.View>
          </View>
          <View
            onLayout={({ nativeEvent }) =>
              setRoomForButtons(Math.max(usualRoom, nativeEvent.layout.width + tokens.spacingSm))
            }
            style={styles.rightButtons}
          >
            {rightButtons.map(
              ({ key, element }, index) =>
                element && (
                  <View key={key ?? index} style={styles.rightButton}>
                    <Animated.View style={circle}>{element}</Animated.View>
                  </View>
                ),
            )}
          </View>
        </View>
      </Animated.View>
    </SafeArea>
  );
};

const fontColor = { light: colors.colorZephGray, dark: colors.colorWhite };

const sheet = LmrDynamicStyleSheet.create({
  container: {
    justifyContent: 'flex-start',
    paddingTop: topInset,
    backgroundColor: colors.backgroundElevation01Color,
  },
  bar: { height: headerBarHeight, flexDirection: 'row', backgroundColor: colors.backgroundElevation01Color },
  line: { borderBottomWidth: tokens.borderSizeSm, borderColor: colors.lineColor },
  titleLayer: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  start: { width: roomBeforeTitle, flexGrow: 1 },
  lock: { color: fontColor, marginEnd: tokens.spacingMd },
  title: { flexShrink: 1, color: fontColor },
  buttonsLayer: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  leftButton: { padding: tokens.spacingMd, justifyContent: 'center' },
  rightButtons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingEnd: tokens.spacingMd,
  },
  rightButton: { paddingStart: tokens.spacingSm },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    height: headerButtonSize,
    minWidth: headerButtonSize,
    maxWidth: 3 * tokens.spacingXl,
    borderRadius: headerButtonSize / 2,
  },
  touchArea: {
    height: headerButtonSize,
    minWidth: headerButtonSize,
    alignItems: 'center',
    justifyContent: 'center',
  },
  glyph: { color: fontColor },
});

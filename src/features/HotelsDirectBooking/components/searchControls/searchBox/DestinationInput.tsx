import { debounce } from 'es-toolkit/function/debounce';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, Platform, TextInput, View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet, useLmrDynamicValue } from '@/shared/kit/appearance';
import { ANDROID_FOCUS_DELAY, inputDefaults, noOutline } from '@/shared/kit/LmrTextInput';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { TOUCH_SIZE } from '@/shared/kit/touchSize';
import { translate } from '@/shared/translations/translate';
import { destinationEvents, type SearchOrigin } from '../destination/destinationEvents';

/** Shorter pauses between two keys ask for nothing. */
const TYPING_PAUSE = 300;

type DestinationInputProps = {
  text: string;
  onChangeText: (text: string) => void;
  /** Asks for suggestions, at first for the destination that the search has. */
  getSuggestions: (text: string) => void;
  autoFocus?: boolean;
  isRecentIncluded: boolean;
  origin: SearchOrigin;
};

/** The open destination field. What matches the text appears below the search box, where the choice is made. */
export const DestinationInput = ({
  text,
  onChangeText,
  getSuggestions,
  autoFocus,
  isRecentIncluded,
  origin,
}: DestinationInputProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const placeholderColor = useLmrDynamicValue(ink.colorZephGrayTint04);
  const input = useRef<TextInput>(null);
  const [suggestSoon] = useState(() =>
    debounce((typed: string, ask: (typed: string) => void) => ask(typed), TYPING_PAUSE),
  );

  const suggestForDestination = useEffectEvent(() => suggestSoon(text, getSuggestions));
  useEffect(() => {
    suggestForDestination();
    if (Platform.OS !== 'android') return;
    const timer = setTimeout(() => {
      try {
        input.current?.focus();
      } catch (failure) {
        destinationEvents.focusFailed(failure);
      }
    }, ANDROID_FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View
      onStartShouldSetResponder={() => true}
      onResponderRelease={() => input.current?.focus()}
      style={styles.area}
    >
      <TextInput
        {...inputDefaults}
        ref={input}
        accessibilityLabel={translate('hdb_destination_or_hotel')}
        autoCapitalize="none"
        autoCorrect={false}
        autoFocus={Platform.OS === 'ios' && autoFocus}
        multiline
        onChangeText={typed => {
          onChangeText(typed);
          suggestSoon(typed, getSuggestions);
        }}
        onFocus={() => {
          destinationEvents.inputFocused(origin, text, isRecentIncluded);
          // iOS heeds `selectTextOnFocus` only where a call gives the focus, and places its caret after this event.
          if (Platform.OS === 'ios') requestAnimationFrame(() => input.current?.setSelection(0, text.length));
        }}
        onSubmitEditing={() => {
          destinationEvents.searchKeyPressed(origin, text);
          Keyboard.dismiss();
        }}
        placeholder={translate('hdb_destination_or_hotel')}
        placeholderTextColor={placeholderColor}
        returnKeyType="search"
        selectTextOnFocus
        // Otherwise the search key of a multi-line input starts a new line.
        submitBehavior="blurAndSubmit"
        style={[styles.input, noOutline]}
        value={text}
      />
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  /** Answers a finger beside the line, which would close the panel and lose the text. */
  area: { flex: 1, height: TOUCH_SIZE, flexDirection: 'row', alignItems: 'center' },
  input: {
    flex: 1,
    // One line of a long name: the input would grow with its text, out of the field. A taller line would stand
    // askew once the text has scrolled to the caret.
    height: tokens.lineHeightSm,
    lineHeight: tokens.lineHeightSm,
    padding: 0,
    color: colors.textPrimaryColor,
    fontFamily: tokens.fontFamily,
    fontSize: tokens.fontSizeBase,
  },
});

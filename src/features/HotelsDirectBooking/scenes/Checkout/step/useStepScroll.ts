import { useEffect, useMemo, useRef } from 'react';
import type { ScrollView, View } from 'react-native';
import { leadReaderTo } from '@/shared/kit/leadReader';
import { tokens } from '@/shared/kit/tokens';
import type { FocusService } from '../../../components/checkoutForms/fields/focusService';

/** The field's label stands above it, and a word about the section above that. */
const ROOM_ABOVE_FIELD = 2 * tokens.spacingXxl;
/** Until the field has come into view: Android's screen reader can't be led to one that is out of sight. */
const SCROLL_TIME = 300;

/** The path of a field in the form, or the native view of another one. */
type Field = string | View | null | undefined;

/** Moves a step's content to where the traveller has to look. */
export const useStepScroll = (focusService: FocusService) => {
  const scrollView = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const scroll = useMemo(() => {
    const find = (field: Field) =>
      typeof field === 'string' ? (focusService.refs[field] as unknown as View | undefined) : field;
    /** Measured from the top of everything that scrolls, so that the field shows on small phones, too. */
    const toField = (field: Field, elseTo?: Field) =>
      setTimeout(() => {
        const view = find(field) ?? find(elseTo);
        if (!view || !content.current) return;
        view.measureLayout(content.current, (_x, y) =>
          scrollView.current?.scrollTo({ y: Math.max(0, y - ROOM_ABOVE_FIELD) }),
        );
      });
    return {
      toTop: () => scrollView.current?.scrollTo({ y: 0, animated: false }),
      /** Once what has just been added stands there: Android scrolls before it lays out what the same frame brings. */
      toEnd: () => setTimeout(() => setTimeout(() => scrollView.current?.scrollToEnd())),
      toField,
      /**
       * Leads a screen reader there, too. It reads each message out only once, and would answer the next refused press
       * with silence.
       */
      toMistake: (field: Field) => {
        toField(field);
        setTimeout(() => leadReaderTo(find(field)), SCROLL_TIME);
      },
    };
  }, [focusService]);
  useEffect(() => focusService.showWith(scroll.toField), [focusService, scroll]);
  return { scrollView, content, scroll };
};

export type StepScroll = ReturnType<typeof useStepScroll>['scroll'];

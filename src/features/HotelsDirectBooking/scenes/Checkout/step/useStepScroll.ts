import { useEffect, useMemo, useRef } from 'react';
import type { ScrollView, View } from 'react-native';
import { tokens } from '@/shared/kit/tokens';
import type { FocusService } from '../../../components/checkoutForms/fields/focusService';

/** The field's label stands above it, and a word about the section above that. */
const ROOM_ABOVE_FIELD = 2 * tokens.spacingXxl;

/** Moves a step's content to where the traveller has to look. */
export const useStepScroll = (focusService: FocusService) => {
  const scrollView = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const scroll = useMemo(
    () => ({
      toTop: () => scrollView.current?.scrollTo({ y: 0, animated: false }),
      /** Once what has just been added stands there. */
      toEnd: () => setTimeout(() => scrollView.current?.scrollToEnd()),
      /** Measured from the top of everything that scrolls, so that the field shows on small phones, too. */
      toField: (path: string) =>
        setTimeout(() => {
          const field = focusService.refs[path] as unknown as View | undefined;
          if (!field || !content.current) return;
          field.measureLayout(content.current, (_x, y) =>
            scrollView.current?.scrollTo({ y: Math.max(0, y - ROOM_ABOVE_FIELD) }),
          );
        }),
    }),
    [focusService],
  );
  useEffect(() => focusService.showWith(scroll.toField), [focusService, scroll]);
  return { scrollView, content, scroll };
};

export type StepScroll = ReturnType<typeof useStepScroll>['scroll'];

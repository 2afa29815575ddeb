import type { ComponentType } from 'react';
import { requireNativeComponent, type ViewProps } from 'react-native';

/** The names under which the host registers views of its own. */
export type HostViewName = 'NativeHotelCard' | 'AndroidLMRDialogView';

const views = new Map<HostViewName, ComponentType<ViewProps>>();

/** The framework refuses to register the same view twice, so each is made once, when it is first drawn. */
export const hostView = <Props extends object>(name: HostViewName): ComponentType<Props> => {
  const view = views.get(name) ?? requireNativeComponent<ViewProps>(name);
  views.set(name, view);
  return view as ComponentType<Props>;
};

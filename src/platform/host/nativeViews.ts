import { memoize } from 'es-toolkit/function/memoize';
import type { ComponentType } from 'react';
import { requireNativeComponent, type ViewProps } from 'react-native';

/** The names under which the host registers views of its own. */
type HostViewName = 'NativeHotelCard' | 'AndroidLMRDialogView';

/** The framework refuses to register the same view twice, so each is made once, when it is first drawn. */
const registerView = memoize(
  (name: HostViewName): ComponentType<ViewProps> => requireNativeComponent<ViewProps>(name),
);

export const hostView = <Props extends object>(name: HostViewName) =>
  registerView(name) as ComponentType<Props>;

import type { ComponentType } from 'react';

/** Draws a component with what `transform` makes of its properties, and with nothing else of them. */
export const mapPropsHoc =
  <Given extends object, Mapped extends object>(transform: (properties: Given) => Mapped) =>
  (Component: ComponentType<Mapped>) => {
    const WithMappedProps = (properties: Given) => <Component {...transform(properties)} />;
    WithMappedProps.displayName = `mapProps(${Component.displayName || Component.name})`;
    return WithMappedProps;
  };

/**
 * Lists the alert types and checks combinations of properties that the types of single properties
 * don't rule out. A check returns its `Error` instead of throwing it, and `false` when all is
 * well.
 */
export const ALERT_TYPES = {
  primary: 'primary',
  success: 'success',
  warn: 'warn',
  error: 'error',
  neutral: 'neutral',
  event: 'event',
} as const;

type Props = Readonly<Record<string, unknown>>;
/** `false` when the properties pass. */
type PropCheck = (props: Props, propName: string, componentName: string) => Error | false;

const failure = (props: Props, propName: string, componentName: string, reason = '') =>
  new Error(
    `Invalid prop \`${propName}\` with value \`${props[propName]}\` supplied to \`${componentName}\`.${reason}`,
  );

/**
 * Only `null` and `undefined` count as no children; an empty string, 0 or `false` counts as some.
 */
const hasChildren = ({ children }: Props) => children !== null && children !== undefined;

export const dismissablePropType: PropCheck = (props, propName, componentName) =>
  Boolean(props[propName]) &&
  hasChildren(props) &&
  failure(
    props,
    propName,
    componentName,
    ' Banner alert cannot be expanded to show children if it is dismissable.',
  );

export const toggleExpandedButtonLabelPropType: PropCheck = (props, propName, componentName) =>
  !props[propName] && hasChildren(props) && failure(props, propName, componentName);

/**
 * Reads `dismissable` by its fixed name, since `propName` is the label under check here.
 */
export const dismissableLabelPropType: PropCheck = (props, propName, componentName) =>
  Boolean(props.dismissable) && !props[propName] && failure(props, propName, componentName);

export const propTypes = {
  dismissable: dismissablePropType,
  dismissButtonLabel: dismissableLabelPropType,
  toggleExpandedButtonLabel: toggleExpandedButtonLabelPropType,
};

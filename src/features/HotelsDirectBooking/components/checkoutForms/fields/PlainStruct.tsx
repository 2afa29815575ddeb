import type { GroupProperties } from './fieldProperties';

/** Fields below each other. */
export const PlainStruct = ({ order, inputs }: GroupProperties) => order.map(name => inputs[name]);

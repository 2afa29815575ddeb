import type { DescMessage, Message, MessageShape } from '@bufbuild/protobuf';
import type { PackageTypes } from './generated/packages';

export type PackageName = keyof PackageTypes;

type Schemas<P extends PackageName> = {
  [K in keyof PackageTypes[P] as K extends `${infer Name}Schema`
    ? PackageTypes[P][K] extends DescMessage
      ? Name
      : never
    : never]: PackageTypes[P][K];
};

export type MessageName<P extends PackageName> = string & keyof Schemas<P>;

/** The host fills these when it sends the event on. */
type Envelope = 'header' | 'vastroReceiveTimestamp';

type FieldValue<T> = T extends bigint
  ? number | bigint
  : T extends Uint8Array
    ? Uint8Array
    : T extends readonly (infer Item)[]
      ? readonly FieldValue<Item>[]
      : T extends Message
        ? EventRecord<T>
        : T;

type EventRecord<T> = {
  readonly [K in Exclude<keyof T, '$typeName' | '$unknown' | Envelope>]?: FieldValue<T[K]> | null;
};

/**
 * What an event builder may give for a message: `MiniEvent<'hotels_frontend', 'HotelsAction'>`.
 *
 * Every value that is given is written, 0, false and '' included. Leave a field out, or give undefined or
 * null, and it is not written.
 */
export type MiniEvent<
  P extends PackageName,
  M extends MessageName<P>,
> = Schemas<P>[M] extends infer Schema extends DescMessage ? EventRecord<MessageShape<Schema>> : never;

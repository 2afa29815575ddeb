import { BinaryWriter, WireType } from '@bufbuild/protobuf/wire';
import { type Field, fieldsOf, findMessage } from './messages';
import { scalars } from './scalars';

type FieldRecord = Record<string, unknown>;

const isGiven = (value: unknown) => value !== undefined && value !== null;
const isRecord = (value: unknown): value is FieldRecord => typeof value === 'object' && value !== null;

const writeMap = (writer: BinaryWriter, number: number, entries: FieldRecord) => {
  for (const [key, value] of Object.entries(entries)) {
    if (!isGiven(value)) continue;
    writer.tag(number, WireType.LengthDelimited).fork();
    writer.tag(1, WireType.LengthDelimited).string(key);
    writer.tag(2, WireType.LengthDelimited).string(String(value));
    writer.join();
  }
};

const writeValue = (writer: BinaryWriter, { number, type }: Field, value: unknown) => {
  const scalar = scalars[type];
  if (scalar?.accepts(value)) scalar.write(writer.tag(number, scalar.wireType), value);
  if (!scalar && isRecord(value))
    writeRecord(writer.tag(number, WireType.LengthDelimited).fork(), type, value).join();
};

const writeList = (writer: BinaryWriter, field: Field, items: unknown[]) => {
  const scalar = scalars[field.type];
  if (!scalar || scalar.wireType === WireType.LengthDelimited) {
    for (const item of items) writeValue(writer, field, item);
    return;
  }
  const accepted = items.filter(scalar.accepts);
  if (accepted.length === 0) return;
  writer.tag(field.number, WireType.LengthDelimited).fork();
  for (const item of accepted) scalar.write(writer, item);
  writer.join();
};

const writeField = (writer: BinaryWriter, field: Field, value: unknown) => {
  if (field.type === 'map') {
    if (isRecord(value)) writeMap(writer, field.number, value);
  } else if (field.isList) {
    if (Array.isArray(value)) writeList(writer, field, value);
  } else writeValue(writer, field, value);
};

/** Asks the record for each field instead of walking its keys: those of an Error leave out its message. */
const writeRecord = (writer: BinaryWriter, message: string, record: FieldRecord): BinaryWriter => {
  for (const field of fieldsOf(message))
    if (Object.hasOwn(record, field.name) && isGiven(record[field.name]))
      writeField(writer, field, record[field.name]);
  return writer;
};

const encoder = new TextEncoder();
/** Handed over, because the writer's own would ask for a `TextDecoder` too, which phones haven't. */
const encodeUtf8 = (text: string) => encoder.encode(text);

/** The bytes of an event as the host delivers them. Throws at a name that the schema lacks. */
export const encodeMiniEvent = (packageName: string, messageName: string, record: object): Uint8Array =>
  writeRecord(
    new BinaryWriter(encodeUtf8),
    findMessage(packageName, messageName),
    record as FieldRecord,
  ).finish();

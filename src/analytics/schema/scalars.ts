import { type BinaryWriter, WireType } from '@bufbuild/protobuf/wire';

interface Scalar {
  wireType: WireType;
  /** Whether the field can hold the value at all. One that it can't is left out, and the event still goes. */
  accepts(value: unknown): boolean;
  write(writer: BinaryWriter, value: unknown): void;
}

const isNumeric = (value: unknown) =>
  typeof value === 'string'
    ? /^-?\d+(\.\d+)?$/.test(value)
    : typeof value === 'bigint' || Number.isFinite(value);

/** Without its fraction, and without loss where the value holds more digits than a number can. */
const toWhole = (value: unknown) => {
  if (typeof value === 'bigint') return value;
  return BigInt(typeof value === 'string' ? value.replace(/\..*/, '') : Math.trunc(Number(value)));
};

/**
 * How each type of field is written.
 *
 * Records carry what the back end and the host sent, whereas the writer throws at fractions, at negative counts
 * and at numbers out of range. So every number is first brought into the form of its field.
 */
export const scalars: Record<string, Scalar> = {
  int32: {
    wireType: WireType.Varint,
    accepts: isNumeric,
    write: (writer, value) => writer.int32(Number(value) | 0),
  },
  uint32: {
    wireType: WireType.Varint,
    accepts: isNumeric,
    write: (writer, value) => writer.uint32(Number(value) >>> 0),
  },
  sint32: {
    wireType: WireType.Varint,
    accepts: isNumeric,
    write: (writer, value) => writer.sint32(Number(value) | 0),
  },
  int64: {
    wireType: WireType.Varint,
    accepts: isNumeric,
    write: (writer, value) => writer.int64(BigInt.asIntN(64, toWhole(value))),
  },
  uint64: {
    wireType: WireType.Varint,
    accepts: isNumeric,
    write: (writer, value) => writer.uint64(BigInt.asUintN(64, toWhole(value))),
  },
  sint64: {
    wireType: WireType.Varint,
    accepts: isNumeric,
    write: (writer, value) => writer.sint64(BigInt.asIntN(64, toWhole(value))),
  },
  bool: {
    wireType: WireType.Varint,
    accepts: () => true,
    write: (writer, value) => writer.bool(Boolean(value)),
  },
  float: {
    wireType: WireType.Bit32,
    accepts: isNumeric,
    write: (writer, value) => writer.float(Math.fround(Number(value))),
  },
  double: {
    wireType: WireType.Bit64,
    accepts: isNumeric,
    write: (writer, value) => writer.double(Number(value)),
  },
  string: {
    wireType: WireType.LengthDelimited,
    accepts: value => typeof value !== 'object' && value !== undefined,
    write: (writer, value) => writer.string(String(value)),
  },
  bytes: {
    wireType: WireType.LengthDelimited,
    accepts: value => value instanceof Uint8Array,
    write: (writer, value) => writer.bytes(value as Uint8Array),
  },
};

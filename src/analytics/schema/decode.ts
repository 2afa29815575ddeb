import {
  createFileRegistry,
  type FileRegistry,
  fromBinary,
  type JsonValue,
  toJson,
} from '@bufbuild/protobuf';
import { base64Decode } from '@bufbuild/protobuf/wire';
import { FileDescriptorSetSchema } from '@bufbuild/protobuf/wkt';
import { image } from './generated/image';

let registry: FileRegistry | undefined;

/** The whole schema with all its names. For tests and the preview: the app itself never decodes. */
export const readSchema = (): FileRegistry => {
  registry ??= createFileRegistry(fromBinary(FileDescriptorSetSchema, base64Decode(image)));
  return registry;
};

/**
 * An event as the host received it, readable: enumerations by name, 64-bit numbers as text.
 *
 * @param eventName package and message, "hotels_frontend.HotelsAction"
 * @param payload the bytes, or their base64 text
 */
export const decodeMiniEvent = (eventName: string, payload: Uint8Array | string): JsonValue => {
  const message = readSchema().getMessage(eventName);
  if (!message) throw new Error(`${eventName} is no message of the schema.`);
  return toJson(message, fromBinary(message, typeof payload === 'string' ? base64Decode(payload) : payload));
};

import { BinaryWriter, WireType } from '@bufbuild/protobuf/wire';
import { MessageError } from './MessageError';
import type { Draft, Member, RecordClass } from './message';

const startField = (writer: BinaryWriter, { number }: Member, wireType: WireType) =>
  writer.uint32((number << 3) | wireType);

function writeNumber(writer: BinaryWriter, { kind }: Member, value: unknown): void {
  if (kind === 'bool') writer.bool(value as boolean);
  else if (kind === 'int32' || value === ((value as number) | 0)) writer.int32(value as number);
  else if (Number.isSafeInteger(value)) writer.int64(value as number);
  else throw new Error(`${value} is no whole number below 2^53`);
}

function writeValue(writer: BinaryWriter, member: Member, value: unknown): void {
  if (member.kind === 'text') startField(writer, member, WireType.LengthDelimited).string(value as string);
  else if (member.kind === 'record') {
    startField(writer, member, WireType.LengthDelimited).fork();
    writeRecord(writer, member.record!, value as object);
    writer.join();
  } else writeNumber(startField(writer, member, WireType.Varint), member, value);
}

function writeList(writer: BinaryWriter, member: Member, items: readonly unknown[]): void {
  if (member.kind === 'text' || member.kind === 'record') {
    for (const item of items) writeValue(writer, member, item);
  } else if (items.length > 0) {
    startField(writer, member, WireType.LengthDelimited).fork();
    for (const item of items) writeNumber(writer, member, item);
    writer.join();
  }
}

/** A field at its default is left out: it reads the same. */
function writeRecord(writer: BinaryWriter, type: RecordClass, record: object): void {
  for (const member of type.members) {
    const value = (record as Record<string, unknown>)[member.name];
    if (value === undefined || value === null || value === member.empty) continue;
    try {
      if (member.list) writeList(writer, member, value as readonly unknown[]);
      else writeValue(writer, member, value);
    } catch (fault) {
      throw MessageError.within(member.name, fault);
    }
  }
}

export function encode<T>(type: RecordClass<T>, name: string, record: Draft<T>): Uint8Array {
  const writer = new BinaryWriter();
  try {
    writeRecord(writer, type, record as object);
  } catch (fault) {
    throw MessageError.within(name, fault);
  }
  return writer.finish();
}

import { WireType } from '@bufbuild/protobuf/wire';
import { MessageError } from './MessageError';
import { fill, type Member, type RecordClass } from './message';
import { Reader } from './Reader';

const { LengthDelimited } = WireType;

function readValue(reader: Reader, { kind, record, isExact }: Member): unknown {
  switch (kind) {
    case 'int32':
      return reader.uint32() | 0;
    case 'int64':
      return reader.int64();
    case 'bool':
      return reader.uint32() !== 0;
    case 'text':
      return reader.text(isExact);
    case 'record':
      return readRecord(record!, reader, reader.end());
  }
}

/** A list of numbers may come in blocks or one by one. */
function readItems(reader: Reader, member: Member, wireType: WireType, items: unknown[]): void {
  if (wireType === member.wireType) {
    items.push(readValue(reader, member));
    return;
  }
  const end = reader.end();
  while (reader.position < end) items.push(readValue(reader, member));
}

function readRecord({ members }: RecordClass, reader: Reader, end: number): object {
  const values: unknown[] = new Array(members.length);
  let member: Member | undefined;
  try {
    while (reader.position < end) {
      member = undefined;
      const start = reader.position;
      const tag = reader.uint32();
      const wireType: WireType = tag & 7;
      const index = (tag >>> 3) - 1;
      member = members[index];
      if (member === undefined) reader.skip(start);
      else if (member.list && (wireType === member.wireType || wireType === LengthDelimited))
        readItems(reader, member, wireType, (values[index] ??= []) as unknown[]);
      else if (wireType === member.wireType) values[index] = readValue(reader, member);
      else reader.skip(start);
    }
    if (reader.position > end) throw new Error('runs over the end of its record');
  } catch (fault) {
    throw member ? MessageError.within(member.name, fault) : fault;
  }
  return fill({}, members, values);
}

/** Every field of the record can be read, whether the body carried it or not; fields it does not know are passed over. */
export function decode<T>(
  type: RecordClass<T>,
  name: string,
  body: Uint8Array,
  transcribe?: (text: string) => string,
): T {
  try {
    return readRecord(type, new Reader(body, transcribe), body.length) as T;
  } catch (fault) {
    throw MessageError.within(name, fault);
  }
}

import protobuf from 'protobufjs';
import type { RecordClass } from '../wire';

const scalars = { int32: 'int32', int64: 'int64', bool: 'bool', text: 'string' };

/** The same record for an independent codec, which learns field names, numbers and kinds from the declaration. */
export function protobufTwin(type: RecordClass): protobuf.Type {
  const root = new protobuf.Root();
  const twins = new Map<RecordClass, protobuf.Type>();
  const add = (record: RecordClass): string => {
    const twin = twins.get(record) ?? new protobuf.Type(`Record${twins.size}`);
    if (twins.has(record)) return twin.name;
    twins.set(record, twin);
    for (const { name, number, kind, list, record: inner } of record.members) {
      const type = kind === 'record' ? add(inner!) : scalars[kind];
      twin.add(new protobuf.Field(name, number, type, list ? 'repeated' : undefined));
    }
    root.add(twin);
    return twin.name;
  };
  return root.lookupType(add(type));
}

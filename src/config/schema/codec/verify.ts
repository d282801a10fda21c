import { ByteBuffer } from 'flatbuffers';
import type { Field } from './fields';
import type { Table } from './table';

const maxDepth = 32;

/** Whatever a record only points to: a text, another record, a list. */
interface Link {
  readonly name: string;
  readonly field: Exclude<Field, { kind: 'number' | 'bool' }>;
  readonly offset: number;
}

/** What the records that share a vtable have in common. */
interface Layout {
  readonly size: number;
  readonly links: readonly Link[];
}

/**
 * Follows every offset of a file before anybody reads it, so that a truncated or corrupted one is refused as a whole.
 * Its time is bounded by the length of the file, whatever the offsets say.
 */
export function verify(root: Table, bytes: Uint8Array): void {
  new Check(root, bytes).run();
}

class Check {
  private readonly buffer: ByteBuffer;
  private readonly layouts = new Map<Table, Map<number, Layout>>();
  private steps = 0;

  constructor(
    private readonly root: Table,
    private readonly bytes: Uint8Array,
  ) {
    this.buffer = new ByteBuffer(bytes);
  }

  run() {
    this.need(0, 4, this.root.title);
    this.record(this.root, this.buffer.readUint32(0), 0);
  }

  private record(table: Table, at: number, depth: number) {
    this.need(at, 4, table.title);
    const { size, links } = this.layout(table, at - this.buffer.readInt32(at));
    this.need(at, size, table.title);
    for (const { name, field, offset } of links) {
      const target = this.target(at + offset, name);
      if (field.kind === 'text') this.list(target, 1, name);
      else if (field.kind === 'record') this.nested(field.of(), target, depth, name);
      else if (field.kind === 'numbers') this.list(target, field.stored.size, name);
      else {
        const length = this.list(target, 4, name);
        for (let element = target + 4, end = element + 4 * length; element < end; element += 4) {
          if (field.kind === 'texts') this.list(this.target(element, name), 1, name);
          else this.nested(field.of(), this.target(element, name), depth, name);
        }
      }
    }
  }

  private nested(table: Table, at: number, depth: number, name: string) {
    if (depth === maxDepth) this.fail(name, at);
    this.record(table, at, depth + 1);
  }

  private layout(table: Table, at: number): Layout {
    let known = this.layouts.get(table);
    if (!known) this.layouts.set(table, (known = new Map()));
    let layout = known.get(at);
    if (!layout) known.set(at, (layout = this.readLayout(table, at)));
    return layout;
  }

  private readLayout(table: Table, at: number): Layout {
    this.need(at, 4, table.title);
    const entries = this.buffer.readInt16(at);
    const size = this.buffer.readInt16(at + 2);
    if (entries < 4 || size < 4) this.fail(table.title, at);
    this.need(at, entries, table.title);
    const links: Link[] = [];
    Object.entries(table.fields).forEach(([field, kind], slot) => {
      const entry = 4 + 2 * slot;
      const offset = entry + 2 <= entries ? this.buffer.readInt16(at + entry) : 0;
      if (offset === 0) return;
      const name = `${table.title}.${field}`;
      if (offset < 4 || offset + inlineSize(kind) > size) this.fail(name, at + entry);
      if (kind.kind !== 'number' && kind.kind !== 'bool') links.push({ name, field: kind, offset });
    });
    return { size, links };
  }

  /** Where the offset that lies at `at` leads. */
  private target(at: number, name: string): number {
    // Files do not share lists or records, so that an honest one has fewer offsets than bytes.
    if (++this.steps > this.bytes.length) this.fail(name, at);
    const target = at + this.buffer.readUint32(at);
    this.need(target, 4, name);
    return target;
  }

  /** Texts are lists of bytes. Answers the length. */
  private list(at: number, size: number, name: string): number {
    const length = this.buffer.readUint32(at);
    this.need(at + 4, length * size, name);
    if (at % size !== 0) this.fail(name, at);
    return length;
  }

  private need(at: number, size: number, name: string) {
    if (at < 0 || at + size > this.bytes.length) this.fail(name, at);
  }

  private fail(name: string, at: number): never {
    throw new Error(`${this.root.title}: corrupted file, ${name} at byte ${at} of ${this.bytes.length}`);
  }
}

function inlineSize(field: Field): number {
  if (field.kind === 'number') return field.stored.size;
  return field.kind === 'bool' ? 1 : 4;
}

import type { Field } from './fields';
import type { Table } from './table';

const maxDepth = 32;

/** Whatever a record only points to: a text, another record, a list. */
interface Link {
  readonly name: string;
  readonly field: Exclude<Field, { kind: 'number' | 'bool' }>;
  readonly offset: number;
}

interface Slot {
  readonly name: string;
  readonly field: Field;
  /** Bytes in the record itself. */
  readonly size: number;
}

/** What the records that share a vtable have in common. */
interface Layout {
  readonly at: number;
  readonly size: number;
  readonly links: readonly Link[];
}

/** The layouts met for a kind of record. Most records have the one of the record before. */
interface Kind {
  readonly title: string;
  readonly slots: readonly Slot[];
  readonly layouts: Map<number, Layout>;
  last?: Layout;
}

/**
 * Follows every offset of a file before anybody reads it, so that a truncated or corrupted one is refused as a whole.
 * Its time is bounded by the length of the file, whatever the offsets say.
 */
export function verify(root: Table, bytes: Uint8Array): void {
  new Check(root, bytes).run();
}

class Check {
  private readonly data: DataView;
  private readonly length: number;
  private readonly kinds = new Map<Table, Kind>();
  private steps = 0;

  constructor(
    private readonly root: Table,
    bytes: Uint8Array,
  ) {
    this.data = new DataView(bytes.buffer, bytes.byteOffset, bytes.length);
    this.length = bytes.length;
  }

  run() {
    this.need(0, 4, this.root.title);
    this.record(this.kind(this.root), this.data.getUint32(0, true), 0);
  }

  private kind(table: Table): Kind {
    let kind = this.kinds.get(table);
    if (!kind) this.kinds.set(table, (kind = { title: table.title, slots: slotsOf(table), layouts: new Map() }));
    return kind;
  }

  private record(kind: Kind, at: number, depth: number) {
    this.need(at, 4, kind.title);
    const vtable = at - this.data.getInt32(at, true);
    const { size, links } = kind.last?.at === vtable ? kind.last : this.layout(kind, vtable);
    this.need(at, size, kind.title);
    for (const { name, field, offset } of links) {
      const target = this.target(at + offset, name);
      if (field.kind === 'text') this.list(target, 1, name);
      else if (field.kind === 'record') this.nested(this.kind(field.of()), target, depth, name);
      else if (field.kind === 'numbers') this.list(target, field.stored.size, name);
      else {
        const end = target + 4 + 4 * this.list(target, 4, name);
        const kind = field.kind === 'records' ? this.kind(field.of()) : undefined;
        for (let element = target + 4; element < end; element += 4) {
          if (kind) this.nested(kind, this.target(element, name), depth, name);
          else this.list(this.target(element, name), 1, name);
        }
      }
    }
  }

  private nested(kind: Kind, at: number, depth: number, name: string) {
    if (depth === maxDepth) this.fail(name, at);
    this.record(kind, at, depth + 1);
  }

  private layout(kind: Kind, at: number): Layout {
    let layout = kind.layouts.get(at);
    if (!layout) kind.layouts.set(at, (layout = this.readLayout(kind, at)));
    kind.last = layout;
    return layout;
  }

  private readLayout({ title, slots }: Kind, at: number): Layout {
    this.need(at, 4, title);
    const entries = this.data.getInt16(at, true);
    const size = this.data.getInt16(at + 2, true);
    if (entries < 4 || size < 4) this.fail(title, at);
    this.need(at, entries, title);
    const links: Link[] = [];
    for (let i = 0, entry = 4; i < slots.length && entry + 2 <= entries; i++, entry += 2) {
      const offset = this.data.getInt16(at + entry, true);
      if (offset === 0) continue;
      const { name, field, size: taken } = slots[i];
      if (offset < 4 || offset + taken > size) this.fail(name, at + entry);
      if (field.kind !== 'number' && field.kind !== 'bool') links.push({ name, field, offset });
    }
    return { at, size, links };
  }

  /** Where the offset that lies at `at` leads. */
  private target(at: number, name: string): number {
    // Files do not share lists or records, so that an honest one has fewer offsets than bytes.
    if (++this.steps > this.length) this.fail(name, at);
    const target = at + this.data.getUint32(at, true);
    this.need(target, 4, name);
    return target;
  }

  /** Texts are lists of bytes. Answers the length. */
  private list(at: number, size: number, name: string): number {
    const length = this.data.getUint32(at, true);
    this.need(at + 4, length * size, name);
    if (at % size !== 0) this.fail(name, at);
    return length;
  }

  private need(at: number, size: number, name: string) {
    if (at < 0 || at + size > this.length) this.fail(name, at);
  }

  private fail(name: string, at: number): never {
    throw new Error(`${this.root.title}: corrupted file, ${name} at byte ${at} of ${this.length}`);
  }
}

const slotsOf = ({ title, fields }: Table): Slot[] =>
  Object.entries(fields).map(([name, field]) => ({ name: `${title}.${name}`, field, size: inlineSize(field) }));

function inlineSize(field: Field): number {
  if (field.kind === 'number') return field.stored.size;
  return field.kind === 'bool' ? 1 : 4;
}

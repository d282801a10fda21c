import { elements } from './elements';
import { type FindKey, findKey } from './findKey';
import { groupBy } from './groupBy';
import { emptyRow, open, type Row, type Table } from './schema';
import { TemplateBase } from './TemplateBase';

interface Records<T extends Table = Table> {
  readonly kind: 'records';
  readonly of: () => T;
}
type ReaderOf<F> = F extends Records<infer T> ? InstanceType<T> : never;
type ListName<F> = { [K in keyof F]: F[K] extends Records ? K : never }[keyof F] & string;

/** What files call the list of their rows. */
const ROWS = ['items', 'values', 'item'] as const;
type RowsName<F> = Extract<keyof F, (typeof ROWS)[number]>;

type RowOf<T extends Table> = ReaderOf<T['fields'][RowsName<T['fields']>]>;
type KeyOf<T extends Table> = Row<T> extends { keys?: readonly (infer K)[] } ? K : never;

/** A file's root record, asked for lists whose names are only known to the table. */
type Root = Readonly<Record<string, (index?: number) => unknown>>;

/**
 * What most tables are asked. An index is made with the first question that needs it, and so is the reader of a row,
 * which then stays the same object. A file that was not loaded answers like an empty one.
 */
export class Keyed<T extends Table, File extends string = string> extends TemplateBase {
  declare readonly name: File;
  protected dict: InstanceType<T>;
  /** The row that `plain` returns for an unknown key. */
  protected readonly nothing: RowOf<T>;
  /** The table's own list of its rows, in the order of the file. */
  protected readonly rows = this.lazily(() => Array.from({ length: this.length }, (_, i) => this.at(i)));
  private readonly _rowsName: string;
  private readonly _met = this.lazily((): RowOf<T>[] => new Array(this.length));
  private readonly _find = this.lazily(() => findKey(this.dict) as FindKey<KeyOf<T>>);

  constructor(
    /** The record that the file begins with. */
    readonly root: T,
    file: File,
  ) {
    super(file);
    this.dict = emptyRow(root);
    this._rowsName = ROWS.find(name => name in root.fields) ?? '';
    const rows = root.fields[this._rowsName];
    this.nothing = emptyRow(rows?.kind === 'records' ? rows.of() : root) as RowOf<T>;
  }

  override parse(): void {
    this.dict = open(this.root, this.buffer);
  }

  /** The row of a key; one that reads as its defaults for a key that the table lacks. */
  protected plain(key: KeyOf<T>): RowOf<T> {
    return this.guarded(key) ?? this.nothing;
  }

  /** The row of a key; null for a key that the table lacks. */
  protected guarded(key: KeyOf<T>): RowOf<T> | null {
    const position = this.position(key);
    return position < 0 ? null : this.at(position);
  }

  /** Where the entry of a key stands in the file, -1 for an unknown one. */
  protected position(key: KeyOf<T>): number {
    return this._find()(key);
  }

  /** The first row in the order of the file that passes. */
  protected first(test: (row: RowOf<T>) => boolean): RowOf<T> | null {
    return this.rows().find(test) ?? null;
  }

  protected last(test: (row: RowOf<T>) => boolean): RowOf<T> | null {
    return this.rows().findLast(test) ?? null;
  }

  /** A new list of the rows that pass, in the order of the file. */
  protected all(test: (row: RowOf<T>) => boolean = () => true): RowOf<T>[] {
    return this.rows().filter(test);
  }

  /** For a key that stands twice its later row, in the place of the first one. */
  protected allByKey(): RowOf<T>[] {
    return this.keys().map(key => this.plain(key));
  }

  /** The keys, each once. */
  protected keys(): KeyOf<T>[] {
    return [...new Set(this.list('keys') as KeyOf<T>[])];
  }

  /** How many rows the file has. */
  protected get length(): number {
    return Number((this.dict as Root)[`${this._rowsName}Length`]?.() ?? 0);
  }

  /** The rows by one of their values: each list in the order of the file, the values in that of their first row. */
  protected groupBy<K>(of: (row: RowOf<T>) => K): () => ReadonlyMap<K, RowOf<T>[]> {
    return this.lazily(() => groupBy(this.rows(), of));
  }

  /** One of several lists of records, for files that hold more than their rows. */
  protected records<K extends ListName<T['fields']>>(name: K): () => readonly ReaderOf<T['fields'][K]>[] {
    return this.lazily(() => this.list(name) as ReaderOf<T['fields'][K]>[]);
  }

  /** Calls `make` at the first use, and keeps the result until the file is loaded again. */
  protected lazily<V>(make: () => V): () => V {
    let source: unknown;
    let value: V;
    return () => {
      if (source !== this.dict) {
        value = make();
        source = this.dict;
      }
      return value;
    };
  }

  private list(name: string): unknown[] {
    return name in this.root.fields ? elements(this.dict as Root, name as never) : [];
  }

  private at(position: number): RowOf<T> {
    const met = this._met();
    return (met[position] ??= (this.dict as Root)[this._rowsName](position) as RowOf<T>);
  }
}

/** `class ItemTpl extends KeyedTable(tpl.ItemDict, 'item') { getItem(id: number) { return this.guarded(id); } }` */
export const KeyedTable = <T extends Table, File extends string>(root: T, file: File): (new () => Keyed<T, File>) =>
  class extends Keyed<T, File> {
    constructor() {
      super(root, file);
    }
  };

import { Keyed } from '#config/KeyedTable';
import { type ConfigFile, configFiles, type Table } from '#config/schema';
import { compile } from '#content/compiler/compile';
import type { World } from '#content/compiler/Feature';

/** The rows of a file, read like the client reads them: `row.name()`, `elements(row, 'rewards')`. */
class Rows<T extends Table> extends Keyed<T> {
  find(key: number | string) {
    return this.guarded(key as never);
  }

  get entries() {
    return this.rows();
  }
}

/** The tables of the configuration: the same bytes that the client loads. */
export class Content {
  private readonly files: ReadonlyMap<ConfigFile, Uint8Array>;
  private readonly opened = new Map<ConfigFile, Rows<Table>>();

  constructor(world: World) {
    this.files = compile(world).files;
  }

  /** `content.table('item').find(id)` */
  table<F extends ConfigFile>(file: F): Rows<(typeof configFiles)[F]> {
    let rows = this.opened.get(file);
    if (!rows) {
      rows = new Rows<Table>(configFiles[file], file);
      rows.save(this.files.get(file)!);
      rows.parse();
      this.opened.set(file, rows);
    }
    return rows as unknown as Rows<(typeof configFiles)[F]>;
  }

  /** 0 for an unknown one. */
  constant(name: string): number {
    return this.table('constant').find(name)?.value() ?? 0;
  }
}

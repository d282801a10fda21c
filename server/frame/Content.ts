import { loadedRows } from '#battle/loadedRows';
import { BattleTables } from '#battle/sim/BattleTables';
import type { ConfigFile } from '#config/configFiles';
import { byFile, TableSet } from '#config/TableSet';
import { compile } from '#content/compiler/compile';
import type { World } from '#content/compiler/Feature';

/** The client's tables, filled with the same bytes. The texts are not among them: the client words things itself. */
export class Content extends TableSet {
  /** The rows that fights read, each converted once. */
  readonly battleTables = new BattleTables(loadedRows(this));

  constructor(readonly world: World) {
    super();
    const { files } = compile(world);
    for (const [file, table] of byFile(this)) {
      table.save(files.get(file as ConfigFile)!);
      table.parse();
    }
  }
}

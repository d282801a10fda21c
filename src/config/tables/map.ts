import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';

export class ScriptFuncTpl extends KeyedTable(tpl.ScriptFuncDict, 'scriptFunc') {
  getScriptFuncConfigTpl(name: string) {
    return this.plain(name);
  }
}

export class DialogTpl extends KeyedTable(tpl.DialogTplDict, 'dialog') {
  getDialogDataTpl(id: number) {
    return this.plain(id);
  }
}

export class MapConfigTpl extends KeyedTable(tpl.MapConfigTplDict, 'mapConfig') {
  getMapConfigTpl(key: number) {
    return this.plain(key);
  }

  /** By the number of the chapter. */
  getMapConfigById(id: number) {
    return this.first(row => row.id() === id);
  }
}

export class MapEventTpl extends KeyedTable(tpl.MapEventDict, 'mapEvent') {
  getMapEventByMapIdEventID(mapId: number, eventId: number) {
    return this.plain(`${mapId}.${eventId}`);
  }

  /** The events of all maps, whichever is asked for: rows do not say where they belong. */
  getMapEventByMapIDList(_mapId: number) {
    return this.all();
  }
}

export class MapResourceTpl extends KeyedTable(tpl.MapResourceTplDict, 'mapResources') {
  getMapResourceById(id: number) {
    return this.plain(id);
  }
}

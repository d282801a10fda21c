/*
 * Reads the era's characters, fights, stages and box rewards. Character and stage ids tie the
 * tables together: a character leads to its stages and boxes, and a stage to its own boxes.
 */
import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';

export class EraCharacterTpl extends KeyedTable(tpl.EraCharacterTplDict, 'earCharacter') {
  getEraCharacterTpl(characterId: number) {
    return this.plain(characterId);
  }

  /** The characters that can be played: only the first one so far. */
  getAllEraCharacterTplList() {
    // `slice` also copes with an empty table, which gives an empty list.
    return this.rows().slice(0, 1);
  }
}

export class EraMapFightTpl extends KeyedTable(tpl.EraMapFightTplDict, 'eraFightMap') {
  getEraMapFightTpl(mapId: number, fightId: number) {
    // The map id is compared with `mapName`, and both fields must match.
    return this.first(row => row.mapName() === mapId && row.fightId() === fightId);
  }
}

export class EraStageRewardTpl extends KeyedTable(tpl.EraStageRewardTplDict, 'earReward') {
  getBoxStatus(boxId: number, stageId: number) {
    // If a stage lists the same box twice, the later row counts.
    return this.last(row => row.stageId() === stageId && row.boxId() === boxId);
  }

  getCharacterBoxTotal(characterId: number) {
    return this.all(row => row.characterId() === characterId);
  }

  getStageBoxTotal(stageId: number) {
    return this.all(row => row.stageId() === stageId);
  }
}

export class EraStageTpl extends KeyedTable(tpl.EraStageTplDict, 'earStage') {
  getEarStageTplByStageId(stageId: number) {
    return this.plain(stageId);
  }

  getEarCharacterStageList(characterId: number) {
    return this.all(row => row.characterId() === characterId);
  }

  getAllEraCharacterStageList() {
    return this.all();
  }
}

/*
 * Finds stages, waves and shop goods of the return ruins by id or by the stage or pool they belong
 * to. Single-row lookups scan for the last match, so a later row overrides an earlier one with the
 * same key.
 */
import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';

export class ReturnRuinsStageTpl extends KeyedTable(tpl.ReturnRuinsStageTplDict, 'returnStage') {
  getTplDataById(id: number) {
    return this.last(row => row.id() === id);
  }

  getReturnRuinsStageTpl() {
    return this.all();
  }
}

export class ReturnRuinsWavesTpl extends KeyedTable(tpl.ReturnRuinsWavesTplDict, 'returnWave') {
  getList() {
    return this.all();
  }

  getReturnRuinsWaveTpl(stageId: number, waveId: number) {
    return this.last(row => row.stageId() === stageId && row.waveId() === waveId);
  }

  getReturnRuinsWaveTplById(id: number) {
    return this.last(row => row.id() === id);
  }

  getStageAllWaves(stageId: number) {
    return this.all(row => row.stageId() === stageId);
  }

  /** The wave that ends a stage. */
  getStageLastRewards(stageId: number) {
    // Goes by table order and not by `waveId`: rows with waves 1, 3, 2 would give wave 2.
    return this.last(row => row.stageId() === stageId);
  }
}

export class ReturnRuinsShopTpl extends KeyedTable(tpl.ReturnRuinsShopTplDict, 'returnShop') {
  getPool(poolId: number) {
    return this.all(row => row.poolId() === poolId);
  }

  getReturnRuinsShopTpl(id: number) {
    return this.last(row => row.id() === id);
  }
}

import { EClimbType } from '#enums';
import type { ClimbInfo } from '#protocol/climb';
import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';

export const CAMP_MOUNTAINS = [EClimbType.WARRIOR, EClimbType.ZEN, EClimbType.TAOISM, EClimbType.CONFUCIANIST];
export const MOUNTAINS = [EClimbType.BUZHOU, ...CAMP_MOUNTAINS];
/** In place of a mountain: those of the camps together. */
export const ALL_CAMPS = -1;

/** How many layers a mountain shows at once. */
const SHOWN = 5;

/** A single reward counts as none. */
const hasSweepReward = (row: tpl.ClimbTpl) => row.sweepRewardLength() > 1;
const hasBox = (row: tpl.ClimbTpl) => row.extraDropLength() > 1;

export class ClimbTpl extends KeyedTable(tpl.ClimbDict, 'climb') {
  getTpl(type: EClimbType, layer: number) {
    return this.plain(`${type}_${layer}`);
  }

  getTplById(id: number) {
    return this.first(row => row.id() === id);
  }

  getTplByType(type: EClimbType) {
    return this.all(row => row.type() === type);
  }

  /** From the cleared layer on, the highest one first. */
  getFiveTplByType(type: EClimbType, reached?: Pick<ClimbInfo, 'climbId'>) {
    const cleared = this.getTplById(reached?.climbId ?? 0)?.layer() ?? 0;
    const ahead = this.getTplByType(type).filter(row => row.layer() >= cleared);
    return ahead.slice(0, SHOWN).sort((a, b) => b.layer() - a.layer());
  }

  /** From the last layer that can be swept on. */
  getSweepTplByType(type: EClimbType, layer: number) {
    const rows = this.getTplByType(type).filter(hasSweepReward);
    const last = rows.findLastIndex(row => row.layer() <= layer);
    return rows.slice(Math.max(0, last)).slice(0, SHOWN);
  }

  /** The layer from which on the main mountain can be swept. */
  getLeastSweep() {
    return this.first(row => row.type() === EClimbType.BUZHOU && hasSweepReward(row))?.layer();
  }

  /** The layers with a box. */
  getClearanceTplByType(type: EClimbType) {
    return this.getTplByType(type).filter(hasBox);
  }

  getNowClearanceTplByType(type: EClimbType, layer: number) {
    return this.getClearanceTplByType(type).find(row => row.layer() <= layer) ?? null;
  }

  getNextClearanceTplByType(type: EClimbType, layer: number) {
    return this.getClearanceTplByType(type).find(row => row.layer() > layer) ?? null;
  }

  getFirstFailDialogTpl() {
    return this.first(row => Boolean(row.failDialog()));
  }
}

export enum EMasteryKind {
  LEVEL = 1,
  TALENT = 2,
}

/** The mastery of line-ups. */
export class ClimbAttrTpl extends KeyedTable(tpl.ClimbAttrDict, 'climbAttr') {
  getTpl(id: number) {
    return this.plain(id);
  }

  getTalentTpl(type: number) {
    return this.ofKind(type, EMasteryKind.TALENT);
  }

  /** The level in force on a mountain and the next one. That of all mountains together follows the layer by itself. */
  getLayerTpl(type: number, layer: number, reached?: Pick<ClimbInfo, 'climbAttrId'>) {
    const levels = this.ofKind(type, EMasteryKind.LEVEL);
    if (layer === 0) return [null, levels[0] ?? null] as const;
    const isHeld = (row: tpl.ClimbAttrTpl) =>
      type === ALL_CAMPS ? row.layer() <= layer : row.id() <= (reached?.climbAttrId ?? 0);
    return [levels.findLast(isHeld) ?? null, levels.find(row => !isHeld(row)) ?? null] as const;
  }

  private ofKind(type: number, proficientType: EMasteryKind) {
    return this.all(row => row.type() === type && row.proficientType() === proficientType);
  }
}

export class ClimbAchievementTpl extends KeyedTable(tpl.ClimbAchievementDict, 'climbAchievement') {
  getTpl(id: number) {
    return this.plain(id);
  }

  getListTpl() {
    return this.all();
  }
}

export class ClimbUnlockTpl extends KeyedTable(tpl.ClimbUnlockDict, 'climbUnlock') {
  getTpl(type: EClimbType) {
    return this.plain(type);
  }
}

import type { BattleActionInfo, BattleSpellResult } from '#battle/sim/BattleActionInfo';
import type { AttrInfo } from '#config/values/AttrInfo';
import type { RoleSkillInfo } from '#config/values/RoleSkillInfo';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Component } from '#engine';
import { ESpellTargetType } from '#enums';
import { art } from '../art';
import { BattleEffectDisplayUtils } from '../display/BattleEffectDisplayUtils';
import type { BattleRoleItem } from '../fighters/BattleRoleItem';
import type { BattleRolePanel } from '../fighters/BattleRolePanel';
import { labelSpeed, speedNum } from '../scene/Waits';
import { numberLooksOf, plateLook, startAttrLook } from './numberLooks';
import type { LabelLook } from './RisingLabel';
import { RisingLabels } from './RisingLabels';

/** Where each kind of label starts above the feet, and the seconds that it has before the next of its kind. */
const LANES = {
  number: { y: 80, gap: 0.07 },
  word: { y: 32, gap: 0.3 },
  name: { y: 122, gap: 0.5 },
} as const;

/** All that rises from fighters: numbers, changed attributes, what a spell does, and the names of skills. */
export class BattleDamagePanel extends Component {
  static override readonly needs = [RisingLabels];

  /** The hit points that each caster has taken so far, by its grid. */
  readonly damageTotalMap = new Map<number, number>();

  get labels(): RisingLabels {
    return this.getComponent(RisingLabels)!;
  }

  playBattleDamageLabel(item: BattleRoleItem, result: BattleSpellResult, notDelay: boolean): void {
    const { casterPosIndex: caster, removeHP, buff } = result;
    if (removeHP) this.damageTotalMap.set(caster, (this.damageTotalMap.get(caster) ?? 0) + removeHP.hp);
    for (const look of numberLooksOf(result)) this.rise(item, look, 'number', notDelay);
    if (buff) this.playBattleAttr(item, buff.buffId);
  }

  playStartAttr(item: BattleRoleItem, attrInfo: AttrInfo): void {
    this.rise(item, startAttrLook(attrInfo), 'number', true);
  }

  playSkillName(item: BattleRoleItem, { name, fontColor, fontOutlineColor, fontColorType }: RoleSkillInfo): void {
    const ground = art.spellRibbon(fontColorType);
    this.rise(item, { text: name, fontSize: 20, color: fontColor, outlineColor: fontOutlineColor, ground }, 'name');
  }

  /** Names what a spell does besides hurting and healing. */
  playBattleSpellEffect(
    { spellId, casterPosIndex, targetsPosIndex }: BattleActionInfo,
    fighters: BattleRolePanel,
  ): void {
    for (const { effectType, targetType } of dal.battle.tables.skill(spellId)?.effects ?? []) {
      const { effectDisplayId, isAttackRoleItem } = BattleEffectDisplayUtils.getBattleEffectDisplayInfo(effectType);
      if (effectDisplayId === 0) continue;
      // An action does not say whom an effect with targets of its own has chosen.
      const isOnTargets = !isAttackRoleItem && targetType === ESpellTargetType.NONE;
      const look = plateLook(PathConfig.Img_Effect_Label.setValues(effectDisplayId));
      for (const grid of isOnTargets ? targetsPosIndex : [casterPosIndex]) {
        const item = fighters.getRoleItem(grid);
        if (item) this.rise(item, look, 'word');
      }
    }
  }

  clear(): void {
    this.damageTotalMap.clear();
    this.labels.clear();
  }

  private playBattleAttr(item: BattleRoleItem, buffId: number): void {
    const facts = dal.battle.tables.buff(buffId);
    if (!facts || !dal.battle.battleLogicEvents.attrValueBuffTypes.includes(facts.buffType)) return;
    for (const [id, value] of facts.attributes)
      this.rise(item, plateLook(PathConfig.Img_Buff_Label.setValues(`${id}_${Number(value > 0)}`)), 'word');
  }

  private rise(item: BattleRoleItem, look: LabelLook, lane: keyof typeof LANES, notDelay = false): void {
    const { y, gap } = LANES[lane];
    const stagger = { key: `${lane} ${item.grid}`, gap: gap / speedNum() };
    this.labels.speed = labelSpeed();
    this.labels.show(look, item.node.toWorld({ x: 0, y }), notDelay ? undefined : stagger);
  }
}

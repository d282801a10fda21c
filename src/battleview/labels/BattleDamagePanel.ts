import { CHEST } from '#art/effects/layers';
import type { BattleActionInfo, BattleSpellResult } from '#battle/sim/BattleActionInfo';
import type { AttrInfo } from '#config/values/AttrInfo';
import type { RoleSkillInfo } from '#config/values/RoleSkillInfo';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Component, type Node } from '#engine';
import { ESpellTargetType } from '#enums';
import { art } from '../art';
import { BattleEffectDisplayUtils } from '../display/BattleEffectDisplayUtils';
import { EffectLayerType } from '../display/BattleStepDisplayEnum';
import type { BattleRoleItem } from '../fighters/BattleRoleItem';
import type { BattleRolePanel } from '../fighters/BattleRolePanel';
import { sizeAmong } from '../fighters/places';
import { labelSpeed, speedNum } from '../scene/Waits';
import { actionSum } from './ActionSum';
import { numberLooksOf, PLATE, plateLook, SHORT, startAttrLook } from './numberLooks';
import type { LabelLook } from './RisingLabel';
import { RisingLabels } from './RisingLabels';

/**
 * Where each kind of label starts above the feet, the seconds that it has before the next of its kind, and how far it may
 * be pushed upwards. Numbers and words stand at the feet that they belong to: above them lies what strikes the body, and
 * then the face. Above the bar they would seem to be those of the fighter behind.
 */
const LANES = {
  number: { y: 10, gap: 0.07, reach: 62 },
  sign: { y: 64, gap: 0, reach: 62 },
  word: { y: 10, gap: PLATE, reach: 62 },
  name: { y: 170, gap: 0.5, reach: undefined },
} as const;
/** Where the numbers of a boss start: just above the place where blows land. */
const ABOVE_WOUND = CHEST + 45;
/** The sum stands in the open, above the lane, where no number ever comes; beside a boss it stands over its enemies. */
const SUM = { aboveLane: { x: 0, y: 352 }, besideBoss: { x: 174, y: 352 } };

/** All that rises from fighters: numbers, changed attributes, what a spell does, and the names of skills. */
export class BattleDamagePanel extends Component {
  static override readonly needs = [RisingLabels];

  /** The hit points that each caster has taken so far, by its grid. */
  readonly damageTotalMap = new Map<number, number>();

  private readonly _sum = actionSum.make();
  private _size = 1;

  get labels(): RisingLabels {
    return this.getComponent(RisingLabels)!;
  }

  /**
   * Begins the sum of an action that strikes these fighters. `centre` is the middle of the fight on the screen: measured
   * from the fighters, a close-up that has not quite ended would carry the sum off the screen.
   */
  beginSum(centre: Node, struck: readonly BattleRoleItem[], caster?: BattleRoleItem): void {
    if (struck.length === 0) return;
    this._size = sizeAmong(struck.length);
    const boss = [...struck, caster].find(item => item?.roleInfo.isBoss);
    const { x, y } = boss ? SUM.besideBoss : SUM.aboveLane;
    this._sum.begin(this.node.toLocal(centre.toWorld({ x: boss?.roleInfo.isSelf ? x : -x, y })));
  }

  /** Adds the results of one moment of the action. */
  addToSum(results: readonly BattleSpellResult[]): void {
    this._sum.add(results);
  }

  playBattleDamageLabel(item: BattleRoleItem, result: BattleSpellResult, notDelay: boolean): void {
    const { casterPosIndex: caster, removeHP, buff } = result;
    if (removeHP) this.damageTotalMap.set(caster, (this.damageTotalMap.get(caster) ?? 0) + removeHP.hp);
    const looks = numberLooksOf(result, !item.roleInfo.isAlive, this._size);
    for (const look of looks) this.rise(item, look, 'number', notDelay);
    // Words about the same fighter wait until its number has gone.
    if (looks.length > 0) this.labels.reserve(`word ${item.grid}`, SHORT / labelSpeed());
    if (buff) this.playBattleAttr(item, buff.buffId);
  }

  /** Shows an attribute that has changed at the opening. It lasts for `seconds`, until the next one comes. */
  playStartAttr(item: BattleRoleItem, attrInfo: AttrInfo, seconds: number): void {
    this.rise(item, startAttrLook(attrInfo, (seconds * labelSpeed()) / speedNum()), 'sign', true);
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

  protected override onLoad(): void {
    this.node.addChild(this._sum.node);
  }

  clear(): void {
    this.damageTotalMap.clear();
    this.labels.clear();
    this._sum.clear();
  }

  private playBattleAttr(item: BattleRoleItem, buffId: number): void {
    const facts = dal.battle.tables.buff(buffId);
    if (!facts || !dal.battle.battleLogicEvents.attrValueBuffTypes.includes(facts.buffType)) return;
    for (const [id, value] of facts.attributes)
      this.rise(item, plateLook(PathConfig.Img_Buff_Label.setValues(`${id}_${Number(value > 0)}`)), 'word');
  }

  private rise(item: BattleRoleItem, look: LabelLook, lane: keyof typeof LANES, notDelay = false): void {
    const { y, gap, reach } = LANES[lane];
    const isAtTheFeet = lane === 'number' || lane === 'word';
    // Names and words take turns, or they would pile up over the heads.
    const stagger = {
      key: `${lane === 'name' ? 'word' : lane} ${item.grid}`,
      gap: notDelay ? 0 : gap / (lane === 'word' ? labelSpeed() : speedNum()),
      isLatestOnly: lane === 'number',
    };
    // Where blows land: a body stands a little beside its place.
    const origin = isAtTheFeet ? item.getEffectLayer(EffectLayerType.TOP) : item.node;
    const at = origin.toWorld({ x: 0, y: isAtTheFeet && item.roleInfo.isBoss ? ABOVE_WOUND : y });
    this.labels.speed = labelSpeed();
    this.labels.show({ ...look, reach }, at, stagger);
  }
}

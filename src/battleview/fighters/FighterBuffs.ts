import type { BattleRoleInfo } from '#battle/flow/BattleRoleInfo';
import type { BattleBuffState } from '#battle/sim/BattleActionInfo';
import { isBuffEffective } from '#battle/sim/buffFacts';
import type { AttrInfo } from '#config/values/AttrInfo';
import { dal } from '#core/dal';
import { EBuffType } from '#enums';
import { ERoleSpineAniType } from './Figure';

/** An attribute that the opening of the battle has changed. */
export interface StartAttr {
  readonly attrInfo: AttrInfo;
  readonly spellId: number;
  /** The number of changes that share its icon. */
  readonly mergeNumber: number;
}

export type BuffIcon = { readonly attrInfo: StartAttr } | { readonly buffInfo: BattleBuffState };

/** What keeps a fighter from its main skill, the gravest first. */
const LOCKS = [EBuffType.FREEZE, EBuffType.STUN, EBuffType.SLEEP, EBuffType.SILENCE];

const rowOf = ({ buffId }: BattleBuffState) => dal.tploader.buffTpl.getBuffTpl(buffId);

/** The buffs of a fighter, as far as the screen has shown them, and how they change its look. */
export class FighterBuffs {
  private readonly buffMap = new Map<number, BattleBuffState>();
  private readonly startAttrs = new Map<string, StartAttr>();

  constructor(private readonly roleInfo: BattleRoleInfo) {}

  get ids(): number[] {
    return [...this.buffMap.keys()];
  }

  get lock(): EBuffType | undefined {
    const types = this.effective.map(buff => rowOf(buff)?.type());
    return LOCKS.find(type => types.includes(type));
  }

  get willRise(): boolean {
    return this.ids.some(id => dal.battle.checkReviveBuff(id));
  }

  /** Hit points that shields hold. One that stops whole hits counts hits, so it is left out. */
  get shield(): number {
    const shields = this.effective.filter(
      buff => dal.battle.hasShieldBuff([buff.buffId]) && rowOf(buff)?.type() !== EBuffType.SHIELD_BY_HITS,
    );
    return shields.reduce((sum, { value }) => sum + value, 0);
  }

  /** The stance that a buff demands; the weak one goes before all others. */
  get stance(): string | undefined {
    const stances = this.effective.map(buff => rowOf(buff)?.standDisplay() ?? '').filter(name => name && name !== '0');
    return stances.find(name => name === ERoleSpineAniType.XU_RUO) ?? stances[0];
  }

  get icons(): BuffIcon[] {
    const shown = this.effective.filter(buff => rowOf(buff)?.iconId() || dal.battle.switches.IsShowAllBuffIconId);
    return [
      ...Array.from(this.startAttrs.values(), attrInfo => ({ attrInfo })),
      ...shown.map(buffInfo => ({ buffInfo })),
    ];
  }

  add(buff: BattleBuffState): void {
    if (rowOf(buff)) this.buffMap.set(buff.buffId, buff);
    else console.warn('找不到buffTpl', buff.buffId);
  }

  remove(buffIds: readonly number[]): void {
    for (const id of buffIds) this.buffMap.delete(id);
  }

  replace(buffs: readonly BattleBuffState[]): void {
    this.buffMap.clear();
    for (const buff of buffs) this.add(buff);
  }

  /** Gains of one attribute share an icon, and so do its losses. */
  addStartAttr(item: StartAttr): void {
    const key = `${item.attrInfo.id}_${item.attrInfo.value > 0}`;
    const earlier = this.startAttrs.get(key)?.mergeNumber ?? 0;
    this.startAttrs.set(key, { ...item, mergeNumber: earlier + item.mergeNumber });
  }

  private get effective(): BattleBuffState[] {
    const { hp, maxHp } = this.roleInfo;
    return [...this.buffMap.values()].filter(({ buffId }) => {
      const facts = dal.battle.tables.buff(buffId);
      return facts && isBuffEffective(facts, hp / maxHp);
    });
  }
}

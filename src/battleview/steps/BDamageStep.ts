import { ESpellResultType } from '#battle/sim/wireEnums';
import { dal } from '#core/dal';
import { CommandType } from '../display/BattleStepDisplayEnum';
import type { StepCommand } from '../display/StepCommand';
import type { BattleRoleItem } from '../fighters/BattleRoleItem';
import { blowOf } from '../fighters/blows';
import { showResult, showResults } from '../fighters/showResult';
import type { BattleDamagePanel } from '../labels/BattleDamagePanel';
import { BBaseStep, numberList } from './BBaseStep';
import { changesHp, type Hit, scheduleHits } from './hits';

/** Shows the action's results hit by hit, and ends when all that the hits set off has ended. */
export class BDamageStep extends BBaseStep<CommandType.DAMAGE> {
  private hits: readonly Hit[] = [];
  private readonly unshown = new Set<Hit>();
  private unfinished = 0;

  protected onExecute(): void {
    const times = numberList(this.props.delayList);
    this.hits = scheduleHits(this.group.takeResults(), times.length, this.props.isRealMulti ?? false);
    this.unfinished = this.hits.length;
    for (const hit of this.hits) this.unshown.add(hit);
    if (this.hits.length === 0) this.complete();
    this.damagePanel.beginSum(this.group.battleWindow.field.centre, this.struck, this.attackRoleItem);
    for (const [slot, time] of times.entries()) this.waits.scaled(time, () => this.strike(slot));
  }

  override hurry(): void {
    const results = Array.from(this.unshown, hit => hit.result);
    this.unshown.clear();
    showResults(this.group.battleWindow, results);
  }

  private get damagePanel(): BattleDamagePanel {
    return this.group.battleWindow.battleDamagePanel;
  }

  /** Those whose hit points change. */
  private get struck(): BattleRoleItem[] {
    const grids = new Set(this.hits.flatMap(({ result }) => (changesHp(result) ? result.targetPosIndex : [])));
    return Array.from(grids, grid => this.battleRolePanel.getRoleItem(grid)).filter(item => !!item);
  }

  private strike(slot: number): void {
    const hits = Array.from(this.unshown).filter(hit => hit.slot === slot);
    this.damagePanel.addToSum(hits.map(({ result }) => result));
    for (const hit of hits) {
      this.unshown.delete(hit);
      const item = showResult(this.group.battleWindow, hit.result, hit.notDelay);
      const { removeHP } = hit.result;
      if (item && removeHP) this.attackRoleItem?.figure.hold(blowOf(removeHP, item.roleInfo.isAlive).hold);
      const commands = item && changesHp(hit.result) ? this.triggersOf(hit) : [];
      if (commands.length > 0) this.group.playTriggerGroup(commands, hit.result, () => this.finishHit());
      else this.finishHit();
    }
  }

  private triggersOf({ result, slot }: Hit): StepCommand[] {
    const isLoss = result.type === ESpellResultType.REMOVE_HP;
    const hurtsAnother = isLoss && result.targetPosIndex !== this.group.attackPosIndex;
    const isHurtSpell = dal.tploader.roleSpellTpl.getRoleSkillTpl(this.group.actionInfo?.spellId ?? 0).isHurtSpell();
    return (this.command.listeners ?? []).flatMap(({ event, command }) => {
      if (event !== 'trigger') return [];
      if ((command.type === CommandType.ACTION || isHurtSpell) && !hurtsAnother) return [];
      if (command.type !== CommandType.TRIGGER) return [command];
      if (!numberList(command.props?.triggerList).some(number => number === 0 || number === slot + 1)) return [];
      const inner = command.listeners?.map(listener => listener.command) ?? [];
      return inner.filter(({ type }) => isLoss || type !== CommandType.ACTION);
    });
  }

  private finishHit(): void {
    if (--this.unfinished > 0) return;
    for (const grid of new Set(this.hits.map(({ result }) => result.targetPosIndex)))
      this.battleRolePanel.getRoleItem(grid)?.checkRoleAliveState();
    this.complete();
  }
}

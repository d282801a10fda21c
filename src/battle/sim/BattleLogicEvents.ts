/*
 * Gathers the events of a battle in one hub, next to lists of buff types and a map of creatures by
 * grid. Whoever causes something triggers the matching event, as a cast does through
 * triggerSpellEvent, and the listeners attached to it react. Two clean-ups differ in reach: the
 * one between waves drops the listeners of two events, the full one detaches those of all.
 */
import { Event } from '#core/Event';
import { EBuffType } from '#enums';
import type { BattleActionInfo, BattleBuffUpdateInfo, BattleStartAttrInfo } from './BattleActionInfo';
import type { BattleCreature } from './BattleCreature';
import type { BattleQueueEntry, BattleSettleInfo, BattleTurnInfo, EBattleActionType } from './BattleInterface';
import type { BattleBuffHitInfo, BattleTriggerInfo, EBattleSpellTriggerType } from './BattleTriggerInfo';
import { InvokeCounters } from './InvokeCounters';

/** The events by which the simulation reports to the screen, and by which fighters learn what the others do. */
export class BattleLogicEvents extends InvokeCounters {
  readonly syncCreatureEvent = new Event<[creatures: readonly BattleCreature[]]>(this);
  readonly attrUpEvent = new Event<[attrs: readonly BattleStartAttrInfo[], actions: readonly BattleActionInfo[]]>(this);
  readonly turnBeginEvent = new Event<[turn: BattleTurnInfo]>(this);
  readonly actionQueueEvent = new Event<[queue: readonly BattleQueueEntry[]]>(this);
  readonly actionBroadcastEvent = new Event<[actions: readonly BattleActionInfo[], type: EBattleActionType]>(this);
  readonly buffUpdateEvent = new Event<[updates: readonly BattleBuffUpdateInfo[]]>(this);
  readonly virtualHumanUpdateEvent = new Event<[grid: number, anger: number]>(this);
  readonly turnEndEvent = new Event(this);
  readonly settleEvent = new Event<[settleInfo: BattleSettleInfo]>(this);
  readonly stopEvent = new Event(this);
  /**
   * A finished main skill or normal attack comes through here twice, first under its own trigger
   * type and then as USE_SPELL, so a listener has to tell the types apart.
   */
  readonly triggerSpellEvent = new Event<[type: EBattleSpellTriggerType, info: BattleTriggerInfo]>(this);
  readonly buffHitEvent = new Event<[info: BattleBuffHitInfo]>(this);

  /** Shields absorb in this order. */
  readonly shieldBuffTypes: readonly EBuffType[] = [
    EBuffType.SHIELD_BY_CASTER_FORCE,
    EBuffType.SHIELD_BY_DAMAGE,
    EBuffType.SHIELD_BY_CASTER_MAX_HP,
    EBuffType.SHIELD_BY_PARAMS,
    EBuffType.SHIELD_BY_HEALING,
    EBuffType.SHIELD_BY_HITS,
  ];
  readonly reviveBuffTypes: readonly EBuffType[] = [EBuffType.REVIVE];
  readonly killValueBuffTypes: readonly EBuffType[] = [EBuffType.HIT_MORE_PER_HIT];
  readonly checkEffectiveBuffTypes: readonly EBuffType[] = [EBuffType.PROPERTY_CHANGE_IF_LOW_HP];
  readonly attrValueBuffTypes: readonly EBuffType[] = [EBuffType.PROPERTY_CHANGE];

  readonly combinationVirtualHumanMap = new Map<number, BattleCreature>();

  actionBroadcast(actions: readonly BattleActionInfo[], type: EBattleActionType): void {
    this.actionBroadcastEvent.trigger(actions, type);
  }

  /**
   * Adds to the anger of the creature on that grid and reports the new total, not the gain: at 90
   * of 100, an amount of 25 sends 100. A grid without a creature is passed over silently, while a
   * full one is still reported.
   */
  updateCombinationVirtualHumanAnger(grid: number, amount: number): void {
    const property = this.combinationVirtualHumanMap.get(grid)?.property;
    if (!property) return;
    property.mp = Math.min(property.mp + amount, property.maxMp);
    this.virtualHumanUpdateEvent.trigger(grid, property.mp);
  }

  /** Forgets an earlier wave. The listeners of the screen stay: it may show the next wave as well. */
  cleanWave(): void {
    this.cleanInfo();
    this.combinationVirtualHumanMap.clear();
    // Listeners left from the old wave would go on answering casts and buff hits in the next one.
    this.triggerSpellEvent.detachAll();
    this.buffHitEvent.detachAll();
  }

  cleanEvent(): void {
    // Walks the fields of the instance itself, so a new event field is covered without being
    // listed here; the arrays and the map fail the instanceof check.
    for (const event of Object.values(this)) if (event instanceof Event) event.detachAll();
  }
}

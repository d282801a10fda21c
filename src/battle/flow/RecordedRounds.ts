/*
 * Translates between the objects of the simulation and the messages that a wave is kept in. The
 * record functions go one way and the play functions the other, and a buff update nests results
 * and actions, so it reuses the converters for both. Messages fill unused fields with null or an
 * empty list, while simulation results leave them out. Recording copies lists and buffs; playing
 * back hands on some of the record's own objects.
 */
import type { FightActionInfo, FightActionResult, FightBuffUpdate, FightRoundsInfo } from '#protocol/fight';
import type { BattleActionInfo, BattleBuffUpdateInfo, BattleSpellResult } from '../sim/BattleActionInfo';

// A wave is reported, stored and played back in the form of the messages.

export const emptyRounds = (): FightRoundsInfo => ({ openAttrs: [], openSkill: [], round: [] });

/**
 * The list of targets is copied, so a later change to the simulation's list does not reach the
 * record.
 */
export const recordAction = (action: BattleActionInfo): FightActionInfo => ({
  spellId: action.spellId,
  casterPosIndex: action.casterPosIndex,
  targetsPosIndex: [...action.targetsPosIndex],
  results: action.results.map(recordResult),
  isUseAngerSpell: action.isUseAngerSpell,
  angerSpellCost: action.isAngerSpellCost,
});

/** Only the first fact that a result carries is kept. */
function recordResult(result: BattleSpellResult): FightActionResult {
  const { addHP, removeHP, addMP, removeMP, buff, removeBuffIdList } = result;
  const entry: FightActionResult = {
    type: result.type,
    casterPosIndex: result.casterPosIndex,
    targetPosIndex: result.targetPosIndex,
    addHP: null,
    removeHP: null,
    addMP: null,
    removeMP: null,
    buff: null,
    removeBuffIdList: [],
  };
  // The order of the branches decides which fact is kept: a result with both addHP and buff is
  // recorded with addHP alone, and its buff stays null.
  if (addHP) entry.addHP = { type: addHP.type, value: addHP.hp };
  else if (removeHP) {
    // The names differ between the two forms: hp becomes value and shieldValue becomes shield.
    // playResult has to reverse exactly this.
    const { type, hp: value, shieldValue: shield, isCrit, isRestrain, resistanceSpellId } = removeHP;
    entry.removeHP = { type, value, shield, isCrit, isRestrain, resistanceSpellId };
  } else if (addMP) entry.addMP = { type: addMP.type, value: addMP.mp };
  else if (removeMP) entry.removeMP = { type: removeMP.type, value: removeMP.mp };
  else if (buff) entry.buff = { ...buff };
  else if (removeBuffIdList) entry.removeBuffIdList = [...removeBuffIdList];
  return entry;
}

/**
 * The buffs are copied one level deep; objects nested inside a buff would still be shared.
 */
export const recordBuffUpdate = (update: BattleBuffUpdateInfo): FightBuffUpdate => ({
  posIndex: update.targetGrid,
  buffs: update.buffs.map(buff => ({ ...buff })),
  buffResult: update.results.map(recordResult),
  action: update.actions.map(recordAction),
});

/**
 * targetsPosIndex is the record's own array, not a copy, so a listener that changed it would alter
 * the next playback too.
 */
export const playAction = (action: FightActionInfo): BattleActionInfo => ({
  spellId: action.spellId,
  casterPosIndex: action.casterPosIndex,
  targetsPosIndex: action.targetsPosIndex,
  results: action.results.map(playResult),
  isUseAngerSpell: action.isUseAngerSpell,
  isAngerSpellCost: action.angerSpellCost,
});

function playResult(entry: FightActionResult): BattleSpellResult {
  const { type, casterPosIndex, targetPosIndex, addHP, removeHP, addMP, removeMP, buff, removeBuffIdList } = entry;
  // The part common to all results. Only the fact that was recorded is added to it, so the others
  // stay undefined and not null.
  const about = { type, casterPosIndex, targetPosIndex };
  if (addHP) return { ...about, addHP: { type: addHP.type, hp: addHP.value } };
  if (removeHP) {
    // The rest carries type, isCrit, isRestrain and resistanceSpellId over unchanged.
    const { value: hp, shield: shieldValue, ...rest } = removeHP;
    return { ...about, removeHP: { ...rest, hp, shieldValue } };
  }
  if (addMP) return { ...about, addMP: { type: addMP.type, mp: addMP.value } };
  if (removeMP) return { ...about, removeMP: { type: removeMP.type, mp: removeMP.value } };
  if (buff) return { ...about, buff };
  // An empty list stands for no removal, so a result that was recorded with an empty
  // removeBuffIdList comes back without that field.
  return removeBuffIdList.length > 0 ? { ...about, removeBuffIdList } : about;
}

/**
 * The buffs are passed on as the record holds them, while results and actions are converted into
 * new objects.
 */
export const playBuffUpdate = (update: FightBuffUpdate): BattleBuffUpdateInfo => ({
  targetGrid: update.posIndex,
  buffs: update.buffs,
  results: update.buffResult.map(playResult),
  actions: update.action.map(playAction),
});

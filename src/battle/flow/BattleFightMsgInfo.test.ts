/*
 * Checks how a wave's record is filled, closed and sent. The save methods are called by hand in
 * the order a simulation would use, and the tests then look at where each entry ended up. Further
 * cases cover the result taken from a server, the end computed on the client, and the splitting of
 * rounds into frames by reportWave. All of them share one begin record with fighters on grids 0, 1
 * and 9.
 */
import { expect, test, vi } from 'vitest';
import type { FightRoundInfo } from '#protocol/fight';
import { EBattleActionType } from '../sim/BattleInterface';
import { EBattleQueueType, ESpellResultRemoveHpType, ESpellResultType } from '../sim/wireEnums';
import { beginRecord } from '../testing/battlefield';
import { BattleFightMsgInfo, EBattleStartType } from './BattleFightMsgInfo';
import { reportWave } from './reportWave';

/**
 * The odd 801 is deliberate: half of it is not whole, so the rebuilt list below shows that halving
 * rounds down.
 */
const begin = beginRecord({ fighters: { 0: { hp: 801 }, 1: {}, 9: { hp: 600 } } });
const action = (spellId: number) => ({
  spellId,
  casterPosIndex: 0,
  targetsPosIndex: [9],
  results: [],
  isUseAngerSpell: false,
  isAngerSpellCost: false,
});
const update = (targetGrid: number) => ({ targetGrid, buffs: [], results: [], actions: [] });
const queued = { grid: 0, type: EBattleQueueType.ATTACK };

test('buff updates go to the action before them, and those that open a turn to the turn before', () => {
  const wave = new BattleFightMsgInfo(begin);
  wave.saveRoundsMsgRoundIndex(1);
  // Comes before any queue entry exists, so the anger has to wait and is expected in the entry
  // saved next.
  wave.saveVirtualHuman(50, 10);
  wave.saveRoundsMsgSequence(queued);
  wave.saveRoundsMsgAction(action(1), EBattleActionType.NORMAL);
  wave.saveActionBuffUpdate([update(9)]);
  wave.saveActionBuffUpdate([update(10)]);
  wave.saveRoundsMsgAction(action(2), EBattleActionType.TURN_END);
  // This sets the turn's buffs as a whole. The update for grid 1, saved after turn 2 has opened,
  // is then appended to it, which gives grids 0 and 1 in that order.
  wave.saveTurnBuffUpdate([update(0)]);
  wave.saveRoundsMsgRoundIndex(2);
  wave.saveRoundsMsgAction(action(3), EBattleActionType.TURN_BEGIN);
  // Turn 2 has a start action but no queue entry yet. The update therefore goes to turn 1, and the
  // buffs of turn 2 stay empty.
  wave.saveActionBuffUpdate([update(1)]);
  const [first, second] = wave.roundInfo.round;
  expect(first.actionSequence[0]).toMatchObject({
    posIndex: 0,
    action: [{ spellId: 1 }],
    buffs: [{ posIndex: 9 }, { posIndex: 10 }],
    otherUnitAnger: [{ posIndex: 50, anger: 10 }],
  });
  expect(first).toMatchObject({ endAction: [{ spellId: 2 }], buffs: [{ posIndex: 0 }, { posIndex: 1 }] });
  expect(second).toMatchObject({ startAction: [{ spellId: 3 }], buffs: [] });
});

test('of a result only the first fact is kept', () => {
  const wave = new BattleFightMsgInfo(begin);
  const removeHP = {
    type: ESpellResultRemoveHpType.SKILL,
    hp: 5,
    shieldValue: 2,
    isCrit: true,
    isRestrain: false,
    resistanceSpellId: 0,
  };
  const buff = { buffId: 1, num: 1, value: 0 };
  // One result carries both a loss of hit points and a buff. The record keeps the loss, with hp as
  // value and shieldValue as shield, and the buff comes out as null.
  const results = [{ type: ESpellResultType.REMOVE_HP, casterPosIndex: 0, targetPosIndex: 9, removeHP, buff }];
  wave.saveRoundsOpenSkillMsg([], [{ ...action(1), results }]);
  expect(wave.roundInfo.openSkill[0].results[0]).toMatchObject({ removeHP: { value: 5, shield: 2 }, buff: null });
});

test('a wave that is only shown records nothing, nor does one without a turn', () => {
  // With this start type the save methods return at once, so not even the turn is created.
  const shown = new BattleFightMsgInfo(begin, { startType: EBattleStartType.SERVER });
  shown.saveRoundsMsgRoundIndex(1);
  shown.saveRoundsMsgSequence(queued);
  expect(shown.roundInfo.round).toEqual([]);
  const early = new BattleFightMsgInfo(begin);
  // Silences the expected warning and captures its text. It is restored at the end so that later
  // tests see the real console.
  const warnings = vi.spyOn(console, 'warn').mockImplementation(() => {});
  early.saveRoundsMsgSequence(queued);
  expect(early.roundInfo.round).toEqual([]);
  expect(warnings).toHaveBeenCalledWith('不存在回合数据，无法保存战斗队列');
  warnings.mockRestore();
});

/**
 * The anger of 7 differs from the 50 of a rebuilt list, so the expected values show which of the
 * two ways was taken.
 */
const live = (posindex: number, currhp: number) => ({ posindex, currhp, anger: 7 });

// In the first case grid 9 is listed with 50 hit points but reported dead, so it is set to 0. In
// the second the list is empty: grid 0 gets floor(801 / 2) = 400, grid 1 gets 5000, and the dead
// grid 9 is left out.
test.each([
  ['lists the fallen without hit points', [live(0, 100), live(9, 50)], [{ ...live(0, 100) }, { ...live(9, 0) }]],
  [
    'rebuilds a missing list from the living',
    [],
    [
      { posindex: 0, currhp: 400, anger: 50 },
      { posindex: 1, currhp: 5000, anger: 50 },
    ],
  ],
])("the server's result %s", (_, livelist, expected) => {
  const hurtInfo = [
    { posindex: 0, alive: true },
    { posindex: 1, alive: true },
    { posindex: 9, alive: false },
  ];
  // Any result above 0 is a win, which is why 2 gives true.
  const wave = new BattleFightMsgInfo(begin, { result: { result: 2, livelist, hurtInfo, round: null } });
  expect(wave.isWin).toBe(true);
  expect(wave.liveList).toEqual(expected);
});

test('the end names the living and those who killed', () => {
  const wave = new BattleFightMsgInfo(begin);
  const killer = { grid: 0, firstKill: true, killGridList: [9] };
  // The undefined fighter and the killer without victims must both be missing from the request.
  wave.setEndRequest(true, [{ grid: 0, hp: 5, anger: 6 }, undefined], [killer, { ...killer, killGridList: [] }]);
  expect(wave.endRequest).toMatchObject({
    win: true,
    livelist: [{ currhp: 5, posindex: 0, anger: 6 }],
    killInfo: [{ posindex: 0, firstKill: true, killPosIndexs: [9] }],
  });
});

// Five rounds go out as frames of 2, 2 and 1, and the end message follows with its rounds emptied.
// A wave without rounds still sends one empty frame. A wave number above 0 switches to the
// messages for several waves.
test.each([
  [0, 0, ['frame 0', 'end 0']],
  [5, 0, ['frame 2', 'frame 2', 'frame 1', 'end 0']],
  [2, 3, ['wave 3 frame 2', 'waves end 0']],
])('%i rounds of wave %i', (count, wave, expected) => {
  const sent: string[] = [];
  const rounds = Array.from({ length: count }, () => ({}) as FightRoundInfo);
  const info = new BattleFightMsgInfo(begin, { roundInfo: { openAttrs: [], openSkill: [], round: rounds } });
  const service = {
    BattleRoundFrame: ({ round }: { round?: readonly unknown[] | null } = {}) => sent.push(`frame ${round?.length}`),
    MultiBattleRoundFrame: (frame: { wave?: number | null; round?: readonly unknown[] | null } = {}) =>
      sent.push(`wave ${frame.wave} frame ${frame.round?.length}`),
    FightEndRequest: (end: { round?: { round?: readonly unknown[] | null } | null } = {}) =>
      sent.push(`end ${end.round?.round?.length}`),
    MultiFightEndRequest: (
      end: { battleEnds?: readonly { round?: { round?: readonly unknown[] | null } | null }[] | null } = {},
    ) => sent.push(`waves end ${end.battleEnds?.[0].round?.round?.length}`),
  };
  reportWave(service as never, info.endRequest, wave);
  expect(sent).toEqual(expected);
});

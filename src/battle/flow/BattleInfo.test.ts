/*
 * Tests what the screen side learns from a wave: the counting of kills, the requests for skills,
 * and the states a joint spell passes through. The bridge is built on a small battlefield whose
 * owner only notes kills. The joint spell is tested alone, with a request function that counts its
 * calls or accepts them outright.
 */
import { expect, test } from 'vitest';
import { EFightType } from '#enums';
import { BattleConfig } from '../sim/BattleConfig';
import { ESkillUseState } from '../sim/ESkillUseState';
import { battlefield } from '../testing/battlefield';
import { BattleInfo } from './BattleInfo';
import { JointSkillState } from './JointSkillState';

/** As a fighter's last attacker, before anybody has attacked it. */
const NOBODY = -1;
const spell = { id: 70, triggerRate: 10000, costAnger: 100 };

/**
 * The predicate can be swapped, so a test can put the player on the other side of the field.
 */
function bridge(isSelfGrid = BattleConfig.isSelfGrid) {
  const { logic: battleLogic } = battlefield({ fighters: { 0: {}, 9: {}, 50: { main: spell, anger: 30 }, 70: {} } });
  const kills: number[][] = [];
  const info = new BattleInfo({
    fightType: EFightType.PVE,
    battleLogic,
    isSelfGrid,
    restartBattle() {},
    // Copies the victims at once, because BattleInfo keeps pushing to the same list and earlier
    // entries would otherwise change afterwards.
    onKill: ({ grid, killGridList }) => kills.push([grid, ...killGridList]),
  });
  return { info, kills };
}

test('kills of the own side are counted, each victim once', () => {
  const { info, kills } = bridge();
  // Grid 9 is not on the player's side, so this kill is ignored. Of the next four, the second
  // repeats victim 9 and is ignored too, which leaves three reports. Grid 0 appears twice, the
  // second time with both victims.
  info.addKillInfo(9, 0);
  info.addKillInfo(0, 9);
  info.addKillInfo(1, 9);
  info.addKillInfo(1, 10);
  info.addKillInfo(0, 11);
  expect(kills).toEqual([
    [0, 9],
    [1, 10],
    [0, 9, 11],
  ]);
  expect([...info.killInfoMap.values()].map(({ firstKill }) => firstKill)).toEqual([true, false]);
  expect(info.getKillInfo(5)).toEqual({ grid: 5, firstKill: false, killGridList: [] });
});

test('who falls by his own doing is nobody’s kill, whichever side is the player’s', () => {
  for (const [killer, victim, isSelfGrid] of [
    [0, 9, BattleConfig.isSelfGrid],
    [9, 0, (grid: number) => !BattleConfig.isSelfGrid(grid)],
  ] as const) {
    const { info, kills } = bridge(isSelfGrid);
    // This death must leave no trace. If it were stored, the real kill that follows would no
    // longer count as the first.
    info.addKillInfo(NOBODY, victim);
    info.addKillInfo(killer, victim + 1);
    expect([kills, info.getKillInfo(killer).firstKill]).toEqual([[[killer, victim + 1]], true]);
  }
});

test('a screen asks for main skills only when it has to', () => {
  const { info } = bridge();
  expect(info.sendUseSkill(0)).toBe(false);
  // Grid 70 is set up without a spell here and must not appear; grid 50 is listed with its
  // starting anger of 30.
  expect([...info.jointSpellMap.values()]).toEqual([{ skillId: 70, grid: 50, initAnger: 30 }]);
});

test('a joint spell asks once it is ready, and again only when it has been cast', () => {
  let requests = 0;
  let isAccepted = false;
  const skill = new JointSkillState({
    costAnger: 100,
    isAutomatic: () => true,
    request() {
      requests++;
      return isAccepted;
    },
  });
  skill.updateAnger(40);
  expect([skill.state, requests]).toEqual([ESkillUseState.NOT_USE, 0]);
  // 130 passes the cost of 100, so the spell asks at once. The request is refused, which leaves it
  // ready instead of waiting.
  skill.updateAnger(130);
  expect([skill.state, requests]).toEqual([ESkillUseState.CAN_USE, 1]);
  isAccepted = true;
  skill.use();
  expect([skill.state, skill.anger]).toEqual([ESkillUseState.WAITING_USE, 0]);
  // Anger gained while a cast is pending is saved up without a new request, so the count stays at
  // 2. The cast then frees the spell, and the saved 100 leads to the third request.
  skill.updateAnger(100);
  expect(requests).toBe(2);
  skill.trigger();
  expect([skill.state, requests]).toEqual([ESkillUseState.WAITING_USE, 3]);
});

test('a joint spell that nobody has asked for spends its anger with its cast', () => {
  const skill = new JointSkillState({
    costAnger: 60,
    isAutomatic: () => false,
    request: () => true,
  });
  skill.updateAnger(60);
  // The cast arrives although the spell was merely ready. It must still cost the anger, or the
  // spell would look ready again.
  skill.trigger();
  expect([skill.state, skill.anger]).toEqual([ESkillUseState.NOT_USE, 0]);
});

test('a joint spell of a record that was ready for a while is spent with its cast', () => {
  const skill = new JointSkillState({
    costAnger: 60,
    isAutomatic: () => true,
    request: () => true,
    isPlayedBack: true,
  });
  skill.updateAnger(60);
  // The second update finds the spell ready already. In a record the cast has to clear that state,
  // not start another request.
  skill.updateAnger(60);
  skill.trigger();
  expect([skill.state, skill.anger]).toEqual([ESkillUseState.NOT_USE, 0]);
});

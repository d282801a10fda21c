/*
 * Feeds made-up results to a still battle scene and checks what is then seen of the fighters:
 * places, buffs, bars, death and the numbers that rise. All tests but the one of places take a
 * scene of their own from one helper, hand results to its player, let time pass with `turn` and
 * read the nodes. Fighter 9 is the usual victim.
 */
import { expect, test, vi } from 'vitest';
import type { BattleBuffState, BattleSpellResult } from '#battle/sim/BattleActionInfo';
import { EBattleActionType } from '#battle/sim/BattleInterface';
import { ESpellResultAddHpType } from '#battle/sim/wireEnums';
import { Buff } from '#content/battle/buffs';
import { dal } from '#core/dal';
import { EBuffType } from '#enums';
import { turn } from '#testing';
import { play } from '#testing/play';
import { EffectLayerType } from '../display/BattleStepDisplayEnum';
import type { RisingLabel } from '../labels/RisingLabel';
import { actionOf, buffed, GRIDS, healed, hurt, missed, soloFight } from '../testing/madeUp';
import { stillScene } from '../testing/stillScene';
import { bossHpPre } from './BattleRoleHp';
import { battlePosOf, startPosOf } from './places';

/**
 * The health that fighter 9 starts with: a blow of this size fells it, and one smaller by 1 leaves
 * it a single point.
 */
const FULL = 500_000;
/** Its middle, from the feet. */
const FACE = { x: 0, y: 114, half: 20 };

async function stage() {
  await play();
  const scene = await stillScene(soloFight(1001));
  // The results of one call form a single action; blows that must come as separate actions need
  // separate calls.
  const show = (...results: BattleSpellResult[]) =>
    scene.player.onActions([actionOf(results)], EBattleActionType.NORMAL);
  // The buffs given are all that the fighter has afterwards, so a call without any clears them.
  const update = (targetGrid: number, ...buffs: BattleBuffState[]) => {
    scene.player.onBuffUpdates([{ targetGrid, buffs, results: [], actions: [] }]);
    scene.player.onActions([], EBattleActionType.NORMAL);
  };
  return { scene, show, update, foe: scene.battleRolePanel.getRoleItem(9)! };
}

test('the sides stand mirrored, in two columns of three, and enter from beyond the edges', () => {
  // Index 4 is the middle of the back column: floor(4 / 3) = 1 and 4 % 3 = 1, so no row is added
  // to the offset of -20. Index 0 is the top of the front column, a row of 152.64 higher and 115.2
  // nearer the middle.
  const back = battlePosOf(4, true, 720);
  expect(back).toEqual({ x: expect.closeTo(-274.8), y: -20 });
  expect(startPosOf(back, true, 720).x).toBeCloseTo(-689.8);
  expect(battlePosOf(0, false, 720)).toEqual({ x: expect.closeTo(159.6), y: expect.closeTo(132.64) });
});

test('buffs are seen on the body while they last, and their stance goes before weakness', async () => {
  const { show, update, foe } = await stage();
  const look = () => [foe.figure.skeleton.animation, foe.topBuffLayer.children.length, foe.buffs.lock];
  // Buffs are kept by id, so the second stun adds neither an effect nor an icon: the two icons are
  // those of the two ids. The blow leaves 1 point of health, so weakness would show if the stun
  // did not go first.
  show(hurt(9, FULL - 1), buffed(9, Buff.STUN), buffed(9, Buff.STUN), buffed(9, Buff.FORCE_DOWN));
  await turn(1);
  expect([...look(), foe.hpLayer.bar?.buffLayout.children.length]).toEqual(['stunned', 1, EBuffType.STUN, 2]);

  // It goes again before its effect has been loaded.
  show(buffed(9, Buff.BURN));
  // Ending a buff cancels its waits, so the burn must not appear on the body later, and with the
  // stun gone weakness shows.
  update(9);
  await turn(1);
  expect(look()).toEqual(['xuruo', 0, undefined]);
});

test('a shield keeps what hits have left of it, and lost health trails behind the bar', async () => {
  const { show, foe } = await stage();
  const bar = foe.hpLayer.bar!;
  // The burn comes after the hit on purpose: another buff must not fill the shield up again.
  show(buffed(9, Buff.FORCE_SHIELD, 300_000), hurt(9, 250_000, { shieldValue: 100_000 }), buffed(9, Buff.BURN));
  // The shield has 300,000 - 100,000 = 200,000 left and health 250,000, while the trail still
  // stands at 500,000. The shares are these numbers over 1,000,000.
  expect([bar.shieldProgress.scaleX, bar.hpProgress.node.scaleX, bar.hpChangeProgress.scaleX]).toEqual([
    0.2, 0.25, 0.5,
  ]);
  await turn(1);
  expect(bar.hpChangeProgress.scaleX).toBe(0.25);
});

test('a boss loses its bars one after the other', async () => {
  const { foe } = await stage();
  const { roleInfo } = foe;
  vi.spyOn(roleInfo, 'lifebarNum', 'get').mockReturnValue(4);
  const bar = bossHpPre.make();
  bar.initView(roleInfo);
  const shownAt = (share: number) => {
    roleInfo.setHp(roleInfo.maxHp * share);
    bar.updateHp();
    return [bar.barNumLabel.text, bar.hpProgress.node.scaleX, bar.baseHpBar.node.active];
  };
  // Each of the four bars is a quarter of the health: 0.625 * 4 = 2.5, so the third bar is half
  // full. At 0.25 the last bar is full, with no count and no bar beneath it.
  expect([1, 0.625, 0.25, 0].map(shownAt)).toEqual([
    ['×4', 1, true],
    ['×3', 0.5, true],
    ['', 1, false],
    ['', 0, false],
  ]);
});

test('a fighter who will rise is no kill yet; one who stays down is one kill, and is not seen again', async () => {
  const { scene, show, update, foe } = await stage();
  const state = () => [
    foe.figure.skeleton.animation,
    foe.node.opacity,
    foe.hpLayer.bar?.node.active,
    dal.battle.battleInfo?.getKillInfo(1).killGridList,
  ];
  show(buffed(9, Buff.REBIRTH), hurt(9, FULL));
  await turn(1);
  expect(state()).toEqual(['die', 100, false, []]);
  show(healed(9, FULL, ESpellResultAddHpType.REVIVE));
  update(9);
  await turn(1);
  expect(state()).toEqual(['stand', 255, true, []]);
  show(hurt(9, FULL));
  // This blow strikes one who is already down, and must not count as a second kill.
  show(hurt(9, 1));
  await turn(1.5);
  expect(state()).toEqual(['die', 0, true, [9]]);
  // The victory of a side must not bring its fallen back into view.
  scene.battleRolePanel.playWinAni(true);
  await turn(1);
  expect([foe.node.opacity, scene.battleRolePanel.topEffectLayers[0].children]).toEqual([0, []]);
});

test('a fight that is skipped leaves nobody in the air', async () => {
  const { scene, show, foe } = await stage();
  show(hurt(9, FULL));
  // Catches the body in mid-flight. Without the check that follows, the test would also pass if
  // nobody ever left the ground.
  await turn(0.3);
  expect(foe.facing.y).toBeGreaterThan(0);
  scene.restoreField();
  await turn(0.1);
  expect(foe.facing.y).toBe(0);
});

test('a number gives way to the next one of the same fighter, and to no other; who has no part stands in the shade', async () => {
  const { scene, show } = await stage();
  show(hurt(9, 1234, { shieldValue: 50 }), hurt(10, 4321));
  await turn(0.1);
  const lit = scene.battleRolePanel.getRoleItemList().filter(({ light }) => light.shade === 0);
  expect(lit.map(({ grid }) => grid)).toEqual([1, 9, 10]);
  // Sorted as text, so '50' comes after '4321' and the order of appearance does not matter.
  const shown = () => scene.battleDamagePanel.labels.shown.map(({ label }) => label.text).sort();
  expect(shown()).toEqual(['1234', '4321', '50']);
  show(hurt(9, 5678));
  await turn(0.15);
  expect(shown()).toEqual(['4321', '5678']);
});

test('of a hail of numbers none covers another or anybody’s face, and all go again', async () => {
  const { scene, show } = await stage();
  const { labels } = scene.battleDamagePanel;
  // Converted to the space of the labels, so that both can be compared directly, and taken before
  // any blow moves a body.
  const faces = scene.battleRolePanel
    .getRoleItemList()
    .map(item => labels.node.toLocal(item.getEffectLayer(EffectLayerType.TOP).toWorld(FACE)));
  // Two boxes overlap only if they do so both ways: a label 60 wide is clear of a face once its
  // middle is 30 + 20 = 50 to the side.
  const isOnFace = ({ node, width, height }: RisingLabel) =>
    faces.some(
      ({ x, y }) => Math.abs(node.x - x) < width / 2 + FACE.half && Math.abs(node.y - y) < height / 2 + FACE.half,
    );
  const hail = (grid: number) => [
    hurt(grid, 12_345, { isCrit: true, isRestrain: true, shieldValue: 50 }),
    healed(grid, 7),
    missed(grid),
    buffed(grid, Buff.FORCE_UP),
  ];
  // No time passes between the rounds, so all their numbers compete for room at once.
  for (let round = 0; round < 3; round++) show(...GRIDS.flatMap(hail));
  let most = 0;
  for (let look = 0; look < 50; look++) {
    const { shown } = labels;
    most = Math.max(most, shown.length);
    expect(shown.filter(a => isOnFace(a) || shown.some(b => a !== b && a.isCovering(b))).length).toBe(0);
    await turn(0.05);
  }
  // The first value keeps the test from passing for want of numbers: more than two for each
  // fighter must have been seen together. The second shows that none is left after 50 looks.
  expect([most > 2 * GRIDS.length, labels.node.children.some(({ active }) => active)]).toEqual([true, false]);
});

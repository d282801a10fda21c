import { expect, test, vi } from 'vitest';
import { EBattleActionType } from '#battle/sim/BattleInterface';
import { jointSpells, roleIdeas } from '#content/battle';
import { foeSkills } from '#content/battle/displays/foeSkills';
import { dal } from '#core/dal';
import { play } from '#testing/play';
import { until } from '#testing/until';
import { actionOf, GRIDS, hurt, jointFight, parade } from '../testing/madeUp';
import { openScene, setPace, TOP_SPEED } from '../testing/showFight';
import { stillScene } from '../testing/stillScene';
import type { BattleWindow } from './BattleWindow';

const heroes = roleIdeas.map(({ id }) => id);
const roles = [...heroes, ...Object.keys(foeSkills).map(Number)];
const dozens = Array.from({ length: Math.ceil(roles.length / GRIDS.length) }, (_, index) =>
  roles.slice(index * GRIDS.length, (index + 1) * GRIDS.length),
);

/** Returns the list of warnings from now on. If a fight lacks anything, it only warns. */
async function playAtTopSpeed() {
  await play();
  setPace(TOP_SPEED, true);
  return vi.spyOn(console, 'warn').mock.calls;
}

/** Shows one cast, and returns what it has not put back in order. */
async function cast(scene: BattleWindow, spellId: number, grid: number): Promise<string[]> {
  const { battleRolePanel: panel, field, player } = scene;
  const target = panel.getRoleItem(dal.battle.isSelfGrid(grid) ? 10 : 1)!;
  const hp = target.roleInfo.hp - 90;
  const isOver = vi.fn();
  player.onActions(
    [{ ...actionOf([hurt(target.grid, 90)], spellId, grid), isUseAngerSpell: true }],
    EBattleActionType.NORMAL,
  );
  player.whenCaughtUp(isOver);
  await until(() => isOver.mock.calls.length > 0);
  const faults = {
    'hit points': target.roleInfo.hp !== hp,
    places: panel.getRoleItemList().some(({ node, battlePos }) => node.x !== battlePos.x || node.y !== battlePos.y),
    dimming: panel.isTransition(),
    zoom: field.camera.scaleX !== 1,
    figures: panel.getAllCreateRoleItemList().length > 0,
  };
  return Object.entries(faults).flatMap(([what, isWrong]) => (isWrong ? `${spellId}: ${what}` : []));
}

test.each(dozens.map(ids => ({ ids })))('attacks and main skills from role $ids.0 on leave all in order', async one => {
  const warnings = await playAtTopSpeed();
  const scene = await stillScene(parade(one.ids));
  const faults: string[] = [];
  for (const { grid, roleInfo } of scene.battleRolePanel.getRoleItemList().slice(0, one.ids.length))
    for (const { skillId } of [roleInfo.attackSkill, roleInfo.angerSkill])
      faults.push(...(await cast(scene, skillId, grid)));
  expect([faults, warnings]).toEqual([[], []]);
});

test('so do the joint spells', async () => {
  const warnings = await playAtTopSpeed();
  const scene = await stillScene(jointFight(jointSpells[0].id!));
  const faults: string[] = [];
  for (const { id } of new Map(jointSpells.map(row => [row.displayId, row])).values())
    faults.push(...(await cast(scene, id!, 50)));
  expect([faults, warnings]).toEqual([[], []]);
});

test('the skill preview lets every hero cast its main skill', async () => {
  const warnings = await playAtTopSpeed();
  for (const id of heroes) {
    dal.battle.openBattleSkillPreview(id);
    await until(() => openScene()?.battleSkillNamePanel.mainSkillBanner.node.active);
    dal.battle.closeBattle();
  }
  expect(warnings).toEqual([]);
});

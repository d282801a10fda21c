import { expect, test } from 'vitest';
import { fightEffect } from '#art/effects';
import { weatherPath } from '#art/effects/paths';
import { figure } from '#art/figures/figure';
import { CommandType } from '#battleview/display/BattleStepDisplayEnum';
import { buffEffectPath } from '#battleview/display/BuffDisplay';
import { commandsOf, type StepCommand } from '#battleview/display/StepCommand';
import { engine, Skeleton } from '#engine';
import { ECampType } from '#enums';
import { startEngine } from '#testing';
import { world } from '../../world';
import { displays as worldDisplays } from '.';
import { basicAttackOf } from './basicAttacks';
import { mainSkills } from './mainSkills';
import { basicAttack } from './staging';

const folders = Object.values(world);
const roles = folders.flatMap(({ role = [] }) => role);
const motionNames = Object.keys((await figure(1001)).animations);

const attacks = new Map(
  roles.map(({ id = 0, image = 0, camp = ECampType.NONE }) => [id, basicAttack(basicAttackOf(image, camp))]),
);
const displays = new Map([...attacks, ...worldDisplays.skills].map(([id, { rootCommand }]) => [id, rootCommand]));
const buffDisplays = worldDisplays.buffs;

function lengthOf({ type, props }: StepCommand): number {
  if (type === CommandType.DELAY) return props?.delay ?? 0;
  if (type === CommandType.DAMAGE) return Math.max(...(props?.delayList ?? '0').split(',').map(Number));
  if (type === CommandType.MOVE || type === CommandType.BACK || type === CommandType.BULLET)
    return props?.moveTime ?? 0;
  return 0;
}

/** The commands that follow one another, each with the second at which it ends. */
function timeline(command: StepCommand, start = 0): (readonly [command: StepCommand, end: number])[] {
  const end = start + lengthOf(command);
  const children = (command.listeners ?? []).filter(({ event }) => event === 'end');
  return [[command, end], ...children.flatMap(child => timeline(child.command, end))];
}

const endOf = (root: StepCommand) => timeline(root).find(([{ type }]) => type === CommandType.BACK)?.[1] ?? 0;

function* faultsOf(root: StepCommand): Generator<string> {
  const played = timeline(root);
  const all = (wanted: CommandType) => played.map(([command]) => command).filter(({ type }) => type === wanted);
  const backs = all(CommandType.BACK);
  if (root.type !== CommandType.START) yield 'does not begin with START';
  if (backs.length !== 1 || backs[0].listeners) yield 'does not end in exactly one BACK';
  if (!all(CommandType.DAMAGE).some(damage => commandsOf(damage).includes(backs[0]))) yield 'has no DAMAGE before BACK';
  if (played.some(([, end]) => end > endOf(root))) yield 'goes on after its BACK';
  const blow = played.find(([{ type }]) => type === CommandType.DAMAGE);
  const isAway = ([{ type, props }, begin]: (typeof played)[number]) =>
    type === CommandType.ZOOM && begin + (props?.moveTime ?? 0) > blow![1] - lengthOf(blow![0]);
  if (blow && played.some(isAway)) yield 'strikes while the camera is away';
  if (all(CommandType.CREATE_ROLE).length !== all(CommandType.REMOVE_ROLE).length) yield 'leaves a figure behind';
  for (const { type, props } of commandsOf(root)) {
    if (type === CommandType.ACTION && !motionNames.includes(props?.motion ?? '')) yield `no motion ${props?.motion}`;
    if (type === CommandType.CREATE_ROLE && !roles.some(({ id }) => id === props?.roleId))
      yield `no role ${props?.roleId}`;
  }
}

test('every role and every skill that asks for a display has one, and every buff its effect', () => {
  const skills = folders.flatMap(({ roleSkill = [] }) => roleSkill);
  const wanted = [89, ...roles.map(({ id }) => id), ...skills.map(({ displayId }) => displayId)];
  expect(wanted.filter(id => id && !displays.has(id))).toEqual([]);
  const buffs = folders.flatMap(({ buff = [] }) => buff);
  expect(buffs.filter(({ effectId }) => effectId && !buffDisplays.has(effectId))).toEqual([]);
  expect(buffs.filter(({ standDisplay }) => standDisplay && !motionNames.includes(standDisplay))).toEqual([]);
});

test('every display applies its results and ends once', () => {
  expect([...displays].flatMap(([id, root]) => [...faultsOf(root)].map(fault => `${id}: ${fault}`))).toEqual([]);
});

test('all that is named is drawn, and the engine can play it', async () => {
  const named = new Set([
    ...[...displays.values()]
      .flatMap(commandsOf)
      .flatMap(({ type, props }) =>
        type === CommandType.EFFECT || type === CommandType.BULLET ? props?.spinePath : [],
      ),
    ...[...buffDisplays.values()].flatMap(({ effectList }) => effectList.map(buffEffectPath)),
    ...folders.flatMap(({ mapConfig = [] }) =>
      mapConfig.flatMap(({ bgEffect }) => (bgEffect ? weatherPath(bgEffect) : [])),
    ),
  ]);
  expect([...named].filter(path => !fightEffect(path ?? ''))).toEqual([]);

  startEngine().assets.puppet = path => fightEffect(path) ?? figure(Number(path));
  const skeleton = engine.stage.root.addComponent(Skeleton);
  for (const path of [...named, ...new Set(roles.map(({ image }) => image))])
    expect([path, await skeleton.load(String(path))]).toEqual([path, true]);
});

test('a basic attack is brisk, a main skill takes about two seconds, and no two of them strike alike', () => {
  const attacks = roles.map(({ id = 0 }) => endOf(displays.get(id)!));
  expect(Math.min(...attacks)).toBeGreaterThan(0.5);
  expect(Math.max(...attacks)).toBeLessThan(1.1);
  const skills = Object.keys(mainSkills).map(id => endOf(displays.get(100 * Number(id) + 10)!));
  expect(Math.min(...skills)).toBeGreaterThan(1.4);
  expect(Math.max(...skills)).toBeLessThan(2.4);
  const strikes = Object.values(mainSkills).map(({ strike }) => strike.join());
  expect(new Set(strikes).size).toBe(strikes.length);
});

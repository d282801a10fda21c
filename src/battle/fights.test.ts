/*
 * Runs whole fights without a real screen and checks them from several sides. Random fights are
 * watched for broken rules while they run, then simulated twice and played back to prove that a
 * record reproduces the fight. A fixed set of fights is told as text and compared with stored
 * files. The last tests read the simulation's source and reject constructs that would tie it to a
 * machine or to the user interface. The sample tables are shared by the tests, so a simulation
 * must leave them unchanged.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { expect, test } from 'vitest';
import { roleIdeas, roleSkill } from '#content/battle';
import { Buff } from '#content/battle/buffs';
import { sampleFight } from '#content/battle/fighter';
import { randomFight } from '#content/battle/randomFight';
import { sampleTables } from '#content/battle/tables';
import { EHiddenSpellType } from '#enums';
import { BattleInfo } from './flow/BattleInfo';
import { BattleServer } from './flow/BattleServer';
import { HeadlessDriver } from './flow/HeadlessDriver';
import { BattleConfig } from './sim/BattleConfig';
import { battleContext } from './sim/BattleContext';
import { EBattleActionType } from './sim/BattleInterface';
import { BattleLogic } from './sim/BattleLogic';
import type { BeginRecord } from './sim/BeginRecord';
import { passiveKinds } from './sim/passiveKinds';
import { prepareWave, type SimulatedFight, simulate } from './simulate';
import { Screen, stateOf } from './testing/Screen';
import { tellFight } from './testing/tellFight';

const tables = sampleTables();

/** Plays a recorded fight to a screen. */
function playBack(beginInfo: BeginRecord, { round }: SimulatedFight): string[] {
  const context = battleContext(tables);
  const screen = new Screen(context.hub);
  const battleLogic = new BattleLogic(beginInfo, context);
  const battleServer = new BattleServer({ beginInfo, round }, context.hub);
  const owner = { battleLogic, battleServer, fightType: beginInfo.fighttype, restartBattle() {}, onKill() {} };
  // Since the owner has a battleServer, BattleInfo passes the driver's ready signals to the
  // playback and not to the simulation.
  const driver = new HeadlessDriver(
    context.hub,
    new BattleInfo({ ...owner, isSelfGrid: BattleConfig.isSelfGrid }),
    tables,
  );
  // The playback decides when the loop is over. The driver answers in each pass, because the
  // playback waits for ready signals just as a live wave does.
  while (!battleServer.isEnded) {
    battleLogic.tick();
    battleServer.tick();
    driver.answer();
  }
  return screen.seen;
}

test('random fights end, tell everything, and let nobody act after death or strike a comrade', () => {
  // Spells triggered by falling are cast by a fighter that is already dead, so they are exempt
  // from the check on dead casters.
  const dying = new Set(roleSkill.filter(row => row.hiddenSpell === EHiddenSpellType.FALL).map(({ id }) => id));
  for (let seed = 0; seed < 400; seed++) {
    const { battleLogic, hub, driver } = prepareWave(randomFight(seed), tables);
    const faults: string[] = [];
    const screen = new Screen(hub, ({ grid, isAlive }, { spellId, results }) => {
      if (!isAlive && !dying.has(spellId)) faults.push(`${grid} casts ${spellId}`);
      // Damage to oneself is allowed, hence the test that caster and target differ. Any other
      // damage within one side is a fault.
      for (const { casterPosIndex: by, targetPosIndex: on, removeHP } of results)
        if (removeHP && by !== on && BattleConfig.isSelfGrid(by) === BattleConfig.isSelfGrid(on))
          faults.push(`${by} strikes ${on} with ${spellId}`);
    });
    const real: string[] = [];
    // Checked at every broadcast, so a bad value is caught at the action that caused it and not at
    // the end of the fight. Throwing names the seed, which is enough to repeat the fight.
    hub.actionBroadcastEvent.attach((_, type) => {
      const fighters = battleLogic.creatures.map(({ grid, property: { hp, mp } }) => ({ grid, hp, anger: mp }));
      for (const { hp, anger } of fighters)
        if (!(Number.isInteger(hp) && hp >= 0 && Number.isInteger(anger) && anger >= 0 && anger <= 100))
          throw new Error(`seed ${seed}: ${hp} hit points, ${anger} anger`);
      // The fighters' true state is noted after normal actions and must equal, entry by entry,
      // what the screen worked out from the messages alone.
      if (type === EBattleActionType.NORMAL) real.push(stateOf(fighters));
    });
    for (let ticks = 0; !battleLogic.isEnded; ticks++) {
      // Turns a fight that hangs, for instance on an answer that never comes, into a failed test
      // instead of an endless loop.
      expect(ticks).toBeLessThan(1000);
      battleLogic.tick();
      driver.answer();
    }
    expect(battleLogic.turnNum).toBeLessThanOrEqual(21);
    expect(faults).toEqual([]);
    expect(screen.seen).toEqual(real);
  }
});

test('the same seed gives the same record, and played back the same hit points after every action', () => {
  for (let seed = 0; seed < 40; seed++) {
    const begin = randomFight(seed);
    const fight = simulate(begin, tables);
    // The second run gets fresh tables but the same begin record. If the first run had altered
    // either the record or the shared tables, the two texts would differ.
    expect(JSON.stringify(simulate(begin, sampleTables()))).toBe(JSON.stringify(fight));
    const { battleLogic, hub, driver } = prepareWave(begin, tables);
    // The live wave is the reference: its screen and the one fed from the record must have seen
    // the same states in the same order.
    const live = new Screen(hub);
    while (!battleLogic.isEnded) {
      battleLogic.tick();
      driver.answer();
    }
    expect(playBack(begin, fight)).toEqual(live.seen);
  }
});

/** Between them these sides hold every sample role. */
const sides = [
  [1002, 1006, 1010, 1012, 1022, 1031],
  [1011, 1029, 1001, 1005, 1021, 1009],
  [1035, 1013, 1003, 1034, 1025, 1023],
  [1026, 1016, 1037, 1024, 1032, 1007],
  [1040, 1020, 1018, 1017, 1014, 1019],
  [1008, 1027, 1030, 1039, 1038, 1028],
  [1036, 1033, 1002, 1004, 1015, 1012],
];
/** A line-up of both high camps. */
const highCamps = [1044, 1046, 1042, 1043, 1045, 1041];
/**
 * Side i takes entry i % 6 and its opponent the next one, so fight 5 pairs 900061 with 900011.
 */
const jointSpells = [900011, 900021, 900031, 900041, 900051, 900061];
const schoolFights = Array.from({ length: 12 }, (_, i) => {
  // The opponent is one side further on in the first round of seven and two further on after that.
  // Fight 0 is side 0 against 1, fight 7 is side 0 against 2. No side meets itself and no pairing
  // is repeated.
  const enemy = (i + 1 + Math.floor(i / 7)) % 7;
  const begin = sampleFight(
    200 + i,
    { roles: sides[i % 7], jointSpell: jointSpells[i % 6] },
    { roles: sides[enemy], jointSpell: jointSpells[(i + 1) % 6] },
  );
  // The spread comes first so that the limit of 7 rounds replaces the one in the sample fight,
  // which keeps the told text short.
  return { ...begin, maxRound: 7 };
});
const highFight = sampleFight(212, { roles: highCamps }, { roles: sides[0] });
const goldenFights = [...schoolFights, { ...highFight, maxRound: 7 }];

test('golden fights use every kind of trigger', async () => {
  const roles = new Map(roleIdeas.map(({ id, name }) => [id, name]));
  const skills = new Map(roleSkill.map(row => [row.id, row]));
  const buffs = new Map<number, string>(Object.entries(Buff).map(([name, id]) => [id, name]));
  // Starts with every kind of trigger. Telling a fight removes the kinds whose skills it names, so
  // the final check depends on all the fights having been told.
  const unused = new Set(passiveKinds);
  for (const [i, begin] of goldenFights.entries()) {
    const { round, isWin, turnNum } = simulate(begin, tables);
    const told = tellFight(round, {
      // A grid that is not in the role list, or whose role is unknown, gets the fixed name.
      role: grid => roles.get(begin.rolelist.find(({ posindex }) => posindex === grid)?.roleId ?? 0) ?? '合道',
      skill(id) {
        unused.delete(skills.get(id)?.hiddenSpell ?? 0);
        return skills.get(id)?.name ?? '';
      },
      buff: id => buffs.get(id) ?? String(id),
    });
    // Files are numbered from 1, so the 13 fights use fight1.txt to fight13.txt. Adding a fight
    // anywhere but at the end shifts the files after it.
    const golden = fileURLToPath(new URL(`golden/fight${i + 1}.txt`, import.meta.url));
    await expect(`${told}\n${isWin ? '胜' : '负'}，${turnNum}回合\n`).toMatchFileSnapshot(golden);
  }
  // A skill that changes damage before it lands is no cast of its own.
  expect([...unused]).toEqual([EHiddenSpellType.BEFORE_DAMAGE]);
});

/** The lines of the simulation's own code, without comments. */
function simulationLines(): string[] {
  const folder = new URL('./sim/', import.meta.url);
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' });
  const sources = files.filter(file => file.endsWith('.ts') && !file.endsWith('.test.ts'));
  return sources.flatMap(file => {
    // Doc comments are cut out before matching, so they may mention a forbidden word. The lazy
    // match stops at the first end mark and so keeps the code between two comments.
    const code = readFileSync(new URL(file, folder), 'utf8').replace(/\/\*\*[\s\S]*?\*\//g, '');
    return code.split('\n').map(line => `${file}: ${line.trim()}`);
  });
}

// The first pattern allows floor, min, max, abs and sqrt but matches any other Math member, so
// Math.pow fails. The second matches imports from '#' paths outside its short list; relative
// imports pass.
test.each([
  [
    'gives other digits on another machine',
    /\bMath\.(?!(floor|min|max|abs|sqrt)\b)\w+|\*\*|\b(Date|performance|localeCompare)\b/,
  ],
  ['needs a hub, a screen or a server', /from '#(?!(enums|core\/Event|config\/(schema|numbers)|protocol\/fight)')/],
])('nothing in the simulation %s', (_, forbidden) => {
  const lines = simulationLines();
  // Without a minimum, a moved folder or a filter that finds no files would let the next check
  // succeed on an empty list.
  expect(lines.length).toBeGreaterThan(2000);
  expect(lines.filter(line => forbidden.test(line))).toEqual([]);
});

import { Prefab } from '#engine';
import { EWindowType } from '#enums';
import { loadCatalogue, select } from '#gallery/catalogue';
import { galleryWorld } from '#gallery/galleryWorld';
import { takeSteps } from '#gallery/show';
import type { Player } from '#server/frame/Player';
import { type Finding, type Plan, Soak } from '#testing/soak/Soak';
import { turn } from '#testing/turn';
import { untilStill } from '#testing/untilStill';
import { WindowKit } from '#ui/kit/WindowKit';
import { tell } from './lib/tell';

const { SEEDS = '1-50', EXHIBITS, TAPS = EXHIBITS ? '80' : '2000', MOVES } = process.env;
const [FIRST, LAST = FIRST] = SEEDS.split('-').map(Number);

interface Game extends Plan {
  /** The environment variables that play this game again. */
  readonly settings: string;
}

/** The even seeds have a bad connection. */
const planOf = (seed: number) => ({
  seed,
  taps: Number(TAPS),
  hasBadConnection: seed % 2 === 0,
  onMove: MOVES ? tell : undefined,
});

function holdTournament({ server }: Player): void {
  server.switches.holdsTournament = true;
}

/**
 * A veteran's game for each seed. The fights of the tournament take time, so only every fifth veteran lives through it.
 */
const veterans = (): Game[] =>
  Array.from({ length: LAST - FIRST + 1 }, (_, index) => FIRST + index).map(seed => ({
    ...planOf(seed),
    settings: `SEEDS=${seed}`,
    visit: { prepare: seed % 5 === 0 ? holdTournament : undefined },
  }));

/**
 * Games that begin at exhibits, for screens that random taps hardly reach. Exhibits with made-up data are left out,
 * since client and server would disagree on it. The few that cover the main screen for good, as the maps do, count as
 * stuck.
 */
async function exhibits(name: string): Promise<Game[]> {
  const { entries } = await loadCatalogue();
  const playable = select(entries, name).filter(({ makeUp, open }) => !makeUp && !(open instanceof Prefab));
  return playable.map((entry, index) => ({
    ...planOf(FIRST + index),
    settings: `EXHIBITS=${entry.name} SEEDS=${FIRST + index}`,
    visit: { ...entry, world: galleryWorld },
    async begin() {
      await takeSteps(entry, turn);
      await untilStill(turn);
    },
  }));
}

function tellFinding(settings: string, { kind, what, moves }: Finding): void {
  tell(`\n${settings}, ${kind}: ${what}`);
  for (const move of moves) tell(`  | ${move}`);
}

/** Random taps, in a new game for each seed or exhibit. `SEEDS=7 MOVES=1` replays one, move by move. */
export default async function run(print: (name: string, value: number) => void): Promise<void> {
  const reached = new Set<EWindowType>();
  const total = { taps: 0, mishaps: 0, error: 0, stuck: 0, disagreement: 0, repeat: 0 };
  for (const { settings, ...plan } of EXHIBITS ? await exhibits(EXHIBITS) : veterans()) {
    const soak = await new Soak(plan).run();
    for (const type of soak.reached) reached.add(type);
    for (const finding of soak.findings) {
      total[finding.kind]++;
      tellFinding(settings, finding);
    }
    total.taps += soak.taps;
    total.mishaps += soak.mishaps;
    tell(`${settings}: ${soak.taps} taps, ${soak.reached.size} window types, ${soak.findings.length} findings`);
  }
  const types = Object.values(EWindowType).filter(type => typeof type === 'number');
  const missed = types.filter(type => WindowKit.instance.isRegistered(type) && !reached.has(type));
  tell(`Not reached: ${missed.map(type => EWindowType[type]).join(' ')}`);
  print('soak.taps', total.taps);
  print('soak.mishaps', total.mishaps);
  print('soak.windows_reached', reached.size);
  print('soak.windows_missed', missed.length);
  print('soak.errors', total.error);
  print('soak.stuck', total.stuck);
  print('soak.disagreements', total.disagreement);
  print('soak.repeats', total.repeat);
}

import { EWindowType } from '#enums';
import { type Finding, Soak } from '#testing/soak/Soak';
import { WindowKit } from '#ui/kit/WindowKit';

const { SEEDS = '1-50', TAPS = '2000', MOVES } = process.env;

const tell = (line: string) => process.stdout.write(`${line}\n`);

function tellFinding(seed: number, { kind, what, moves }: Finding): void {
  tell(`\nSEEDS=${seed}, ${kind}: ${what}`);
  for (const move of moves) tell(`  | ${move}`);
}

/** Random taps, in a new game for each seed; the even ones have a bad line. `SEEDS=7 MOVES=1` replays one, move by move. */
export default async function run(print: (name: string, value: number) => void): Promise<void> {
  const [first, last = first] = SEEDS.split('-').map(Number);
  const reached = new Set<EWindowType>();
  const total = { taps: 0, mishaps: 0, error: 0, stuck: 0, disagreement: 0 };
  for (let seed = first; seed <= last; seed++) {
    const plan = { seed, taps: Number(TAPS), hasBadLine: seed % 2 === 0, onMove: MOVES ? tell : undefined };
    const soak = await new Soak(plan).run();
    for (const type of soak.reached) reached.add(type);
    for (const finding of soak.findings) {
      total[finding.kind]++;
      tellFinding(seed, finding);
    }
    total.taps += soak.taps;
    total.mishaps += soak.mishaps;
    tell(`Seed ${seed}: ${soak.taps} taps, ${soak.reached.size} window types, ${soak.findings.length} findings`);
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
}

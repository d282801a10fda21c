import type { TiledFile } from '#engine';
import { buildMap } from '../stage/maps/builder/buildMap';
import type { Plan } from '../stage/maps/builder/Plan';
import { Terrain } from '../stage/maps/builder/Terrain';
import { series } from '../write';
import { puzzles } from './puzzles';

/** The kind of object that marks a stage. */
const STAGE = 3;

/** Up to the tea hut on the peak, where the guests sit. */
const peak: Plan = {
  land: 'foothill',
  rows: [
    '  sPs.fP',
    ' P.....sB',
    'Ms..::...sPs',
    's...::.f...fP',
    'P.f.8###7..s.',
    'B.......#..oM',
    ' s.f.s..#...sPsf',
    '  Ps..f.#..f...sB',
    '   o....6###5...s',
    '   sB.f.....#.~~~',
    '    Ms...s.~=~~.s',
    '     sf.~~~~=..fPsfs',
    '      P~~s..4###3..sP',
    '       sf.......#..f.',
    '        sB.f.s..#...o',
    '         Ps.....#.f.sBs',
    '          sf.i..2###1..s',
    '           M........#..P',
    '            sP.f.s..#.fs',
    '             sfB...i#i.',
    '               sPs.f#s',
  ],
  things: { M: 'crag', P: 'pine', B: 'blossom', o: 'rock', i: 'lantern', s: 'shrub', f: 'flowers' },
  landmarks: [
    ['teaHut', 2, 3],
    ['lamp', 5, 1],
    ['pavilion', 15, 7],
    ['smallGate', 13, 18],
  ],
};

/** The street of the lamp's debtors, with the pawnshop at its end. */
const street: Plan = {
  land: 'paperTown',
  rows: [
    '  sTs.fT',
    ' T.:::..sB',
    's..:::...fs',
    'T..:::.i..T',
    'B.f..##6..sfTs',
    ' s...#.......sB',
    ' Ts.i#..f.p...s',
    '  sf.5###4..f.T',
    '   B.....#..~~~sf',
    '    s.p.~=~~~...sT',
    '    T~~~~=..i....s',
    '     sf..3###2.f.B',
    '      T......#...sT',
    '       s.f.p.#.i..s',
    '        Bs...#....f',
    '         sT..1###.T',
    '           sf...#s',
    '            Ts.f#',
  ],
  things: { T: 'tree', B: 'blossom', p: 'paperFolk', i: 'lantern', s: 'shrub', f: 'flowers' },
  landmarks: [
    ['pawnshop', 3, 2],
    ['lamp', 6, 1],
    ['paperHouse', 11, 5],
    ['noodleStall', 15, 10],
  ],
};

/** Chapters count from 0. A stage's object carries its order in the chapter. */
export function miniGameMap(chapter: number): TiledFile {
  const plan = [peak, street][chapter];
  const terrain = new Terrain(plan);
  const spots = series(1, puzzles[chapter].length, order => ({
    id: order,
    name: `stage${order}`,
    cell: terrain.find(String(order)),
    properties: { stageid: order, objectType: STAGE },
  }));
  return buildMap(plan, spots);
}

import type { Plan } from '../../maps/builder/Plan';

/** The way up to the post that nobody wanted. A lever at the far end opens the side door. */
export const lampNight: Plan = {
  land: 'foothill',
  rows: [
    '',
    ' w.wss',
    ' .:::tt.w            stp',
    ' .:::ttos.tt.t.t.tt..w.wt',
    ' p:::w....to....w..w...w..',
    ' st..X##5#####U..Z##2###.pt',
    '   t...w..s#..w....w..wD.o.',
    '   t.w.....#s.sw...o...#.s',
    '   w.f######.....c######..',
    '   w....4..w.www....#.s...',
    '   s....#...s...ttw.#w...s',
    '   w.e########3########C..',
    '   .....#ws#w....#..#.....',
    '   .....#..#.....#..#.w.wo',
    '   ..V###w.L..w..######b..',
    '   p....#.w....pt.w.#.....',
    '   .wt..#.s.o...t..w#ow...',
    '      p.d..sw.a######w..',
    '      s.....t....s..1.s.',
    '      tpw...pt.w....#..o',
    '               p.N##Swo',
    '               s.......',
    '               .pwwwwss',
    '                   ..',
  ],
  things: { t: 'pine', p: 'blossom', o: 'rock', s: 'shrub', w: 'flowers' },
  landmarks: [['leakingHall', 3, 3]],
};

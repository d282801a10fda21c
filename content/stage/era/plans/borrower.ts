import type { Plan } from '../../maps/builder/Plan';

/** Twice over the river. The lever stands beyond a broken bridge. */
export const borrower: Plan = {
  land: 'ferry',
  rows: [
    '         tttts',
    '         .:::t',
    '         s:::p  t.tt.',
    '   ttsss w:::.t.t...tt',
    '   w....ts......tpFwwwp',
    '   t.Vw.pt.X##5#####U.t',
    '  s~~=~~t.w......#.....wt',
    '  t~~K~~......ww.#s....w..',
    '  p..###fw.w..e######D#Z.s',
    '  w..4...w..~~...3.w.w..w.',
    '  .t.#.ws..o~~...#..w.so..',
    '  t.t#######==######cww..',
    '  p.t#.o...#~~s.o#......t',
    '  tt.#..w..#~~w.s#.w.....o',
    '  wpwd..L###==######2##b.t',
    '   pw.......~~...#.w......',
    '    tw......~~.w.#o.....s',
    '         s.C########aww.',
    '         t.wwsBo.1.....',
    '         wpsw....#...w.',
    '            ..N##S...',
    '            ..w.....',
    '            t.t.....',
    '               t..',
  ],
  things: { t: 'willow', p: 'blossom', o: 'rock', s: 'reeds', w: 'flowers' },
  landmarks: [['greatWillow', 11, 2]],
};

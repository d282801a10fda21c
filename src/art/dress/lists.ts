import { line } from '../maps/pen';
import { onBothSides, oval, plaque, rounded, wash } from '../shapes';
import { color } from '../theme';
import { dress, INK, sheet, solid } from './Dress';

/** A notice on the market's wall. A goat eats the lower ranks. */
export const notice = dress('notice', {
  tint: 0xf0e0cc,
  dusk: 0x70382c,
  shape: (_tones, kind) => {
    const isEaten = kind === 'plain' || kind === 'shade';
    const corner = isEaten ? 'V76a9 9 0 0 0-7 12a10 10 0 0 0-9 11a10 10 0 0 0-12 13' : 'V112';
    return (
      sheet(`M3 4H197${corner}H3z`, 0x8a5a34) +
      line('M9 9H191', color.cinnabar, 2, 0.6) +
      solid(oval(10, 13, 4.5), 0x8d96a3, 1.4) +
      solid(oval(190, 13, 4.5), 0x8d96a3, 1.4)
    );
  },
});

/** Cast like the tripod in front of which it stands. */
export const bronze = dress('bronze', {
  tint: 0xd4e4d0,
  dusk: 0x1c4c40,
  shape: () =>
    solid('M14 2H186V8H192V14H198V102H192V108H186V114H14V108H8V102H2V14H8V8H14z', 0x4f7f6c, 2) +
    sheet('M20 8H180V14H186V20H192V96H186V102H180V108H20V102H14V96H8V20H14V14H20z', 0x24483e, 1.6) +
    onBothSides(line('M5 36V18H11V30M5 80V98H11V86', 0xb8d8bc, 1.6), 200),
});

/** A blade with its guard at the left. */
export const blade = dress('blade', {
  tint: 0xdce8ee,
  dusk: 0x2c5460,
  shape: () =>
    sheet('M12 6H172L197 42V74L172 110H12z', 0x3d5064, 2.2) +
    line('M16 10H170L192 42', 0xffffff, 2, 0.9) +
    line('M16 106H170L192 74', 0x7f9098, 1.6, 0.8) +
    solid('M3 2C10-1 14 4 14 12V104C14 112 10 117 3 114C6 108 5 100 5 92V24C5 16 6 8 3 2z', color.gold, 2),
});

/** For the wounds of the day. */
export const plaster = dress('plaster', {
  tint: 0xf0c49a,
  dusk: 0x5c3c34,
  shape: (_tones, kind) => {
    const pores = [9, 17, 25].flatMap(x => [30, 38, 78, 86].map(y => oval(x, y, 1.5))).join('');
    return (
      sheet(rounded(3, 4, 194, 107, 34), 0x9c6238, 2.2) +
      wash(rounded(32, 8, 136, 99, 8), 0xffffff, kind === 'dark' ? 0.08 : 0.45) +
      onBothSides(wash(pores, 0x8a4a22, 0.6), 200)
    );
  },
});

/** A boat seen from its side. */
export const boat = dress('boat', {
  tint: 0xe4dcf0,
  dusk: 0x2c2c60,
  shape: () =>
    sheet('M2 1C8 5 16 5 26 5H174C184 5 192 5 198 1C199 48 192 90 172 114H28C8 90 1 48 2 1z', 0x4c2c28, 2.6) +
    line('M4 6C12 9 18 9 28 9H172C182 9 188 9 196 6', 0xa8683c, 3) +
    line('M32 107H168', 0xa8683c, 2.4),
});

/** Marble between two pillars. */
export const plinth = dress('plinth', {
  tint: 0xf2e8dc,
  dusk: 0x60402c,
  shape: () =>
    sheet('M2 2H198V13H193V103H198V114H2V103H7V13H2z', 0x8a6a3c, 2) +
    onBothSides(
      line('M11 16V100M15 16V100', 0xb89868, 1.6, 0.8) + wash('M3 3H20V12H3zM3 104H20V113H3z', color.gold),
      200,
    ),
});

/** Rock under fresh snow. */
export const snowyLedge = dress('snowyLedge', {
  tint: 0xc8d8e8,
  dusk: 0x2c4474,
  shape: () =>
    sheet('M6 6H194L198 30V84L190 112H12L2 88V28z', 0x34485c, 2.4) +
    wash(
      'M2 30C0 10 4 2 20 2H180C196 2 200 10 198 30C194 40 188 34 187 24C184 14 172 17 164 12C140 9 70 9 44 12C32 18 22 12 17 22C13 38 5 42 2 30z',
      0xffffff,
    ) +
    line(
      'M2 30C5 42 13 38 17 22C22 12 32 18 44 12C70 9 140 9 164 12C172 17 184 14 187 24C188 34 194 40 198 30',
      0x8cb0cc,
      1.8,
    ),
});

/** A mirror's frame, with a gleam on the glass. */
export const mirror = dress('mirror', {
  tint: 0xdcd4f0,
  dusk: 0x40286c,
  shape: () =>
    solid(plaque(2, 2, 196, 112, 17), color.gold, 2) +
    sheet(plaque(8, 8, 184, 100, 16), INK, 1.6) +
    wash('M30 9H44L22 106H14V84z', 0xffffff, 0.5) +
    onBothSides(solid(oval(9, 9, 6), 0x3c9c94) + solid(oval(9, 107, 6), 0x3c9c94), 200),
});

/** Heaven's counter stands on this. */
export const cloudBank = dress('cloudBank', {
  tint: 0xe4f0fa,
  dusk: 0x30689c,
  shape: () =>
    sheet(
      'M14 20A14 14 0 0 1 34 5H166A14 14 0 0 1 186 20A14 14 0 0 1 196 42V74A16 16 0 0 1 186 98A14 14 0 0 1 164 109C150 114 146 111 140 111H60C54 111 50 114 36 109A14 14 0 0 1 14 98A16 16 0 0 1 4 74V42A14 14 0 0 1 14 20z',
      0x6c94b4,
      2.2,
    ) + onBothSides(line('M9 88a9 9 0 1 1 9 9M24 104a7 7 0 1 0-7-9', 0x9cc0dc, 2), 200),
});

/** A ticket for the ring of clouds, with petals on it. */
export const ticket = dress('ticket', {
  tint: 0xd8e6fc,
  dusk: 0x2c4488,
  shape: () => {
    const outline = 'M18 3H182A15 15 0 0 0 197 18V96A15 15 0 0 0 182 111H18A15 15 0 0 0 3 96V18A15 15 0 0 0 18 3z';
    const petals = 'M170 104q8-11 18-5q-6 10-18 5zM182 92q10-6 13 4q-9 5-13-4zM158 108q6-7 13-2q-6 6-13 2z';
    return sheet(outline, 0x3c5c9c, 2.2) + line('M20 8H180M20 106H150', 0x7c9cdc, 1.6, 0.8) + wash(petals, 0xf79ab8);
  },
});

/** A board that has lain too near to the torches. */
export const charredBoard = dress('charredBoard', {
  tint: 0xf4d4b0,
  dusk: 0x6c2420,
  shape: () => {
    const outline = 'M6 4H194V100L186 110L172 104L160 112H40L28 104L14 111L6 100z';
    return (
      sheet(outline, 0x5a2c24, 2.4) +
      line('M7 100L14 109L28 102L40 110H160L172 102L186 108L193 100', 0xff9a3c, 3) +
      onBothSides(solid('M0 3H14V16H0z', 0x6c7480, 1.6) + wash(oval(7, 9.5, 2.4), 0xd8dce0), 200)
    );
  },
});

/** Cut from the frozen lake. */
export const iceSlab = dress('iceSlab', {
  tint: 0xd4ecf8,
  dusk: 0x245c8c,
  shape: () =>
    sheet('M14 3H188L198 14V92L190 100L186 113L180 100H30L24 110L18 100H10L2 90V16z', 0x2f78ac, 2.2) +
    line('M16 8H184', 0xffffff, 3, 0.9) +
    line('M8 22L20 12M8 34L30 12M192 84L184 94', 0xffffff, 2, 0.8),
});

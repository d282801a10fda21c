import { line } from '../maps/pen';
import { oval, rounded, turned, wash } from '../shapes';
import { mix } from '../svg';
import { color } from '../theme';
import { dress, INK, sheet, solid } from './Dress';

const blossom = (x: number, y: number, size: number): string =>
  [0, 72, 144, 216, 288]
    .map(angle => turned(x, y, angle, solid(oval(0, -size * 0.6, size * 0.48), 0xf7a8c0, 1.2)))
    .join('') + wash(oval(x, y, size * 0.3), color.gold);

/** A slip with a wish on it, on its red cord. */
export const wishSlip = dress('wishSlip', {
  tint: 0xffdce4,
  dusk: 0x5c2c5c,
  shape: ([, , edge]) =>
    sheet(rounded(3, 3, 194, 108, 32), 0x8c3a5c, 2.4) +
    line(rounded(8, 8, 184, 98, 27), mix(edge, 0xe88aa8, 0.6), 1.6, 0.8) +
    wash(oval(11, 25, 3.5), INK) +
    line('M11 25C6 20 5 10 0 3M11 25C12 16 13 9 9 0', color.cinnabar, 2.6) +
    blossom(186, 92, 11) +
    blossom(174, 104, 7),
});

const scales = (top: number): string =>
  [3, 2, 1, 0]
    .map(row => [2, 9].map(x => solid(`M${x} ${top + row * 10}h7v8q-3.500 6-7 0z`, 0xb8c8d4, 1)).join(''))
    .join('');

/** A page of a book bound in scale armour. */
export const armourPage = dress('armourPage', {
  tint: 0xdce8f2,
  dusk: 0x3c4c74,
  shape: () =>
    sheet('M8 3H180L197 20V112H8z', 0x3d5064) +
    solid('M180 3V20H197z', 0xf4f8fa) +
    line('M193 28V110M189 28V110', 0x8ca0b0, 1) +
    solid('M2 2H16V114H2z', color.cinnabarDeep) +
    line('M9 44V72', color.goldLight, 2.4) +
    scales(2) +
    scales(72),
});

/** A tray from the foundry, with its rim still hot. */
export const ironTray = dress('ironTray', {
  tint: 0xf4dcc4,
  dusk: 0x582420,
  shape: () =>
    solid('M12 2H188L198 12V104L188 114H12L2 104V12z', 0x474c57, 2) +
    line('M14 4.500H186', 0x9aa4b2, 2) +
    line('M16 111H184', 0xff9a3c, 2.4) +
    wash('M25 9H175L191 25V91L175 107H25L9 91V25z', 0xffffff) +
    sheet('M25 9H175L191 25V91L175 107H25L9 91V25z') +
    [12, 188].map(x => [12, 104].map(y => solid(oval(x, y, 4), 0xf0b45c, 1.2)).join('')).join(''),
});

/** A piece of an old map, with the way to the treasure. */
export const mapPiece = dress('mapPiece', {
  tint: 0xdcc4a8,
  dusk: 0x6c4428,
  shape: () =>
    sheet(
      'M5 7C16 2 30 9 50 5C90 1 120 8 150 4C168 1 180 8 195 4C191 16 198 26 194 42V74C198 88 191 98 196 111C182 114 170 107 150 111C110 114 90 108 50 112C34 115 18 107 4 112C8 98 2 88 6 74V42C2 30 9 18 5 7z',
      0x6a4a28,
      2.4,
    ) +
    line('M52 8V108M148 8V108', 0x8a6438, 1.2, 0.3) +
    line('M154 105H160M166 103L171 100', color.cinnabar, 3) +
    line('M178 90L189 101M189 90L178 101', color.cinnabar, 3.6) +
    line('M12 15V31M4 23H20', 0x8a6438, 1.4, 0.7) +
    wash('M12 13L15 23H9z', color.cinnabar),
});

/** The oiled paper of a lantern that lies on its side. */
export const lanternPaper = dress('lanternPaper', {
  tint: 0xffe0cc,
  dusk: 0x6c1c2c,
  shape: () =>
    sheet(rounded(9, 3, 182, 108, 30), 0xb8541c, 2.4) +
    line('M24 10Q15 58 24 106M36 6Q29 58 36 110M176 10Q185 58 176 106M164 6Q171 58 164 110', 0xe8923c, 1.6, 0.5) +
    solid(rounded(1, 22, 13, 72, 5), color.cinnabar, 2) +
    solid(rounded(186, 22, 13, 72, 5), color.cinnabar, 2) +
    line('M7.500 30V86M192.500 30V86', color.goldLight, 2),
});

/** Paper for the stove of the gods. One corner has caught fire. */
export const jossPaper = dress('jossPaper', {
  tint: 0xe8dcf4,
  dusk: 0x4a3474,
  shape: () => {
    const burnt = 'M162 3C164 10 172 7 175 13C182 12 182 20 189 21C188 28 195 30 197 37';
    return (
      sheet(`${burnt}V112H3V3z`, 0x5c4474) +
      wash('M4 4H13V111H4z', color.gold) +
      line('M13 4V111', color.goldDeep, 1.2) +
      line(burnt, INK, 6) +
      line(burnt, 0xff9a3c, 2.4)
    );
  },
});

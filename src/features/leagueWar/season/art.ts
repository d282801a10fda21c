import { pictures } from '#art/lazy';
import { muster } from '#art/places/muster';
import { place } from '#art/places/Place';
import { warCamp } from '#art/places/warCamp';
import { banner } from '#art/scenes/banner';
import {
  block,
  darker,
  flame,
  glow,
  lantern,
  line,
  pennant,
  roof,
  solid,
  stairs,
  terrace,
  tint,
} from '#art/scenes/parts';
import { at, onBothSides, oval, plaque, rounded, wash } from '#art/shapes';
import { document } from '#art/svg';
import { color } from '#art/theme';

export const POSTER = { width: 490, height: 300 };

/** Of the five hosts before the hall. */
const HOSTS = [0x4f8fb0, 0x6fae78, 0xce4a3a, 0x9a6cc4, 0xe09a3c];

/** It stands on (0, 0). */
function tent(cloth: number): string {
  return (
    wash(oval(0, 2, 74, 12), 0x000000, 0.22) +
    solid('M-62 0v-38h124V0z', tint.paper) +
    line('M-40 0v-38M40 0v-38', darker(tint.paper, 0.2), 2) +
    solid('M-19 0Q-14-30 0-38Q14-30 19 0z', 0x3a2a22) +
    solid('M-72-34Q-26-52 0-90Q26-52 72-34q-18 10-36 0q-18 10-36 0q-18 10-36 0q-18 10-36 0z', cloth) +
    line('M0-90L-36-34M0-90V-34M0-90L36-34', darker(cloth), 1.6) +
    solid(oval(0, -93, 5), tint.gold)
  );
}

/** The hall that the war is about, on (0, 0). */
function hall(): string {
  const pillars = onBothSides(
    block(-68, -40, 10, 56, tint.red) + block(-26, -40, 10, 56, tint.red) + lantern(-94, -88),
  );
  return (
    glow(0, -110, 210, color.goldLight) +
    terrace(0, 150, 22) +
    terrace(-20, 120, 20, tint.marble) +
    stairs(8, -40, 30) +
    block(0, -40, 140, 56, tint.paper) +
    solid(rounded(-18, -82, 36, 42, 3), 0x3a2a22) +
    pillars +
    roof(0, -94, 104, tint.gold, 26) +
    block(0, -118, 92, 28, tint.red) +
    roof(0, -144, 76, tint.gold, 36)
  );
}

/** The hall with the hosts encamped around it. */
function siege(): string {
  const host = (x: number, y: number, scale: number, cloth: number) =>
    at(x, y, scale, pennant(48, -4, 150, cloth) + tent(cloth));
  const places = [
    [-158, -22, 0.44],
    [150, -22, 0.44],
    [-214, 22, 0.6],
    [204, 22, 0.6],
    [-112, 40, 0.5],
  ];
  return hall() + places.map(([x, y, scale], index) => host(x, y, scale, HOSTS[index])).join('');
}

function campfire(): string {
  const logs = line('M-34 6L34-8M-34-8L34 6', darker(tint.wood), 12);
  const hearth = solid(oval(0, 2, 50, 18), tint.darkStone) + logs + flame(0, 0, 2.2);
  return wash(oval(0, 0, 300, 290), 0x8a7a52, 0.3) + glow(0, 0, 260, tint.ember) + at(0, 30, 1, hearth);
}

export const art = pictures('ui/slg/season', {
  field: () => place(muster),
  siege: () => document(584, 290, at(292, 240, 1, siege())),
  poster: () => banner({ ...POSTER, mood: 'autumn', seed: 41 }, '', at(POSTER.width / 2, 244, 0.92, siege())),
  hall: () => document(420, 260, at(210, 226, 1, hall())),
  camp: () => place(warCamp),
  campfire: () => document(600, 600, at(300, 300, 1, campfire())),
  tent: (cloth: number) => document(150, 116, at(75, 100, 1, tent(cloth))),
  /** One of the hosts, with its colours up. */
  host: (cloth: number) => document(230, 214, at(110, 196, 1.35, pennant(58, -6, 130, cloth) + tent(cloth))),
  /** What the season's champion is written on. */
  throne: () =>
    document(
      460,
      104,
      solid(plaque(2, 4, 456, 96, 12), darker(tint.wood, 0.3)) +
        wash(plaque(10, 12, 440, 80, 8), darker(tint.wood, 0.55)) +
        line(plaque(10, 12, 440, 80, 8), tint.gold, 2.4) +
        line('M22 38H60M400 38H438M22 68H60M400 68H438', tint.gold, 2),
    ),
  flag: () =>
    document(70, 100, wash(oval(16, 94, 16, 5), 0x000000, 0.25) + at(16, 94, 1.3, pennant(0, 0, 66, color.goldLight))),
});

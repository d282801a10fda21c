import { all, at, form, patch, line as stroke } from '#art/ink/marks';
import { pictures } from '#art/lazy';
import { cloudRing, duellists, openRing, quietRing } from '#art/places/cloudRing';
import { nameWall, nameWallFoot, WALL_FOOT } from '#art/places/nameWall';
import { glimpse, place } from '#art/places/Place';
import { evenStones, STELES, steles } from '#art/places/tortoiseSteles';
import { framed } from '#art/scenes/banner';
import { darker, glow, line, solid, terrace, thing, tint } from '#art/scenes/parts';
import { at as moved, oval, plaque, wash } from '#art/shapes';
import { document } from '#art/svg';
import { color, shades } from '#art/theme';

/** Where the two of the ring stand on its picture. */
export const DUELLISTS = [
  { left: 272, top: 344, width: 112, height: 92 },
  { left: 336, top: 344, width: 112, height: 92 },
] as const;

/** The night over the ring. */
const EMBERS = 0x2a1418;
const METALS = [tint.gold, tint.steel, 0xc58a5a];

function plate(metal: number): string {
  return wash(plaque(1, 1, 162, 66, 8), darker(tint.red, 0.62), 0.96) + line(plaque(2, 2, 160, 64, 8), metal, 2);
}

/** Paper that waits for a name, with a brush where the head will be. */
function tag(isChampion: boolean) {
  const pencil = isChampion ? '#8a4a18' : '#8c5a38';
  return glimpse(
    all(
      patch('#0c1c26', 'M10 7H154L162 13V61L154 67H10L4 61z', 0.4),
      form(
        isChampion ? shades(0xfff6cc, 0xf6d88c, 0xdcb060) : shades(0xfffaea, 0xf8ecd2, 0xe6d2ae),
        'M10 4H154L160 10V58L154 64H10L4 58V10z',
        {
          shade: 0,
          ink: 2.2,
          on: patch(pencil, 'M4 54H160V66H4z', 0.22),
        },
      ),
      stroke(pencil, 'M10 9H154V59H10z', 1.2, 0.45),
      patch(pencil, 'M15 14H55V54H15z', 0.18),
      stroke(pencil, 'M66 24H150M66 44H126', 2, 0.35),
      stroke(pencil, 'M35 46V30C30 26 31 20 35 16C39 20 40 26 35 30', 2.4, 0.6),
    ),
    { left: 0, top: 0, width: 164, height: 68 },
  );
}

/** Two flags that meet, behind the two sides of a match. */
const duel =
  wash('M0 14H262L218 206H0L20 110z', tint.red, 0.92) +
  wash('M480 14H274L230 206H480L460 110z', tint.indigo, 0.92) +
  line('M4 22H250M4 198H212M476 22H282M476 198H242', tint.gold, 2) +
  glow(243, 110, 64, 0xffd98a) +
  thing('crossedSwords', 'gold', 243, 110, 84);

export const art = pictures('ui/wanxianzhengdao', {
  arena: () => place(openRing),
  duellist: (side: 0 | 1) => glimpse(duellists[side], DUELLISTS[side]),
  stands: () => place(quietRing),
  evening: () => place(evenStones),
  steles: () => glimpse(steles, STELES),
  wall: () => place(nameWall),
  wallFoot: () => glimpse(nameWallFoot, WALL_FOOT),
  poster: () =>
    framed(
      480,
      300,
      0x1f3f84,
      glimpse(at(0, 0, { scale: 0.8 }, cloudRing), { left: 4, top: 122, width: 480, height: 300 }).svg,
    ),
  duel: () => document(480, 220, duel),
  plate: (isChampion: boolean) => document(164, 68, plate(isChampion ? tint.gold : darker(tint.gold, 0.45))),
  tag: (isChampion: boolean) => tag(isChampion),
  halo: () => document(260, 260, wash(oval(130, 140, 104), EMBERS, 0.78) + line(oval(130, 140, 104), tint.gold, 2)),
  cup: () => document(160, 160, glow(80, 80, 78, 0xffd98a) + thing('trophy', 'gold', 80, 84, 104)),
  replay: () => document(48, 48, solid(oval(24, 24, 21), tint.gold) + solid('M18 13L35 24L18 35z', color.cinnabarDeep)),
  /** By tier: the champion, the best four, the best eight. */
  podium: (tier: number) =>
    document(140, 60, moved(70, 42, 1, terrace(0, 66, 10, tint.marble) + terrace(-10, 54, 12, METALS[tier]))),
});

import { at } from '#art/ink/marks';
import { pictures } from '#art/lazy';
import { cloudRing, quietRing } from '#art/places/cloudRing';
import { glimpse, place } from '#art/places/Place';
import { framed } from '#art/scenes/banner';
import { darker, glow, line, pennant, solid, terrace, thing, tint } from '#art/scenes/parts';
import { at as moved, onBothSides, oval, plaque, wash } from '#art/shapes';
import { document } from '#art/svg';
import { color } from '#art/theme';

/** The night over the ring. */
const EMBERS = 0x2a1418;
const METALS = [tint.gold, tint.steel, 0xc58a5a];

function plate(metal: number): string {
  return wash(plaque(1, 1, 162, 66, 8), darker(tint.red, 0.62), 0.96) + line(plaque(2, 2, 160, 64, 8), metal, 2);
}

/** Two flags that meet, behind the two sides of a match. */
const duel =
  wash('M0 14H262L218 206H0L20 110z', tint.red, 0.92) +
  wash('M480 14H274L230 206H480L460 110z', tint.indigo, 0.92) +
  line('M4 22H250M4 198H212M476 22H282M476 198H242', tint.gold, 2) +
  glow(243, 110, 64, 0xffd98a) +
  thing('crossedSwords', 'gold', 243, 110, 84);

export const art = pictures('ui/wanxianzhengdao', {
  arena: () => place(cloudRing),
  stands: () => place(quietRing),
  poster: () =>
    framed(
      480,
      300,
      0x1f3f84,
      glimpse(at(0, 0, { scale: 0.8 }, cloudRing), { left: 4, top: 122, width: 480, height: 300 }).svg,
    ),
  duel: () => document(480, 220, duel),
  plate: (isChampion: boolean) => document(164, 68, plate(isChampion ? tint.gold : darker(tint.gold, 0.45))),
  halo: () => document(260, 260, wash(oval(130, 140, 104), EMBERS, 0.78) + line(oval(130, 140, 104), tint.gold, 2)),
  rays: () => document(420, 300, glow(210, 150, 148, 0xffd98a) + onBothSides(pennant(330, 250, 190, tint.gold), 420)),
  cup: () => document(160, 160, glow(80, 80, 78, 0xffd98a) + thing('trophy', 'gold', 80, 84, 104)),
  replay: () => document(48, 48, solid(oval(24, 24, 21), tint.gold) + solid('M18 13L35 24L18 35z', color.cinnabarDeep)),
  /** By tier: the champion, the best four, the best eight. */
  podium: (tier: number) =>
    document(140, 60, moved(70, 42, 1, terrace(0, 66, 10, tint.marble) + terrace(-10, 54, 12, METALS[tier]))),
});

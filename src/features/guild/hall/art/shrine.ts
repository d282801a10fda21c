import { pictures } from '#art/lazy';
import { place } from '#art/places/Place';
import { shrine } from '#art/places/shrine';
import { at, onBothSides, oval } from '#art/shapes';
import { document } from '#art/svg';
import { EGuildWishType } from '#enums';
import { block, darker, flame, glow, lighter, line, solid, terrace, thing, tint } from '#ui/main/art/doors/parts';

const ALTAR = { width: 360, height: 340 };
const SOCKET = 104;

const isProtection = (type: EGuildWishType) => type === EGuildWishType.TYPE1;

/** The founder on his lotus, behind candles and incense: in jade for protection, in gold for blessing. */
function altar(type: EGuildWishType): string {
  const light = isProtection(type) ? tint.water : tint.gold;
  const halo = (radius: number, width: number, dashes = '') =>
    line(oval(0, -196, radius), lighter(light, 0.5), width, `stroke-opacity=".7" ${dashes}`);
  return (
    glow(0, -176, 140, light) +
    halo(72, 2) +
    halo(84, 5, 'stroke-dasharray="1 14"') +
    terrace(-16, 150, 16, tint.darkStone) +
    terrace(-36, 112, 18) +
    thing('lotusSeat', 'rose', 0, -92, 150) +
    thing('meditation', isProtection(type) ? 'jade' : 'gold', 0, -172, 150) +
    onBothSides(block(120, -28, 12, 46, tint.red) + flame(120, -74, 0.7)) +
    thing('incense', 'gold', 0, -40, 64)
  );
}

export const shrineArt = pictures('ui/faction', {
  ancestor: (type: EGuildWishType) => place(shrine(isProtection(type) ? 'night' : 'evening')),
  altar: (type: EGuildWishType) =>
    document(ALTAR.width, ALTAR.height, at(ALTAR.width / 2, ALTAR.height - 22, 1, altar(type))),
  socket: () =>
    document(
      SOCKET,
      SOCKET,
      at(52, 52, 1, solid(oval(0, 0, 44), tint.gold) + solid(oval(0, 0, 39), darker(tint.indigo))),
    ),
  chosen: () => document(140, 140, glow(70, 70, 70, tint.gold) + line(oval(70, 70, 50), tint.paper, 3)),
});

import { pictures } from '#art/lazy';
import { glimpse, place } from '#art/places/Place';
import { shrine } from '#art/places/shrine';
import { block, darker, flame, glow, lighter, line, solid, terrace, thing, tint } from '#art/scenes/parts';
import { at, onBothSides, oval } from '#art/shapes';
import { document } from '#art/svg';
import { shades } from '#art/theme';
import { EGuildWishType } from '#enums';
import { ancestor } from './ancestor';

const ALTAR = { width: 360, height: 340 };
const SOCKET = 104;

const isProtection = (type: EGuildWishType) => type === EGuildWishType.PROTECTION;

const robes = {
  jade: shades(0xa8e0c0, 0x3f947c, 0x1c4c50),
  brocade: shades(0xffe09c, 0xe0a040, 0x9c5c2c),
  silk: shades(0xf8a88c, 0xc84c40, 0x7c2434),
};

const founder = (type: EGuildWishType): string => {
  const robe = isProtection(type) ? ancestor(robes.jade, robes.brocade) : ancestor(robes.brocade, robes.silk);
  return glimpse(robe, { left: -131, top: -212, width: 262, height: 230 }).svg;
};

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
    at(-110, -282, 0.84, founder(type)) +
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

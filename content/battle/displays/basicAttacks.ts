import { creatureRig } from '#art/creatures/bestiary';
import type { Tint } from '#art/effects/tints';
import { armOf } from '#art/figures/weapons';
import type { GlyphName } from '#art/glyphs';
import { person } from '#art/people/person';
import { ECampType } from '#enums';
import type { Row } from '../../compiler/Feature';
import type { Effect, Missile } from './commands';
import type { Plan } from './staging';

const campTints: Readonly<Record<number, Tint>> = {
  [ECampType.WARRIOR]: 'fire',
  [ECampType.ZEN]: 'gold',
  [ECampType.TAOISM]: 'water',
  [ECampType.CONFUCIANIST]: 'jade',
  [ECampType.FAIRY]: 'rose',
  [ECampType.EMPEROR]: 'gold',
};

const near = (motion: Plan['motion'], strike: Effect): Plan => ({ motion, approach: 'target', strike: [strike] });
const far = (missile: Missile, strike: Effect): Plan => ({ motion: 'cast', missile, strike: [strike] });

/** It fits any body, with or without a weapon. */
export const plainAttack = (tint: Tint): Plan => far(['orb', tint], ['impact', tint]);

const sounding = (tint: Tint) => far(['note', tint], ['sound', tint]);
const blowing = (tint: Tint) => far(['blade', tint], ['slash', tint]);
const burning = (tint: Tint) => far(['flame', tint], ['impact', tint]);

/** What is cast with the things that are no arms. */
const treasures: Partial<Record<GlyphName, (tint: Tint) => Plan>> = {
  drum: sounding,
  bell: sounding,
  flute: sounding,
  lute: sounding,
  fan: blowing,
  feather: blowing,
  umbrella: blowing,
  lantern: () => burning('fire'),
  incense: () => burning('fire'),
  curledFlame: () => burning('venom'),
  lotus: () => far(['thrown', 'rose', 'lotus'], ['impact', 'rose']),
  talisman: tint => far(['talisman', tint], ['impact', 'gold']),
  brush: () => far(['orb', 'ink'], ['stroke', 'ink']),
  mirror: plainAttack,
};

function armedAttack(image: number, tint: Tint): Plan {
  const { weapon } = person(image);
  const [glyph] = weapon;
  switch (armOf(weapon).manner) {
    case 'cut':
      return near('attack', ['slash', tint]);
    case 'stab':
      return near('thrust', ['thrust', tint]);
    case 'club':
      return near('attack', ['impact', tint]);
    case 'shoot':
      return { ...far(['arrow', tint], ['thrust', tint]), motion: 'shoot' };
    case 'cast':
      return treasures[glyph]?.(tint) ?? far(['thrown', tint, glyph], ['impact', tint]);
  }
}

/** A person's basic attack follows its weapon, a creature's its body. */
export function basicAttackOf({ image = 0, camp = ECampType.NONE }: Row<'role'>): Plan {
  const tint = campTints[camp] ?? 'steel';
  const build = creatureRig(image)?.build;
  if (build === 'beast') return near('attack', ['claw', tint]);
  if (build === 'serpent') return plainAttack(tint);
  return build === 'spirit' ? near('thrust', ['impact', tint]) : armedAttack(image, tint);
}

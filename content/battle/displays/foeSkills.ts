import type { Rows } from '../../compiler/Feature';
import { blessing, conjure, rush, shot, sweep, volley } from './plans';
import type { Plan } from './staging';

/** How the anger skill of each creature looks, by the id of its role. */
// biome-ignore format: one skill a line reads better
export const foeSkills: Readonly<Record<number, Plan>> = {
  2101: rush('combo', ['claw', 'gold'], { hits: [0, 0.16, 0.32] }),
  2102: sweep('smash', ['sweep', 'leaf'], ['quake', 'earth'], { omen: ['emblem', 'leaf', 'tree'] }),
  2103: rush('smash', ['drop', 'earth', 'stone']),
  2104: shot(['flame', 'fire'], ['fire', 'fire']),
  2105: conjure(['whirl', 'water', 'drop']),
  2106: volley(['thrown', 'steel', 'paperCrane'], ['flurry', 'steel']),
  2107: sweep('smash', ['sweep', 'blood'], ['quake', 'blood']),
  2108: blessing(['heal', 'leaf', 'drop']),
  2109: sweep('thrust', ['sweep', 'steel'], ['sound', 'steel', 'armor']),
  2110: shot(['orb', 'ice'], ['ice', 'ice']),
  2111: conjure(['drop', 'fire', 'drop'], { and: ['fire', 'fire'] }),
  2112: rush('combo', ['shower', 'ink', '文'], { hits: [0, 0.16, 0.32] }),
  2113: conjure(['wave', 'steel']),
  2114: shot(['blade', 'shadow'], ['whirl', 'shadow']),

  2001: shot(['thrown', 'gold', 'jar'], ['wave', 'gold'], { omen: ['emblem', 'gold', 'wine'] }),
  2002: conjure(['wave', 'water'], { and: ['shower', 'gold', 'coin'], weight: 'shake' }),
  2003: shot(['flier', 'blood', 'paperCrane'], ['cross', 'blood']),
  2004: conjure(['thorns', 'leaf'], { weight: 'shake' }),
  2005: conjure(['drop', 'blood', '令'], { motion: 'smash', weight: 'shake' }),
  2006: conjure(['ice', 'ice'], { and: ['whirl', 'ice', 'snowflake'], weight: 'shake' }),
  2007: conjure(['fire', 'gold'], { omen: ['emblem', 'gold', 'incense'] }),
  2008: conjure(['seal', 'water', '禁'], { omen: ['emblem', 'water', 'lockedBook'] }),
  2009: conjure(['drop', 'gold', 'ingot'], { weight: 'shake' }),
  2010: conjure(['whirl', 'ink', 'flame'], { across: ['sweep', 'ink'], omen: ['emblem', 'ink', 'fan'], weight: 'shake' }),

  2201: conjure(['swords', 'earth'], { hits: [0, 0.2, 0.4], weight: 'shake' }),
  2202: conjure(['strikeOut', 'ink'], { omen: ['emblem', 'blood', '命'], hits: [0, 0.25] }),
  2203: volley(['arrow', 'rose'], ['pierce', 'rose']),
  2204: conjure(['wave', 'jade'], { omen: ['emblem', 'gold', 'coin'] }),
  2205: conjure(['drop', 'ink', 'plaque'], { weight: 'shake' }),
  2206: volley(['thrown', 'steel', 'feather'], ['shower', 'ink', '文']),
  2207: conjure(['stroke', 'blood'], { omen: ['emblem', 'jade', 'openBook'] }),
  2208: rush('thrust', ['pierce', 'steel'], { weight: 'shake' }),
  2211: sweep('smash', ['sweep', 'fire'], ['claw', 'fire'], { weight: 'shake' }),
  2212: rush('thrust', ['pierce', 'earth'], { and: ['quake', 'earth'] }),
  2213: conjure(['sound', 'shadow', 'gong']),
  2214: blessing(['drop', 'rose', 'lotusSeat']),
  2221: sweep('smash', ['ram', 'jade', 'lion'], ['quake', 'jade'], { weight: 'shake' }),
  2222: shot(['note', 'gold'], ['sound', 'gold', 'bell']),
  2223: conjure(['fumes', 'steel']),
  2224: conjure(['drop', 'earth', '山'], { weight: 'shake' }),
  2225: conjure(['seal', 'ink', '卒']),
  2226: conjure(['ice', 'earth'], { motion: 'smash', and: ['quake', 'earth'], weight: 'shake' }),
  2231: shot(['note', 'thunder'], ['seal', 'thunder', '大']),
  2232: blessing(['fumes', 'rose', 'moon']),
  2233: rush('thrust', ['ram', 'blood', 'fist']),
  2234: conjure(['seal', 'shadow', 'hourglass']),
  2235: volley(['talisman', 'water'], ['strikeOut', 'water']),
  2236: volley(['thrown', 'earth', 'stone'], ['impact', 'earth']),
  2241: conjure(['whirl', 'shadow', 'yinYang'], { weight: 'shake' }),
  2242: conjure(['rain', 'water'], { hits: [0, 0.15, 0.3] }),
  2243: conjure(['fire', 'blood'], { omen: ['fire', 'fire'], weight: 'shake' }),
  2244: rush('combo', ['claw', 'thunder'], { hits: [0, 0.16, 0.32] }),
};

/** What flies from a creature that has just fallen. */
export const lastBreaths: Readonly<Record<number, Plan>> = {
  2106: { motion: 'die', omen: ['fire', 'fire'], missile: ['flame', 'fire'], strike: [['fire', 'fire']] },
};

export const fallDisplay = (id: number): number => 100 * id + 20;

/** Creatures cast without a word. */
export const silence: Rows<'sound'> = Object.keys(foeSkills).map(id => ({ id: Number(id), soundNum: 0 }));

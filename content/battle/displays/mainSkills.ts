import type { RoleId } from '../roles';
import { blessing, conjure, rush, shot, sweep, volley } from './plans';
import type { Plan } from './staging';

/** How each role's main skill looks, by the role's id. */
// biome-ignore format: one skill a line reads better
export const mainSkills: Readonly<Record<number, Plan>> = {
  1001: rush('smash', ['cleave', 'steel'], { omen: ['emblem', 'steel', 'jian'], and: ['seal', 'gold', '山'], weight: 'shake' }),
  1002: sweep('smash', ['ram', 'gold', 'shield'], ['quake', 'gold'], { omen: ['rouse', 'gold', 'halberd'], weight: 'shake' }),
  1003: rush('combo', ['flurry', 'blood'], { and: ['whirl', 'blood', 'drop'], hits: [0, 0.16, 0.32] }),
  1004: conjure(['sound', 'thunder', 'drum'], { motion: 'combo', omen: ['emblem', 'thunder', 'drum'], hits: [0, 0.16, 0.32] }),
  1005: blessing(['heal', 'blood', 'rose'], { omen: ['emblem', 'blood', 'gourd'] }),
  1006: blessing(['thorns', 'steel'], { motion: 'smash', omen: ['ward', 'steel', 'reflect'] }),
  1007: shot(['arrow', 'jade'], ['arrows', 'jade'], { motion: 'shoot', hits: [0, 0.2, 0.4] }),
  1008: rush('smash', ['cleave', 'fire'], { omen: ['rouse', 'blood', 'axe'], and: ['quake', 'fire'], weight: 'shake' }),
  1009: blessing(['rouse', 'blood', 'crossedSwords'], { omen: ['emblem', 'blood', 'flag'] }),
  1010: rush('combo', ['cross', 'ice'], { and: ['shower', 'ice', 'snowflake'], hits: [0, 0.16, 0.32] }),

  1011: sweep('skill', ['sweep', 'gold'], ['drop', 'gold', 'palm'], { omen: ['emblem', 'gold', 'meditation'], weight: 'shake' }),
  1012: blessing(['lotus', 'rose'], { omen: ['emblem', 'rose', 'lotusSeat'] }),
  1013: rush('thrust', ['ram', 'gold', 'fist'], { omen: ['rouse', 'gold', 'fist'], weight: 'shake' }),
  1014: shot(['note', 'gold'], ['sound', 'gold', 'lotus'], { motion: 'bless', omen: ['emblem', 'gold', 'bell'] }),
  1015: blessing(['bestow', 'fire', 'lantern']),
  1016: blessing(['bell', 'gold'], { omen: ['emblem', 'steel', 'mirror'] }),
  1017: blessing(['sound', 'jade', '空'], { and: ['heal', 'jade'], omen: ['emblem', 'jade', 'peaks'] }),
  1018: conjure(['burningLotus', 'blood'], { omen: ['fire', 'blood'], hits: [0, 0.25], weight: 'shake' }),
  1019: blessing(['heal', 'water', 'carps'], { motion: 'combo', omen: ['sound', 'gold'] }),
  1020: rush('smash', ['seal', 'fire', '喝'], { and: ['quake', 'earth'] }),

  1021: conjure(['ice', 'ice'], { omen: ['emblem', 'ice', 'snowflake'], weight: 'shake' }),
  1022: conjure(['bolt', 'thunder'], { hits: [0, 0.14], weight: 'shake' }),
  1023: shot(['blade', 'jade'], ['whirl', 'jade', 'curledLeaf'], { omen: ['whirl', 'jade'] }),
  1024: blessing(['revive', 'gold'], { and: ['bestow', 'gold', 'pill'], omen: ['emblem', 'gold', 'cauldron'] }),
  1025: shot(['flame', 'venom'], ['fumes', 'venom', 'skull'], { motion: 'skill' }),
  1026: blessing(['ward', 'water', 'yinYang'], { omen: ['emblem', 'water', 'yinYang'] }),
  1027: shot(['flier', 'steel', 'eagle'], ['shower', 'steel', 'feather'], { omen: ['whirl', 'steel', 'feather'] }),
  1028: shot(['talisman', 'blood'], ['talismans', 'blood'], { omen: ['emblem', 'gold', '封'] }),
  1029: blessing(['thorns', 'leaf'], { and: ['heal', 'leaf', 'sprout'], omen: ['emblem', 'leaf', 'tree'] }),
  1030: shot(['sword', 'ink'], ['pierce', 'ink'], { motion: 'attack', omen: ['stroke', 'ink'] }),

  1031: blessing(['bestow', 'jade', 'fan'], { omen: ['emblem', 'jade', 'banner'], motion: 'skill' }),
  1032: conjure(['seal', 'gold', '法'], { omen: ['emblem', 'gold', 'scroll'], weight: 'shake' }),
  1033: conjure(['strikeOut', 'blood'], { motion: 'combo', omen: ['emblem', 'ink', 'brush'], hits: [0, 0.25] }),
  1034: blessing(['heal', 'rose', 'blossom'], { omen: ['whirl', 'rose', 'blossom'] }),
  1035: conjure(['drop', 'water', '正'], { omen: ['ward', 'water', 'book'] }),
  1036: volley(['thrown', 'jade', 'book'], ['shower', 'jade', '文'], { omen: ['emblem', 'gold', 'moon'] }),
  1037: sweep('attack', ['sweep', 'blood'], ['cross', 'steel'], { omen: ['emblem', 'blood', '令'], weight: 'shake' }),
  1038: conjure(['rain', 'shadow'], { and: ['seal', 'shadow', '咒'], omen: ['emblem', 'water', 'umbrella'] }),
  1039: blessing(['bestow', 'leaf', 'jug'], { motion: 'cast', omen: ['fumes', 'steel', 'herb'] }),
  1040: sweep('attack', ['sweep', 'ink'], ['stroke', 'ink']),

  1041: blessing(['bestow', 'rose', 'lantern'], { and: ['rouse', 'rose', 'cloud'], omen: ['emblem', 'rose', 'gate'], weight: 'shake' }),
  1042: conjure(['drop', 'thunder', 'star'], { omen: ['emblem', 'thunder', 'stars'], hits: [0, 0.14, 0.28], weight: 'shake' }),
  1043: blessing(['heal', 'rose', 'peach'], { motion: 'cast', omen: ['whirl', 'rose', 'peach'] }),

  1044: sweep('smash', ['sweep', 'gold'], ['cleave', 'gold'], { omen: ['emblem', 'gold', 'crown'], weight: 'shake' }),
  1045: conjure(['seal', 'blood', '令'], { omen: ['emblem', 'gold', 'scrollRoll'], hits: [0, 0.2, 0.4], weight: 'shake' }),
  1046: shot(['thrown', 'jade', 'stamp'], ['seal', 'jade', 'stamp'], { omen: ['emblem', 'gold', 'stamp'] }),
} satisfies Record<RoleId, Plan>;

/** The basic attacks that some roles have in place of the plain one. */
// biome-ignore format: one skill a line reads better
export const ownAttacks: Readonly<Record<number, Plan>> = {
  1003: { motion: 'attack', approach: 'target', strike: [['slash', 'blood']] },
  1007: { motion: 'shoot', missile: ['arrow', 'shadow'], strike: [['thrust', 'shadow']] },
  1020: { motion: 'combo', approach: 'target', strike: [['impact', 'earth']], hits: [0, 0.32], isRealMulti: true },
};

/** The joint spells by their display ids, each with the two roles who appear for it. */
// biome-ignore format: one spell a line reads better
export const jointPlans: Readonly<Record<number, readonly [roles: readonly [number, number], plan: Plan]>> = {
  900010: [[1001, 1003], conjure(['swords', 'steel'], { and: ['swordRain', 'steel'], omen: ['emblem', 'steel', 'swordWheel'], hits: [0, 0.2, 0.4], weight: 'shake' })],
  900020: [[1021, 1018], conjure(['fire', 'fire'], { and: ['ice', 'ice'], omen: ['emblem', 'fire', 'yinYang'], hits: [0, 0.3], weight: 'shake' })],
  900030: [[1012, 1024], blessing(['lotus', 'gold'], { and: ['heal', 'jade', 'lotus'], omen: ['emblem', 'gold', 'boat'] })],
  900040: [[1011, 1016], blessing(['bell', 'gold'], { and: ['rouse', 'gold', 'stars'], omen: ['emblem', 'gold', 'stars'] })],
  900050: [[1022, 1004], conjure(['bolt', 'gold'], { omen: ['emblem', 'thunder', 'bolts'], hits: [0, 0.14], weight: 'shake' })],
  900060: [[1031, 1032], blessing(['rouse', 'gold', '正'], { omen: ['emblem', 'gold', 'scroll'] })],
};

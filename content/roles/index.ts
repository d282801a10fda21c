import { EHeadResType } from '#enums';
import type { Feature } from '../compiler/Feature';
import { Item, stageId } from '../ids';
import { goods, resource, series, thingsText } from '../write';
import { roleBooks } from './books';
import { campAttribute } from './camps';
import { roleTrain } from './growth';
import { roleTalent } from './rising';
import { role, sound } from './roles';
import { talent, talentLevel, talentQualities, talentSkills } from './talents';
import { texts } from './texts';

/** The highest level at each quality, from the plainest on. */
const LevelsPerQuality = 20;
const highestLevels = series(1, 20, quality => LevelsPerQuality * (quality + 1));

/** Whoever can be owned, and how they grow. */
export const roles: Feature = {
  role,
  roleBooks,
  roleTrain,
  roleTalent,
  roleSkill: talentSkills,
  talent,
  talentLevel,
  campAttribute,
  sound,
  texts,
  constants: {
    'role.quality.level': highestLevels.join('|'),
    'role.talent.quality': talentQualities.join('|'),
    'role.pack.limit.num': 300,
    'role.pack.buy.sycee': 50,
    'role.pack.buy.num': 5,
    'role.skill.level': '1,40,80|10,50,100|20,60,120',
    'role.A.skill.level': '1,41,101|11,61,141|21,81,161',
    'role.onekey.upgradeLevel': highestLevels.toReversed().join('|'),
    'role.talent.reset': thingsText(resource(EHeadResType.LING_SHI, 100)),
    'roleUpQuality.fastUp.stageLimit': stageId(3, 5),
    'role.reborn.compute.num.quality': 6,
    'role.reborn.costNum': 1,
    'role.reborn.sycee': 100,
    'role.washing.sycee': 20,
    'role.resolve.fate.number': 10,
    'role.resolve.fate.item': thingsText(goods(Item.TALENT_DEW), resource(EHeadResType.COIN, 1000)),
  },
};

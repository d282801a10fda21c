import { EHeadResType, EQualityType, ERoleEquipType } from '#enums';
import type { Feature } from '../compiler/Feature';
import { equipmentId, Item, stageId } from '../ids';
import { goods, resource, role as roleThing, series, thingsText } from '../write';
import { roleBooks } from './books';
import { campAttribute } from './camps';
import { detailTexts } from './detailTexts';
import { roleTrain } from './growth';
import { growthTexts } from './growthTexts';
import { roleTalent } from './rising';
import { role, sound } from './roles';
import { talent, talentLevel, talentQualities, talentSkills } from './talents';
import { texts } from './texts';

/** The highest level at each quality, from the plainest on. */
const LevelsPerQuality = 20;
const highestLevels = series(1, 20, quality => LevelsPerQuality * (quality + 1));

/** Who waits at the gate when the keeper arrives. */
const FirstRoles = [1010, 1019, 1039];

/** With them, what the guide has the player use: a ticket, the price of a first level, a blade. */
const firstThings = thingsText(
  ...FirstRoles.map(id => roleThing(id)),
  goods(Item.RECRUIT_TICKET),
  resource(EHeadResType.COIN, 500),
  resource(EHeadResType.ROLEEXP, 500),
  goods(equipmentId(ERoleEquipType.WEAPON, EQualityType.FANTI)),
);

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
  texts: { ...texts, ...detailTexts, ...growthTexts },
  constants: {
    'role.quality.level': highestLevels.join('|'),
    'role.talent.quality': talentQualities.join('|'),
    'role.first.things': firstThings,
    // Whom the guide has the player improve in its second round.
    'role.guide.second': FirstRoles[1],
    'role.pack.init.num': 100,
    'role.pack.limit.num': 1000,
    'role.pack.buy.sycee': 50,
    'role.pack.buy.num': 5,
    // Every step from the twenty-first level on comes with a break, which shows it.
    'role.skill.level': '1,41,81|11,41,101|21,61,121',
    'role.A.skill.level': '1,41,101|11,61,141|21,81,161',
    'role.onekey.upgradeLevel': highestLevels.toReversed().join('|'),
    'role.talent.reset': thingsText(resource(EHeadResType.LING_SHI, 100)),
    'roleUpQuality.fastUp.stageLimit': stageId(3, 5),
    // For each tab of the rise's help: a plain role whose first two rises it shows, and the rare role that it follows.
    'roleUpQuality.help.roles': '1006_1001|1028_1021',
    'role.reborn.compute.num.quality': 8,
    'role.reborn.costNum': 1,
    'role.reborn.sycee': 100,
    'role.washing.sycee': 20,
    'role.resolve.fate.number': 10,
    'role.resolve.fate.item': thingsText(goods(Item.TALENT_DEW), resource(EHeadResType.COIN, 1000)),
  },
};

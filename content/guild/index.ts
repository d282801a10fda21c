import { EHeadResType, EQualityType as Quality } from '#enums';
import { currency } from '../bosses/currency';
import type { Feature } from '../compiler/Feature';
import {
  guildBossPeople,
  guildExorcismAward,
  guildExorcismBoss,
  kunLun,
  kunLunBossNames,
  kunLunDamageReward,
} from './bosses';
import {
  exerciseLandBoss,
  exerciseLandBossGroup,
  exerciseLandBuff,
  lessonSkills,
  sparringPeople,
} from './exerciseLand';
import { exerciseLandRules, exerciseLandTexts } from './exerciseLandTexts';
import { exorcismRules, exorcismTexts } from './exorcismTexts';
import { hallRules, hallTexts } from './hallTexts';
import { guildHelpAward } from './help';
import { kunLunRules, kunLunTexts } from './kunLunTexts';
import { guild } from './levels';
import { guildLog } from './log';
import { meritRules, meritTexts } from './meritTexts';
import { gradeNames, lunjiantaiAward, lunjiantaiDw, lunjiantaiWz } from './swordPlatform';
import { swordPlatformRules, swordPlatformTexts } from './swordPlatformTexts';
import { contractRule, guildMission, medalTexts } from './tasks';
import { guildWishAttr, guildWishV2 } from './wishes';

/** Whoever walks alone is faster; whoever walks with others has somebody to blame. */
export const guilds: Feature = {
  npcInstance: [...guildBossPeople, ...sparringPeople],
  guild,
  guildLog,
  guildMission,
  guildWishV2,
  guildWishAttr,
  guildHelpAward,
  contractRule,
  kunLun,
  kunLunDamageReward,
  guildExorcismBoss,
  guildExorcismAward,
  lunjiantaiDw,
  lunjiantaiAward,
  lunjiantaiWz,
  exerciseLandBossGroup,
  exerciseLandBoss,
  exerciseLandBuff,
  roleSkill: lessonSkills,
  recoverResource: [
    // Fights against what sleeps on the mountain.
    { id: 11, init: 2 },
  ],
  resourceType: [
    currency(EHeadResType.GUILD_MERIT, '宗门贡献', Quality.FANTI, '扫过的地、挑过的水、替同门挨过的骂，都记在这里。'),
    currency(
      EHeadResType.EXORCISM_SEAL,
      '降魔印',
      Quality.ZHUHUN,
      '每降伏一分心魔，掌心便多一道印子。洗不掉，但能换东西。',
    ),
  ],
  rule: [...hallRules, ...meritRules, ...exorcismRules, ...kunLunRules, ...exerciseLandRules, ...swordPlatformRules],
  texts: {
    ...hallTexts,
    ...medalTexts,
    ...meritTexts,
    ...exorcismTexts,
    ...kunLunTexts,
    ...kunLunBossNames,
    ...exerciseLandTexts,
    ...swordPlatformTexts,
    ...gradeNames,
  },
};

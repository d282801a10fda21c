import { EFightType } from '#enums';
import type { FightType } from '../setup/FightType';
import { arena } from './arena';
import { climb } from './climb';
import { demonBoss } from './demonBoss';
import { endlessTower } from './endlessTower';
import { equipBoss } from './equipBoss';
import { era } from './era';
import { exerciseLand } from './exerciseLand';
import { exorcism } from './exorcism';
import { godFight } from './godFight';
import { guiGuFreely } from './guiGuFreely';
import { guildFollow } from './guildFollow';
import { heavenEarth } from './heavenEarth';
import { honorHouse } from './honorHouse';
import { kunLun } from './kunLun';
import { leagueWar } from './leagueWar';
import { legendArena } from './legendArena';
import { lunjiantai } from './lunjiantai';
import { miniGame } from './miniGame';
import { mystical } from './mystical';
import { pve } from './pve';
import { reclaim } from './reclaim';
import { returnRuins } from './returnRuins';
import { wishList } from './wishList';
import { xuanYuan } from './xuanYuan';

const fightTypes: { readonly [Type in EFightType]?: FightType } = {
  [EFightType.PVE]: pve,
  [EFightType.CLIMB]: climb,
  [EFightType.ERA]: era,
  [EFightType.PVP]: arena,
  [EFightType.XYT]: xuanYuan,
  [EFightType.GUILD_FAIRYLAND]: exerciseLand,
  [EFightType.WAN_XIAN_ZHENG_DAO]: godFight,
  [EFightType.KLZD]: kunLun,
  [EFightType.TYPE_RES_FIGHT]: equipBoss,
  [EFightType.TYPE_LEGEND_ARENA]: legendArena,
  [EFightType.SLG]: leagueWar,
  [EFightType.TYPE_DEMON]: demonBoss,
  [EFightType.TYPE_HEAVEN_EARTH]: heavenEarth,
  [EFightType.TYPE_RETURNRUINS]: returnRuins,
  [EFightType.GUI_GU_FREELY]: guiGuFreely,
  [EFightType.MYSTICAL]: mystical,
  [EFightType.HONOR]: honorHouse,
  [EFightType.EXORCISM]: exorcism,
  [EFightType.TYPE_RECRUIT_WISH_BATTLE]: wishList,
  [EFightType.TYPE_RECLAIM]: reclaim,
  [EFightType.LUNJIANTAI]: lunjiantai,
  [EFightType.GUILD_FOLLOW]: guildFollow,
  [EFightType.ENDLESS_TOWER]: endlessTower,
  [EFightType.MINI_GAME]: miniGame,
};

export const fightTypeOf = (type: EFightType): FightType => fightTypes[type] ?? {};

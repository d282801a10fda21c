import type { Dress } from '#art/dress/Dress';
import { dal } from '#core/dal';
import type { Event } from '#core/Event';
import { EFightType } from '#enums';
import type { FightRecordEntry } from '#protocol/fight';
import type { PlayerCard, RoleCard } from '#protocol/records';

/** A recorded fight, whichever mode it comes from. */
export interface FightRecord {
  readonly player: PlayerCard | null;
  readonly roles: readonly RoleCard[];
  readonly recordId: string;
}

/** How a mode's records are asked for and read. `id` is its boss, layer or seat. */
export interface RecordSource {
  readonly fightType: EFightType;
  /** A record may hold the fights of several teams. */
  readonly hasWaves?: boolean;
  answered(): Event;
  ask(id: number): void;
  records(id: number): readonly FightRecord[];
}

const BEST_OF_EXORCISM = 5;

const fromEntry = ({ playerInfo, rolelist, recordId }: FightRecordEntry): FightRecord => ({
  player: playerInfo,
  roles: rolelist,
  recordId,
});

const ofFightModel = () => dal.fight.fightRecordData?.records.map(fromEntry) ?? [];

export const recordSources = {
  equipBoss: {
    fightType: EFightType.TYPE_RES_FIGHT,
    hasWaves: true,
    answered: () => dal.equipBoss.evtRankUpdate,
    ask: id => dal.equipBoss.EquipBossRankReq(id),
    records: id =>
      (dal.equipBoss.getRecordById(id)?.records ?? []).map(({ plyaerInfo, rolelist, recordId }) => ({
        player: plyaerInfo,
        roles: rolelist,
        recordId,
      })),
  },
  climb: {
    fightType: EFightType.CLIMB,
    answered: () => dal.climb.evtClimbRecordUpdate,
    ask: id => dal.climb.GetClimbRecordRequest(id),
    records: () => dal.climb.climbRecordInfos.map(({ roles, recordId, ...player }) => ({ player, roles, recordId })),
  },
  exorcism: {
    fightType: EFightType.EXORCISM,
    answered: () => dal.fight.evtFightRecordEvent,
    ask: () => dal.fight.onApplyFightRecordResp(EFightType.EXORCISM),
    records: () => ofFightModel().slice(0, BEST_OF_EXORCISM),
  },
  heavenEarth: {
    fightType: EFightType.TYPE_HEAVEN_EARTH,
    answered: () => dal.fight.evtFightRecordEvent,
    ask: id => dal.fight.onApplyFightRecordResp(EFightType.TYPE_HEAVEN_EARTH, id),
    records: ofFightModel,
  },
} satisfies Record<string, RecordSource>;

export interface RecordQuery {
  readonly typeStr: keyof typeof recordSources;
  readonly id?: number;
  /** The look of the mode's rows. */
  readonly dress?: Dress;
}

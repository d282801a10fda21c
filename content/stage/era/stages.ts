import { foe, Garrison } from '#content/bosses/foes';
import type { Row, Rows } from '#content/compiler/Feature';
import { firstId, Item, stageId } from '#content/ids';
import { goods, resource, series, type Thing } from '#content/write';
import { EHeadResType as Res } from '#enums';
import { EraBoxType } from '#stage/era/rules';
import { eraMap, eraStage, Fights, SmallBoxes, stations, strangerId } from './journey';

/** The only one whose journey can be walked so far. */
const Keeper = 1;

/** Chapters of the campaign that open the stations. */
const openedBy = (station: number) => stageId(3 + station, 5);
/** How much of a station must be explored before the next one, in 1/10000. */
const Explored = 5000;

const StageReached = 1;
const EraExplored = 2;

export const earCharacter: Rows<'earCharacter'> = [
  {
    id: Keeper,
    characterId: Keeper,
    characterBg: 'journey_1',
    tabsBg: 'lantern_1',
    characterOpenNeed: `${StageReached}_${stageId(4, 1)}`,
    charaterName: '吹灯客',
  },
];

const BigBoxes = 2;

const found = (station: number, boxId: number): Thing[] =>
  boxId > SmallBoxes
    ? [resource(Res.LING_SHI, 80 + 40 * station), goods(Item.RECRUIT_TICKET, 1 + Math.floor(station / 2))]
    : [boxId % 2 === 0 ? resource(Res.COIN, 60_000 * station) : goods(Item.TALENT_DEW, 2 + station)];

const numbers = series(1, stations.length, station => station);

export const earReward: Rows<'earReward'> = numbers.flatMap(station =>
  series(1, SmallBoxes + BigBoxes, boxId => ({
    id: 100 * station + boxId,
    boxId,
    mapId: eraMap(station),
    characterId: Keeper,
    boxType: boxId > SmallBoxes ? EraBoxType.BIG : EraBoxType.SMALL,
    rewards: found(station, boxId),
    stageId: eraStage(station),
  })),
);

export const earStage: Rows<'earStage'> = stations.map(({ name, desc }, i): Row<'earStage'> => {
  const station = i + 1;
  const stage = `${StageReached}_${openedBy(station)}`;
  return {
    id: eraStage(station),
    stageId: eraStage(station),
    characterId: Keeper,
    rewards: found(station, SmallBoxes + 1),
    mapId: eraMap(station),
    stagePosIdx: station,
    openStageNeed: i === 0 ? stage : `${stage}&${EraExplored}_${eraStage(i)}_${Explored}`,
    stageImage: `station_${station}`,
    stageName: name,
    stageDesc: desc,
  };
});

const FirstDepth = 28;
const DepthPerStation = 11;
/** A stranger is so many stages ahead of a station's enemies. */
const StrangersLead = 8;

const depthOf = (station: number) => FirstDepth + DepthPerStation * (station - 1);

/**
 * Strength of each station's enemies, as a share of the usual for their depth: a team that keeps pace with the road
 * gets through, but not unhurt.
 */
const strengths = [1.45, 1.4, 1.6, 1.35, 1.3, 1.15];

const garrisons = stations.map(
  (cast, i) => new Garrison(firstId.era + 100 * (i + 1), depthOf(i + 1), cast, strengths[i]),
);

const strangers = stations.flatMap((station, i) =>
  station.strangers.map((roleId, index) =>
    foe(strangerId(i + 1, index), { roleId, stage: depthOf(i + 1) + StrangersLead }),
  ),
);

export const remembered: Rows<'npcInstance'> = [...garrisons.flatMap(({ npcs }) => npcs), ...strangers];

/** The last fight of a station is against the one that he remembers. */
export const eraFightMap: Rows<'eraFightMap'> = garrisons.flatMap((garrison, i) =>
  series(1, Fights, fightId => {
    const { npc, power } = garrison.lineUp(fightId, fightId === Fights);
    return { id: 100 * (i + 1) + fightId, mapName: eraMap(i + 1), fightId, npcList: npc.join(), power };
  }),
);

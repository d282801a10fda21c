import { EHeadResType as Res } from '#enums';
import type { Row, Rows } from '../compiler/Feature';
import { firstId, Item, miniGameMapOf, stageId } from '../ids';
import { goods, resource } from '../write';
import { puzzles } from './puzzles';

const chapters: readonly (readonly [name: string, detail: string, from?: number])[] = [
  ['青云峰的来客', '山门一开，谁都可以进来坐坐。谁和谁坐一桌，要想一想。'],
  ['九盏灯的旧客', '老席单上都是熟人，只是名字被油渍盖住了。', stageId(4, 1)],
];

/** Names of the stages, in the order of their ids. All three games share them, so they name places. */
// biome-ignore format: a line for each chapter
const places = [
  '山门口', '两根门柱', '望云石', '断桥', '歇脚坪', '灯下小亭', '放生池', '茶棚石阶',
  '街口石坡', '灶火巷', '双钟楼', '两檐之间', '三叠台', '当铺门前',
];

const StagesApart = 3;

/** The guide may lead through the first chapter before all else. Later stages each open further along the road. */
function conditionOf(chapter: number, place: number): string | undefined {
  const from = chapters[chapter][2];
  return from === undefined ? undefined : `1_${from + StagesApart * place}`;
}

export const miniGameChapter: Rows<'miniGameChapter'> = chapters.map(([name], i) => ({
  id: i + 1,
  name,
  icon: i + 1,
  mapId: miniGameMapOf(i),
  condition: conditionOf(i, 0),
}));

const firstOf = (chapter: number) => puzzles.slice(0, chapter).flat().length;

export const miniGameStage: Rows<'miniGameStage'> = puzzles.flatMap((ofChapter, chapter) =>
  ofChapter.map((_, place): Row<'miniGameStage'> => {
    const id = firstOf(chapter) + place + 1;
    return {
      id,
      chapterId: chapter + 1,
      condition: conditionOf(chapter, place),
      stageOrder: place + 1,
      name: places[id - 1],
      reward: [resource(Res.LING_SHI, 20 + 5 * id), resource(Res.COIN, 1000 * id * (chapter + 1))],
      // Nobody has to be good at puzzles to learn the game.
      skip: chapter === 0 ? 1 : 0,
    };
  }),
);

const Shares = [0.25, 0.5, 1];

export const miniGameStageProgressReward: Rows<'miniGameStageProgressReward'> = puzzles.flatMap((ofChapter, chapter) =>
  Shares.map((share, i) => ({
    id: 10 * (chapter + 1) + i + 1,
    chapterId: chapter + 1,
    progress: Math.ceil(share * ofChapter.length),
    reward: [goods(Item.RECRUIT_TICKET, (i + 1) * (chapter + 1)), goods(Item.TALENT_DEW, 5 * (i + 1))],
  })),
);

/** These maps are no part of the world map. */
const Apart = 2;

export const stageMapInfo: Rows<'stageMapInfo'> = chapters.map(([name, detail], i) => ({
  id: firstId.miniGame + i + 1,
  mapId: miniGameMapOf(i),
  name,
  detail,
  type: Apart,
}));

export const mapConfig: Rows<'mapConfig'> = chapters.map((_, i) => ({ mapId: miniGameMapOf(i), resPath: i + 1 }));

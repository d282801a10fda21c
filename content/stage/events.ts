import { PORTAL_SKELETON } from '#art/maps/paths';
import { EDialogType, EnumMapResourceType } from '#enums';
import { roleIdeas } from '../battle';
import type { Rows } from '../compiler/Feature';
import { firstId, mapOf, stageId } from '../ids';
import { chapters } from './chapters';
import { EXIT, PORTAL, stageSpots } from './maps/spots';
import { otherRoles } from './monsters';
import { scenes, speakerName, speakersAt, Who } from './scenes';

/** Names of the actions that make up the events of a map. The game looks for a talk by its name. */
const TALK = '窗口对话';
const SHOW = '出现';
const WALK = '走到';
const HIDE = '退场';
const FIGHT = '开战';
const LEAVE = '打开云门';

export const scriptFunc: Rows<'scriptFunc'> = [
  { key: SHOW, funcId: 1, funcName: 'showObject' },
  { key: WALK, funcId: 2, funcName: 'moveObject' },
  { key: HIDE, funcId: 3, funcName: 'hideObject' },
  { key: TALK, funcId: 4, funcName: 'chatWindow' },
  { key: FIGHT, funcId: 11, funcName: 'fight' },
  { key: LEAVE, funcId: 12, funcName: 'switchMap' },
];

const { ROLE, EFFECT } = EnumMapResourceType;

const names = new Map([...roleIdeas, ...otherRoles].map(({ id, name }) => [id, String(name)]));
const speakers = Object.values(Who).filter(id => id !== Who.KEEPER);

/** A figure has the number of its role, on every map. */
export const mapResources: Rows<'mapResources'> = [
  ...speakers.map(id => ({ id, type: ROLE, resourcesId: String(id), scaling: 100, titleName: names.get(id) })),
  { id: PORTAL, type: EFFECT, resourcesId: PORTAL_SKELETON, scaling: 100, titleName: '云门' },
];

const dialogId = (stage: number, line: number) => firstId.stage + 100 * stage + line;

export const dialog: Rows<'dialog'> = [...scenes].flatMap(([stage, lines]) =>
  lines.map(([who, content, ...replies], i) => ({
    id: dialogId(stage, i),
    type: replies.length > 0 ? EDialogType.CANCHOOSE : EDialogType.NONE,
    dialogName: names.get(who),
    image: who,
    position: who === Who.KEEPER ? 2 : 1,
    content,
    choiceDesc: replies.join('|'),
  })),
);

function talk(stage: number): string[] {
  const present = speakersAt(stage).map(who => speakerName(who, stage));
  return [
    ...present.map(name => `${SHOW}(${name})`),
    ...(scenes.get(stage) ?? []).map(([who], i) =>
      who === Who.KEEPER
        ? `${TALK}(0,${dialogId(stage, i)},20,2)`
        : `${TALK}(${speakerName(who, stage)},${dialogId(stage, i)},20,1)`,
    ),
    ...present.map(name => `${HIDE}(${name})`),
  ];
}

/** A stage's event has the number of the stage: the keeper walks to its stone, talks and fights. */
export const mapEvent: Rows<'mapEvent'> = chapters.flatMap((_, i) => {
  const chapter = i + 1;
  const stages = stageSpots(chapter).map(({ id: place, cell: [column, row] }) => {
    const id = stageId(chapter, place);
    return { key: `${mapOf(chapter)}.${id}`, funcDesc: [`${WALK}(0,${column},${row})`, ...talk(id), `${FIGHT}()`] };
  });
  const exit = { key: `${mapOf(chapter)}.${EXIT}`, funcDesc: [`${LEAVE}(qiehuan)`] };
  return chapter < chapters.length ? [...stages, exit] : stages;
});

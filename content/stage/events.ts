import { EDialogType } from '#enums';
import { roleIdeas } from '../battle';
import type { Rows } from '../compiler/Feature';
import { firstId, mapOf, stageId } from '../ids';
import { series } from '../write';
import { chapters } from './chapters';
import { otherRoles } from './monsters';
import { type Line, scenes, Who } from './scenes';
import { stagesIn } from './stages';

/** What the events of a map are made of. A talk has the name that the game looks for. */
const TALK = '窗口对话';
const SHOW = '出现';
const HIDE = '退场';
const FIGHT = '开战';
const LEAVE = '打开云门';

export const scriptFunc: Rows<'scriptFunc'> = [
  { key: SHOW, funcId: 1, funcName: 'showObject' },
  { key: '走到', funcId: 2, funcName: 'moveObject' },
  { key: HIDE, funcId: 3, funcName: 'hideObject' },
  { key: TALK, funcId: 4, funcName: 'chatWindow' },
  { key: FIGHT, funcId: 11, funcName: 'fight' },
  { key: LEAVE, funcId: 12, funcName: 'switchMap' },
];

const names = new Map([...roleIdeas, ...otherRoles].map(({ id, name }) => [id, String(name)]));
const speakers = Object.values(Who).filter(id => id !== Who.KEEPER);

/** A figure has the number of its role, on every map. */
export const mapResources: Rows<'mapResources'> = [
  ...speakers.map(id => ({ id, type: 1, resourcesId: String(id), scaling: 100, titleName: names.get(id) })),
  { id: 1, type: 4, resourcesId: 'spine/ui/chuansongmen', scaling: 100, titleName: '云门' },
];

export interface Figure {
  readonly name: string;
  /** Row of "mapResources". */
  readonly resource: number;
  /** Places of the stages beside which it speaks. */
  readonly beside: readonly number[];
}

/** Whom the map of a chapter must hold as objects, so that they can appear and speak. */
export function figuresOf(chapter: number): Figure[] {
  return speakers
    .map(resource => ({
      name: names.get(resource)!,
      resource,
      beside: series(1, stagesIn(chapter), place => place).filter(place =>
        scenes.get(stageId(chapter, place))?.some(([who]) => who === resource),
      ),
    }))
    .filter(({ beside }) => beside.length > 0);
}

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

function talk(stage: number, lines: readonly Line[]): string[] {
  const present = [...new Set(lines.map(([who]) => who))].filter(who => who !== Who.KEEPER).map(who => names.get(who));
  return [
    ...present.map(name => `${SHOW}(${name})`),
    ...lines.map(([who], i) =>
      who === Who.KEEPER
        ? `${TALK}(0,${dialogId(stage, i)},20,2)`
        : `${TALK}(${names.get(who)},${dialogId(stage, i)},20,1)`,
    ),
    ...present.map(name => `${HIDE}(${name})`),
  ];
}

/** The event of a map that opens the way to the next one. */
const EXIT = 100;

/** A stage's event has the number of the stage. */
export const mapEvent: Rows<'mapEvent'> = chapters.flatMap((_, i) => {
  const chapter = i + 1;
  const stages = series(1, stagesIn(chapter), place => {
    const id = stageId(chapter, place);
    return { key: `${mapOf(chapter)}.${id}`, funcDesc: [...talk(id, scenes.get(id) ?? []), `${FIGHT}()`] };
  });
  const exit = { key: `${mapOf(chapter)}.${EXIT}`, funcDesc: [`${LEAVE}(qiehuan)`] };
  return chapter < chapters.length ? [...stages, exit] : stages;
});

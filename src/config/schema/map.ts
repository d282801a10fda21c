import type { EDialogType } from '#enums';
import { dict, enumU16, list, rec, table, text, uint32 } from './codec';
import { PosInfo } from './shared';

/** Keys: map id of a chapter, or a fixed number for the background of a kind of battle. */
export class MapConfigTpl extends table('MapConfigTpl', {
  /** Number of the chapter. */
  id: uint32,
  mapId: uint32,
  type: uint32,
  name: text,
  /** Number of the battle background; without it 1. */
  fightBg: text,
  /** Background of a mini-game map. */
  resPath: uint32,
  mapEffect: text,
  tag1: text,
  bgEffect: text,
  /** Animation of `bgEffect`. */
  tag2: text,
  mapEffectLayer: text,
  tag3: text,
}) {}

export class MapConfigTplDict extends dict('MapConfigTplDict', () => MapConfigTpl) {}

/** What an object of a tiled map looks like. */
export class MapResourceTpl extends table('MapResourceTpl', {
  id: uint32,
  /** 1 role, 2 goods, 3 picture, 4 effect. */
  type: uint32,
  /** Role id, path of the effect, or picture number; with `|`, one before and one after the event. */
  resourcesId: text,
  /** In percent. */
  scaling: uint32,
  offset: rec(() => PosInfo),
  anamationID: text,
  logo: uint32,
  modelClick: uint32,
  head: uint32,
  desc: text,
  titleName: text,
}) {}

export class MapResourceTplDict extends dict('MapResourceTplDict', () => MapResourceTpl) {}

/** Keys: map id and event id, joined by `.`. */
export class MapEventTpl extends table('MapEventTpl', {
  /** What happens in turn: `name(argument,…)`, the names being the keys of ScriptFuncDict. */
  funcDesc: list(text),
  /** What follows on the era map: `function&argument` joined by `,`. */
  subFuncs: text,
}) {}

export class MapEventDict extends dict('MapEventDict', () => MapEventTpl, text) {}

export class ScriptFunc extends table('ScriptFunc', {
  funcId: uint32,
  /** The handler that carries it out. */
  funcName: text,
  funcDesc: text,
  fixMap: uint32,
  /** Why an object of the era map cannot be reached. */
  funcParam: text,
}) {}

export class ScriptFuncDict extends dict('ScriptFuncDict', () => ScriptFunc, text) {}

export class DialogTpl extends table('DialogTpl', {
  id: uint32,
  type: enumU16<EDialogType>(),
  jingjie: uint32,
  dialogName: text,
  mapId: uint32,
  /** Role id of the speaker, or a head picture; 0 is the player. */
  image: uint32,
  animFaceName: text,
  /** 2 is right, all else left. */
  position: uint32,
  /** In simplified script; `contentFan` is the same in traditional script. */
  content: text,
  /** Replies joined by `|`. */
  choiceDesc: text,
  iconPath: text,
  time: uint32,
  sound: text,
  contentFan: text,
  choiceDesFan: text,
  /** 0 takes number 3. */
  nameBg: uint32,
}) {}

export class DialogTplDict extends dict('DialogTplDict', () => DialogTpl) {}

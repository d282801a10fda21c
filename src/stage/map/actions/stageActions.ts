import { PORTAL_SKELETON } from '#art/maps/paths';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { EnumMapResourceType } from '#enums';
import { MapDataStatus } from '../grid/WalkGrid';
import type { ActionEventInfo } from './ActionEventInfo';
import type { Action, ActionBinder, ActionEventConfig } from './ActionEventQueue';
import { hideObject, moveObject, showObject } from './figureActions';

/** What the campaign's scene does for its story. */
export interface StageActionBinder extends ActionBinder {
  /** Shows a line; `all` are the rows of the whole talk. */
  showChat(data: ActionEventInfo, onEnd: () => void, all: readonly tpl.DialogTpl[]): void;
  hideChat(): void;
  /** Opens the battle of the next stage, and ends the story with it. */
  openStageBattle(): void;
  /** Whether the next stage lies in a later chapter than the one that is shown. */
  isNextStageBeyondMap(): boolean;
}

type StageAction = Action<StageActionBinder>;

const walk: StageAction = run => {
  dal.stageMap.battleBeginChatEvent.trigger();
  moveObject(run);
};

/** (speaker, row of "dialog" or the words themselves, -, side) */
const chatWindow: StageAction = ({ data, binder, recordChat, complete }) => {
  dal.stageMap.battleBeginChatEvent.trigger();
  binder.showChat(data, () => complete(), recordChat);
};

const fight: StageAction = ({ binder, wait }) => {
  wait();
  binder.openStageBattle();
};

/** (name of the portal's figure) */
const switchMap: StageAction = ({ data, binder, wait }) => {
  wait();
  const { data: map, npcs } = binder.view;
  const gate = map?.objectGroup.getMapQieHuan();
  if (gate?.resConfig?.type() !== EnumMapResourceType.EFFECT || !binder.isNextStageBeyondMap()) return;
  npcs?.creatSpine(data.args[0], PORTAL_SKELETON, gate.tilePos);
  map?.grid.setValue(MapDataStatus.CanMove, gate.tilePos);
};

export const stageActions: ActionEventConfig<StageActionBinder> = {
  showObject,
  moveObject: walk,
  hideObject,
  chatWindow,
  fight,
  switchMap,
  openSelectBox: ({ wait }) => wait(),
};

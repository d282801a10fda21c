import { dal } from '#core/dal';
import { MessageMapOpenBoxWindow } from '#ui/kit/queue/messages';
import {
  type Action,
  type ActionBinder,
  type ActionEventConfig,
  ActionEventQueue,
  hideObject,
  type MapDataManager,
  type MapView,
  moveObject,
  showObject,
} from '../../map';
import { isFinished, isMarker } from './eraObjects';

/** The story reads the events of this map, whichever is shown. */
const EVENT_MAP = 101;

/** (item) */
const openSelectBox: Action = ({ data, wait }) => {
  wait();
  const itemId = Number(data.args[0]);
  if (dal.goods.getBagItemInfo(itemId)) dal.mq.push(new MessageMapOpenBoxWindow(itemId));
};

/** Actions that do nothing here: the server carries them out when their object is touched. */
const SILENT = [
  'chatWindow',
  'fight',
  'switchMap',
  'openMapBox',
  'restoreBlood',
  'revive',
  'assistRole',
  'buildTile',
  'obstacleTile',
  'roleHelp',
];

const holdQueue: Action = ({ wait }) => wait();

const eraActions: ActionEventConfig<ActionBinder> = {
  ...Object.fromEntries(SILENT.map(name => [name, holdQueue])),
  showObject,
  moveObject,
  hideObject,
  openSelectBox,
};

/** Actions that run without a tap if the story begins with them: the window of an enemy would cover what they show. */
const AT_ONCE = ['openSelectBox', 'showObject'];

/** The story of an era map: the actions of all its objects, in one queue. */
export class EraMapActionEvent implements ActionBinder {
  readonly queue = new ActionEventQueue<ActionBinder>(this, eraActions);

  /** A scene is for whoever sets out: later it would call the player back. */
  constructor(
    readonly view: MapView,
    { objectGroup }: MapDataManager,
  ) {
    const { mapEventTpl } = dal.tploader;
    const spawn = objectGroup.getMapCreature()?.tilePos;
    const { x, y } = dal.era.getPlayerStanPos();
    const isSettingOut = spawn?.x === x && spawn.y === y && !objectGroup.objects.some(isFinished);
    for (const object of objectGroup.objects) {
      if (isMarker(object) && !isSettingOut) continue;
      this.queue.pushEvent(mapEventTpl.getMapEventByMapIdEventID(EVENT_MAP, object.eventID ?? 0));
    }
    if (AT_ONCE.includes(this.queue.first()?.actionName ?? '')) this.queue.executeQueue();
  }
}

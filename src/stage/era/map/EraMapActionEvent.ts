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

/** The story reads the events of this map, whichever is shown. */
const EVENT_MAP = 101;

/** (item) */
const openSelectBox: Action = ({ data, wait }) => {
  wait();
  const itemId = Number(data.args[0]);
  if (dal.goods.getBagItemInfo(itemId)) dal.mq.push(new MessageMapOpenBoxWindow(itemId));
};

/** What these stand for is done by the server, when their object is touched. */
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

/** The story of an era map: the actions of all its objects, in one queue. */
export class EraMapActionEvent implements ActionBinder {
  readonly queue = new ActionEventQueue<ActionBinder>(this, eraActions);

  constructor(
    readonly view: MapView,
    { objectGroup }: MapDataManager,
  ) {
    const { mapEventTpl } = dal.tploader;
    for (const { eventID = 0 } of objectGroup.objects) {
      this.queue.pushEvent(mapEventTpl.getMapEventByMapIdEventID(EVENT_MAP, eventID));
    }
    if (this.queue.first()?.actionName === 'openSelectBox') this.queue.executeQueue();
  }
}

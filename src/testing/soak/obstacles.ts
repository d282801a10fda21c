import { dal } from '#core/dal';
import { UIRoot } from '#core/UIRoot';
import { engine } from '#engine';
import { EWindowType } from '#enums';
import { EMessageType } from '#ui/kit/queue';
import { WindowKit } from '#ui/kit/WindowKit';
import { search } from '../hands';
import { aimAt } from './targets';

const lockedTypes = () =>
  Object.values(EMessageType).filter(type => typeof type === 'number' && dal.typeMQ.isLock(type));

function canTapTabs(): boolean {
  const tab = search('Tab_XIU_XING');
  return tab !== undefined && aimAt(tab, () => 0.5) !== undefined;
}

/** All that stands between the player and a main screen that is free to play on. */
export function obstacles(): string[] {
  const root = UIRoot.instance;
  const windows = WindowKit.instance.windows.map(
    ({ windowType, node }) => `${node.active ? 'open' : 'hidden'} ${EWindowType[windowType]}`,
  );
  const states = {
    'touch block': engine.input.blocked,
    'loading mask': root.isLoading,
    paused: engine.paused,
    'no line': !dal.serverConnected,
    'locked queue': dal.mq.isLock() || lockedTypes().length > 0,
    'waiting popups': !dal.mq.empty(),
    'tabs out of reach': !canTapTabs(),
  };
  return [...windows, ...Object.entries(states).flatMap(([name, holds]) => (holds ? [name] : []))];
}

import { Nested, prefab } from '#engine';
import { Counter } from '#ui/items/counters';
import { FullWindow, HelpButton } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { art } from '../art';
import { TICKET } from '../rules';
import { largeTower } from './EndlessTowerWindow';

/** Holds the tower where it has no tab. */
export class EndlessTowerXiuXingWindow extends UIBaseWindow {}

export default prefab(EndlessTowerXiuXingWindow, () => (
  <FullWindow
    title="#endlessTower.title"
    background={art.sky()}
    corner={[<Counter itemId={TICKET.itemId} />, <HelpButton rule="wujinta" />]}
  >
    <Nested of={largeTower} floating={true} left={0} right={0} top={12} bottom={16} />
  </FullWindow>
));

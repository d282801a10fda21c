import { engine } from '#engine';
import type { Exhibits } from '#gallery/Exhibit';
import { dal } from '#core/dal';
import { traveller } from '#server/progress/Progress';
import { MysticalMarker } from './MysticalMarker';
export const exhibits: Exhibits = {
  TmpMyst: { as: { ...traveller, stage: 19 }, open: () => { for (const m of engine.stage.root.getComponentsInChildren(MysticalMarker)) { if (!m.mySticalName.text) m.mySticalName.text = dal.session.playerInfo!.name; m.node.active = true; } } },
};

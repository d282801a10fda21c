import { prefab, Scroll, type ScrollView } from '#engine';
import { Inset, Popup } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';

/** Room for the adventure's strategies, in two parts. */
export class EarSoaceRaidersWindow extends UIBaseWindow {
  topScrollView!: ScrollView;
  bottomScrollView!: ScrollView;
}

export default prefab(EarSoaceRaidersWindow, f => (
  <Popup title="#roleInfo.strategy">
    <Inset>
      <Scroll bind={f.topScrollView} height={240} />
    </Inset>
    <Inset>
      <Scroll bind={f.bottomScrollView} height={240} />
    </Inset>
  </Popup>
));

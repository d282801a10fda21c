import { space } from '#art/theme';
import { dal } from '#core/dal';
import { prefab, Row } from '#engine';
import { EMenuFrameTabType } from '#enums';
import { Popup, PrimaryButton, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';

/** Says in silence that the player is too weak for a layer. */
export class EndlessTowerFailWindow extends UIBaseWindow {
  /** The tower may stand in a window, which would cover the roles. */
  onClick_BtnUpPower(): void {
    WindowKit.instance.CloseAll();
    dal.user.evtMenuCheck.trigger(EMenuFrameTabType.ROLE);
  }
}

export default prefab(EndlessTowerFailWindow, () => (
  <Popup title="#endlessTower.fail.title" gap={space.medium}>
    <Text text="#endlessTower.fail.tips" align="center" />
    <Row justify="center">
      <PrimaryButton name="BtnUpPower" text="#endlessTower.fail.power" />
    </Row>
  </Popup>
));

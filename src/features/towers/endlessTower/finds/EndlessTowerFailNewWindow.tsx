import { glyphPicture } from '#art/glyphPicture';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { prefab, Row, Sprite } from '#engine';
import { EMenuFrameTabType } from '#enums';
import { ESoundType } from '#ui/kit/ESoundType';
import { Popup, PrimaryButton, SecondaryButton, Text } from '#ui/kit/look';
import { playSound } from '#ui/kit/playSound';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';

/** The player is too weak for a layer that offers roles. */
export class EndlessTowerFailNewWindow extends UIBaseWindow {
  onClick_BtnOtherTower(): void {
    this.close();
  }

  /** The tower may stand in a window, which would cover the roles. */
  onClick_BtnUpPower(): void {
    WindowKit.instance.CloseAll();
    dal.user.evtMenuCheck.trigger(EMenuFrameTabType.ROLE);
  }

  protected override initView(): void {
    playSound(ESoundType.FIGHT_FAIL);
  }
}

export default prefab(EndlessTowerFailNewWindow, () => (
  <Popup title="#endlessTower.fail.title" gap={space.medium}>
    <Row justify="center">
      <Sprite picture={glyphPicture('brokenShield', 'ink')} width={130} height={130} />
    </Row>
    <Text text="#endlessTower.fail.tips" align="center" />
    <Row justify="center" gap={space.medium}>
      <SecondaryButton name="BtnOtherTower" text="#endlessTower.fail.other" />
      <PrimaryButton name="BtnUpPower" text="#endlessTower.fail.power" />
    </Row>
  </Popup>
));

import { color } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Box, type Label, prefab, Sprite } from '#engine';
import { Celebration, Ribbon } from '#roles/breaks/Celebration';
import { Rays } from '#roles/breaks/Rays';
import { ESoundType } from '#ui/kit/ESoundType';
import { Title } from '#ui/kit/look';
import { playSound } from '#ui/kit/playSound';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import { effectOf, nameOf, showThingOf } from '../tower/layerLook';

const SECONDS_SHOWN = 2.5;

/** What was found on the layer of this id. It closes by itself. */
export class EndlessTowerRewardWindow extends UIBaseWindow<number> {
  propIcon!: Sprite;
  nameLabel!: Label;
  powerLabel!: Label;

  protected override start(): void {
    const row = dal.tploader.endlessTowerTpl.getEndlessTowerTplById(this.initData);
    if (!row) {
      console.warn('找不到无尽塔模板', this.initData);
      return;
    }
    playSound(ESoundType.GAINREWARDNORMAL);
    showThingOf(row, this.propIcon);
    this.nameLabel.text = nameOf(row);
    this.powerLabel.text = Locale('endlessTower.reward.win.powerTitle') + effectOf(row, String);
    this.after(SECONDS_SHOWN, () => WindowKit.instance.CloseThisWindow(this));
  }
}

export default prefab(EndlessTowerRewardWindow, f => (
  <Celebration>
    <Ribbon text="#endlessTower.reward.win.title" />
    <Box width={280} height={280}>
      <Rays scale={0.7} />
      <Sprite bind={f.propIcon} width={160} height={160} />
    </Box>
    <Title bind={f.nameLabel} tone="light" />
    <Title bind={f.powerLabel} size="heading" color={color.jadeBright} />
  </Celebration>
));

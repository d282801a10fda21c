import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Fill, Nested, type Node, prefab, Sprite } from '#engine';
import { EGuiGuFreelyGiftType, EWindowType } from '#enums';
import { WindowKit } from '#ui/kit/WindowKit';
import { ActivityPanel } from '../../../frame';
import type { GuiGuActivityInfo } from '../../../records';
import { art } from '../art';
import { STOPS, TRAIL } from '../trail';
import { captionOf, isFinal, stateOf } from './boxes';
import { GiftBox, giftBox } from './GiftBox';

const DAYS = STOPS.length - 1;
const nameOfStop = (index: number): string => (index < DAYS ? `Day${index + 1}` : 'Final');

/** A box for each day along a trail, and the final one at its top. */
export class GuiGuFreelyDailyGiftPanel extends ActivityPanel<GuiGuActivityInfo> {
  trail!: Node;

  protected override show(record: GuiGuActivityInfo): void {
    const days = record.dayGifts;
    const final = dal.tploader.guiGuFreelyGiftTpl
      .getTplForTypeActId(record.actId, EGuiGuFreelyGiftType.ALL_DAYS_GIFT)
      .at(0);
    for (const [index, box] of this.trail.children.entries()) {
      this.showBox(box.getComponent(GiftBox)!, index < DAYS ? days.at(index) : final);
    }
  }

  private showBox(box: GiftBox, gift: tpl.GuiGuFreelyGift | undefined): void {
    const info = this._record;
    box.node.active = gift !== undefined;
    if (!gift) return;
    box.show(stateOf(info, gift), captionOf(info, gift), isFinal(gift) ? 'final' : 'day');
    box.button.onClick = () => WindowKit.instance.OpenWindow(EWindowType.GUIGU_FREELY_DAILY_BUY, { tpl: gift, info });
  }
}

export const dailyGiftPanel = prefab(GuiGuFreelyDailyGiftPanel, f => (
  <Fill>
    <Sprite bindNode={f.trail} picture={art.trail()} {...TRAIL} centerX={0} top={0}>
      {STOPS.map(([x, y], i) => (
        <Nested of={giftBox} name={nameOfStop(i)} x={x - TRAIL.width / 2} y={TRAIL.height / 2 - y} />
      ))}
    </Sprite>
  </Fill>
));

import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Fill, Nested, prefab, Sprite } from '#engine';
import { EGuiGuFreelyGiftType, EWindowType } from '#enums';
import { WindowKit } from '#ui/kit/WindowKit';
import { ActivityPanel } from '../../../frame';
import { hostOf } from '../../../host/HostPortrait';
import type { GuiGuActivityInfo } from '../../../records';
import { art, STOPS, TRAIL } from '../art';
import { KEEPER_OF_BOXES } from '../look';
import { captionOf, isFinal, stateOf } from './boxes';
import { GiftBox, giftBox } from './GiftBox';

const DAYS = STOPS.length - 1;
const nameOfStop = (index: number): string => (index < DAYS ? `Day${index + 1}` : 'Final');

/** A box for each day along a trail, and the final one at its top. */
export class GuiGuFreelyDailyGiftPanel extends ActivityPanel<GuiGuActivityInfo> {
  trail!: Sprite;

  protected override show(record: GuiGuActivityInfo): void {
    const keeper = hostOf({ showRole: KEEPER_OF_BOXES });
    if (keeper) this.trail.picture = art.trail(keeper.camp());
    const days = record.dayGifts;
    const final = dal.tploader.guiGuFreelyGiftTpl.getTplForTypeActId(record.actId, EGuiGuFreelyGiftType.TYPE9).at(0);
    for (const [index, box] of this.trail.node.children.entries()) {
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
    <Sprite bind={f.trail} {...TRAIL} centerX={0} top={0}>
      {STOPS.map(([x, y], i) => (
        <Nested of={giftBox} name={nameOfStop(i)} x={x - TRAIL.width / 2} y={TRAIL.height / 2 - y} />
      ))}
    </Sprite>
  </Fill>
));

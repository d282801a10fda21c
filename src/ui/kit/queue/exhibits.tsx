import { dal } from '#core/dal';
import { Event } from '#core/Event';
import { UIRoot } from '#core/UIRoot';
import { engine } from '#engine';
import { EUILayers } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { MessagePowerUp, MessageVipUpgrade, marquee, PowerChangeTips, VipUpgradeWindow } from '.';

const NOTICE =
  '恭喜<color=#49E1D8>云中君</color>招募到仙灵<color=#C262FF>凌霄</color>，一时间霞光万道，瑞气千条，四海同庆！';

export const exhibits: Exhibits = {
  PowerUp: () => PowerChangeTips.show(new MessagePowerUp(98_765, 123_456)),
  PowerDown: () => PowerChangeTips.show(new MessagePowerUp(10_250, 9_999)),
  PowerGain: () => PowerChangeTips.show(new MessagePowerUp(0, 1200, true)),
  VipUpgrade: () => VipUpgradeWindow.show(new MessageVipUpgrade(4)),
  Marquee: () => {
    const evtMarqueeStartUpdate = new Event();
    const getChatSystemMsg = () => engine.translate(NOTICE);
    Object.assign(dal.chat, { evtMarqueeStartUpdate, getNextMarqueeMsg: () => '{}', getChatSystemMsg });
    UIRoot.instance.getLayerNode(EUILayers.Marquee).addChild(marquee.make().node);
    evtMarqueeStartUpdate.trigger();
  },
};

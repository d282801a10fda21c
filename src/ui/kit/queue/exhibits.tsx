import { dal } from '#core/dal';
import { Event } from '#core/Event';
import { UIRoot } from '#core/UIRoot';
import { engine } from '#engine';
import { EUILayers } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { marquee } from '.';

const NOTICE = '恭喜<color=#49E1D8>云中君</color>招募到仙灵<color=#C262FF>凌霄</color>，一时间霞光万道，四海同庆！';

export const exhibits: Exhibits = {
  Marquee: () => {
    const chat = {
      evtMarqueeStartUpdate: new Event(),
      getNextMarqueeMsg: () => '{}',
      getChatSystemMsg: () => engine.translate(NOTICE),
    };
    Object.assign(dal.chat, chat);
    UIRoot.instance.getLayerNode(EUILayers.Marquee).addChild(marquee.make().node);
    chat.evtMarqueeStartUpdate.trigger();
  },
};

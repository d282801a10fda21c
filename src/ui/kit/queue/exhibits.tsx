/*
 * Both chat methods are put in place before the event is triggered, so that whatever listens for
 * it finds a notice to read.
 */
import { dal } from '#core/dal';
import { engine } from '#engine';
import type { Exhibits } from '#gallery/Exhibit';

const NOTICE = '恭喜<color=#49E1D8>云中君</color>招募到仙灵<color=#C262FF>凌霄</color>，一时间霞光万道，四海同庆！';

export const exhibits: Exhibits = {
  Marquee: () => {
    // Made up: the server has no chat yet.
    Object.assign(dal.chat, { getNextMarqueeMsg: () => '{}', getChatSystemMsg: () => engine.translate(NOTICE) });
    dal.chat.evtMarqueeStartUpdate.trigger();
  },
};

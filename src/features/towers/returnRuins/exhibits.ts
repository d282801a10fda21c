import { dal } from '#core/dal';
import { EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { descent } from '#server/features/towers/returnRuins/state';
import { offerBuffs } from '#server/features/towers/run';
import { WindowKit } from '#ui/kit/WindowKit';
import { withoutBoxPopups } from '../shared/testing/rankBoxes';

const openStages = withoutBoxPopups(() => WindowKit.instance.OpenWindow(EWindowType.RETURN_STAGE_INFO));
const openFight = () => WindowKit.instance.OpenWindow(EWindowType.RETURN_FIGHT_WINDOW);

export const exhibits: Exhibits = {
  RETURN_STAGE_INFO: { open: openStages },
  RETURN_RUINS_NEWSHOP: {
    open() {
      dal.returnRuins.newShopGoodNotice = { goods: dal.returnRuins.getReturnRuinsShopData() };
      return openFight();
    },
  },
  RuinsBuffChoice: { prepare: player => offerBuffs(player.server, descent(player).run), open: openFight },
  RuinsSwept: { open: openStages, taps: ['BtnSweep', 'ReturnRuinsSweepWindow BtnSweep'] },
  RuinsShopEmpty: {
    prepare: player => descent(player).goods.splice(0),
    open: () => WindowKit.instance.OpenWindow(EWindowType.RETURN_SHOP),
  },
};

import { ALL_CAMPS } from '#config/tables/climb';
import { dal } from '#core/dal';
import { EClimbType, EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { reachLayer } from '#server/features/towers/climb/layers';
import { traveller } from '#server/progress/Progress';
import { WindowKit } from '#ui/kit/WindowKit';
import { withoutBoxPopups } from '../shared/testing/rankBoxes';

const { BUZHOU, WARRIOR } = EClimbType;

const panel = (type: EClimbType) =>
  withoutBoxPopups(() => WindowKit.instance.OpenWindow(EWindowType.BuZhouMountainPanel, type));
const mastery = (type: number) => () => WindowKit.instance.OpenWindow(EWindowType.BUZHOU_LINEUP_MASTERY, type);
const layer = (number: number) => dal.tploader.climbTpl.getTpl(BUZHOU, number);

export const exhibits: Exhibits = {
  BuZhouMountainPanel: { open: panel(BUZHOU) },
  ClimbEarly: { as: traveller, open: panel(BUZHOU) },
  ClimbCamp: { open: panel(WARRIOR) },
  ClimbTop: { prepare: player => reachLayer(player, BUZHOU, 350), open: panel(BUZHOU) },
  BUZHOU_RANK: { open: () => WindowKit.instance.OpenWindow(EWindowType.BUZHOU_RANK, { type: BUZHOU }) },
  BUZHOU_LEVEL_INFORMATION: {
    open: () => WindowKit.instance.OpenWindow(EWindowType.BUZHOU_LEVEL_INFORMATION, layer(30)),
  },
  BuZhouSweepTips: { open: () => WindowKit.instance.OpenWindow(EWindowType.BuZhouSweepTips, layer(40)) },
  BUZHOU_LINEUP_MASTERY: { open: mastery(WARRIOR) },
  ClimbAllCamps: { open: mastery(ALL_CAMPS) },
  BuZhouPopup: { open: mastery(WARRIOR), taps: ['BtnUpgrade'] },
  ClimbTalentGained: { open: mastery(WARRIOR), taps: ['Talents 0 BtnActive'] },
};

import { dal } from '#core/dal';
import { EShopBuyType, EWindowType } from '#enums';
import { WindowKit } from '#ui/kit/WindowKit';
import { energyRowOf } from './rules';

/** The page of the GM-VIP window that sells sweeping. */
const SWEEP_PAGE = '4';

export const gmVipLevel = (): number => dal.privilege.gmVip.gmVipInfo?.level ?? 0;

export const offerGmVip = () => WindowKit.instance.OpenWindow(EWindowType.GM_VIP, { subSelect: SWEEP_PAGE });

/** Leads to more of a page's energy. */
export function openEnergyWay(page: number): void {
  const energy = energyRowOf(dal.tploader, page);
  if (!energy) return;
  const way = dal.tploader.resWayInfoTpl.getResWayInfoTpl(energy.jumpId());
  if (way?.windowType()) WindowKit.instance.OpenWindow<EWindowType>(way.windowType(), { index: way.type() });
  else
    WindowKit.instance.OpenWindow(EWindowType.SHOP_BUY, {
      buyType: EShopBuyType.RES_NUM,
      resId: energy.resourceType(),
    });
}

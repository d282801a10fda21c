import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { series } from '#content/write';
import { goods, roles } from '#core/text/rewards';
import { EHeadResType, EItemType } from '#enums';
import { DISMISSED_QUALITY, gridReturns, pieceReturns } from '#features/gear/altar/rules';
import { priceOf } from '#features/recruitment/recruit/rules/draws';
import { dismissalYield } from '#roles/rules/dismissal';
import { equipRowOf } from '#roles/rules/equipment';
import type { Content } from '#server/frame/Content';
import { toThings } from '#server/owned/things';
import { certainYield, isPieces, isUsable, packOf, unitsPerUse } from '#ui/items/itemUse';
import { idsOf } from './idsOf';
import { reels } from './reels';
import { atLevel, type Lot, lotsOf, type Trade, trade } from './Trade';

const FIRST_GRID_LEVEL = 1;

/**
 * What using an item may bring: one trade for each thing that pieces can turn into, or that a choice offers. Luck then
 * always gives this thing, and all picks of a choice take it.
 */
function uses(content: Content, item: tpl.ItemTpl): Trade[] {
  if (!isUsable(item) && item.type() !== EItemType.FATE) return [];
  const name = `use ${item.id()}`;
  const price = [goods(item.id(), unitsPerUse(content, item))];
  const certain = certainYield(content, item, 1);
  const pack = packOf(content, item);
  if (certain.length > 0 || !pack) return [trade(name, price, certain)];
  const picks = isPieces(item) ? 1 : pack.selectCount();
  return toThings(elements(pack, 'goods'), picks).map(one => trade(name, price, [one]));
}

/** Hardening never fails here. An upgrade keeps the level. */
function smithing(content: Content, id: number): Trade[] {
  const row = equipRowOf(content, id);
  if (!row) return [];
  const levels = content.roleEquipIntensifyTpl;
  const top = levels.getRoleEquipIntensifyMax(row.intensifyId());
  return series(0, top, level => {
    const piece: Lot = [atLevel(id, level), 1];
    const step = (verb: string, price: readonly tpl.ConsumeInfo[], next: string): Trade => ({
      name: `${verb} ${piece[0]}`,
      takes: [piece, ...lotsOf(toThings(price))],
      gives: [[next, 1]],
    });
    const hardening = elements(levels.getRoleEquipIntensifyTpl(row.intensifyId(), level), 'consumes');
    return [
      { name: `melt ${piece[0]}`, takes: [piece], gives: lotsOf(pieceReturns(content, { id, level })) },
      ...(level < top ? [step('harden', hardening, atLevel(id, level + 1))] : []),
      ...(row.awakeId() > 0 ? [step('upgrade', elements(row, 'awakeConsume'), atLevel(row.awakeId(), level))] : []),
    ];
  }).flat();
}

/** A new grid is raised to each level, and ground to dust there. */
function grinding(content: Content, id: number): Trade[] {
  const costs = content.destinyGridResolveTpl;
  const resolveId = content.destinyGridTpl.getDestinyGridTpl(id).resolveId();
  const priceAt = (level: number) => {
    const row = costs.getConfigByResolveIdAndLevel(resolveId, level);
    return toThings([row?.cost1(), row?.cost2()].flatMap(cost => cost ?? []));
  };
  return series(FIRST_GRID_LEVEL, costs.getMaxLevelByResolveId(resolveId), level => {
    const spent = series(FIRST_GRID_LEVEL, level - 1, priceAt).flat();
    return trade(`grind ${atLevel(id, level)}`, [goods(id), ...spent], gridReturns(content, { id, level }));
  });
}

function draws({ recruitTpl, recruitPoolTpl }: Content): Trade[] {
  return recruitTpl.getAllConfigs().map(row => {
    const share = row.itemNum() / recruitPoolTpl.getRecruitPoolAllRate(row.poolType());
    const cards = recruitPoolTpl
      .pool(row.poolType())
      .map(lot => ({ type: lot.itemType(), itemId: lot.itemId(), number: lot.itemNum() * lot.itemRate() * share }));
    return trade(`draw ${row.id()}`, [priceOf(row)], cards);
  });
}

function dismissals(content: Content): Trade[] {
  const drawn = content.recruitPoolTpl.getAllConfigs().filter(lot => lot.itemType() === EHeadResType.ROLE);
  return [...new Set(drawn.map(lot => lot.itemId()))]
    .filter(id => content.roleTpl.getRoleTpl(id)?.quality() === DISMISSED_QUALITY)
    .map(id => trade(`dismiss ${id}`, [roles(id)], dismissalYield(content, 1)));
}

/** What a player can do at any time with what is in the bag. */
export function conversions(content: Content): Trade[] {
  const ofItems = idsOf(content, 'item').flatMap(id => {
    const item = content.itemTpl.getItem(id)!;
    if (item.type() === EItemType.ROLE_EQUIP) return smithing(content, id);
    return item.type() === EItemType.DESTINY ? grinding(content, id) : uses(content, item);
  });
  return [...ofItems, ...draws(content), ...dismissals(content), ...reels(content)];
}

import { expect, test } from 'vitest';
import { chances } from '#art/chance';
import { spiritBody } from '#content/ids';
import { world } from '#content/world';
import { ECampType, EHeadResType, EQualityType } from '#enums';
import { DrawId } from '#features/recruitment/recruit/rules/draws';
import { fits, type Material, riseCosts, spiritBodyMaterial } from '#roles/rules/rise';
import { Content } from '#server/frame/Content';
import { type Drawer, drawCards } from './cards';

const content = new Content(world);
const HALF_A_YEAR = 182;
/** Somewhat less than who pays nothing, but comes each day. */
const DAILY_DRAWS = [DrawId.TEN, DrawId.TEN, DrawId.TEN, DrawId.TEN, DrawId.FRIEND_TEN];
const DAILY_SPIRITS = [EQualityType.DONGFU, EQualityType.DONGFU, EQualityType.DONGFU, EQualityType.GUANHAI].map(
  quality => content.itemTpl.getItem(spiritBody(ECampType.NONE, quality))!,
);

/** What the role's next quality takes; undefined while something lacks. */
function materialsFor(role: Material, owned: ReadonlySet<Material>): Material[] | undefined {
  const chosen: Material[] = [];
  for (const cost of riseCosts(content, content.roleTpl.getRoleTpl(role.id)!, role.quality)) {
    const fitting = [...owned].filter(one => one !== role && !chosen.includes(one) && fits(cost, role, one));
    if (fitting.length < cost.num()) return undefined;
    chosen.push(...fitting.slice(0, cost.num()));
  }
  return chosen.length > 0 ? chosen : undefined;
}

/** Raises roles, the finest first, until no material is left for any. */
function raiseAll(owned: Set<Material>): void {
  const roles = [...owned].filter(one => !one.isSpiritBody).sort((a, b) => b.quality - a.quality);
  let hasRisen = false;
  for (const role of roles) {
    const materials = owned.has(role) ? materialsFor(role, owned) : undefined;
    if (!materials) continue;
    for (const spent of [role, ...materials]) owned.delete(spent);
    owned.add({ ...role, quality: role.quality + 1 });
    hasRisen = true;
  }
  if (hasRisen) raiseAll(owned);
}

test('who dismisses the plainest and raises whom they can has room for half a year of summons', () => {
  const places = content.constantTpl.getConstantValue('role.pack.limit.num');
  const owned = new Set<Material>();
  const room = () => places - [...owned].filter(one => !one.isSpiritBody).length;
  const drawer: Drawer = { counter: { floorNum: 0, totalNum: 0 }, wishRoleIds: [], wishCard: 0, random: chances(3) };
  const drawTen = (id: number): boolean => {
    if (room() < 10) raiseAll(owned);
    if (room() < 10) return false;
    for (const { type, itemId } of drawCards(content, content.recruitTpl.getRecruitTpl(id), drawer)) {
      const row = type === EHeadResType.ROLE ? content.roleTpl.getRoleTpl(itemId) : null;
      if (row && row.quality() > EQualityType.FANTI)
        owned.add({ id: itemId, camp: row.camp(), quality: row.quality(), isSpiritBody: false });
    }
    return true;
  };
  let days = 0;
  while (days < HALF_A_YEAR && DAILY_DRAWS.every(drawTen)) {
    for (const item of DAILY_SPIRITS) owned.add(spiritBodyMaterial(item));
    days++;
  }
  expect(days).toBe(HALF_A_YEAR);
});

import type { BattleStartAttrInfo } from '#battle/sim/BattleActionInfo';
import { AttrInfo } from '#config/values/AttrInfo';
import { dal } from '#core/dal';
import type { StartAttr } from '../fighters/FighterBuffs';
import { BattleInfoLayer } from './BattleInfoLayer';
import type { BattleWindow } from './BattleWindow';
import type { Done } from './Waits';

/** Seconds from one label to the next, and after the last. */
const [STEP, REST] = [0.4, 0.6];

/** Gains before losses; otherwise by attribute. */
const inOrder = ({ attrInfo: a }: StartAttr, { attrInfo: b }: StartAttr) =>
  Number(a.value < 0) - Number(b.value < 0) || a.id - b.id;

export function startAttrsByGrid(entries: readonly BattleStartAttrInfo[]): Map<number, StartAttr[]> {
  const lists = new Map<number, StartAttr[]>();
  for (const { grid, attrs, spellId } of entries) {
    const items = Array.from(attrs, ([id, value]) => ({ attrInfo: new AttrInfo(id, value), spellId, mergeNumber: 1 }));
    lists.set(grid, [...(lists.get(grid) ?? []), ...items].sort(inOrder));
  }
  return lists;
}

/** The emblem shows while the fighters' passive skills work, and nobody strikes before both are over. */
export function showOpening(
  window: BattleWindow,
  entries: readonly BattleStartAttrInfo[],
  playSpells: (done: Done) => void,
  done: Done,
): void {
  let left = 2;
  const end = () => {
    if (--left === 0) done();
  };
  window.infoLayer.startLabelAni(dal.battle.battleInfo?.waveInfo?.now);
  window.waits.fixed(BattleInfoLayer.emblemSeconds, end);
  showStartAttrs(window, entries, () => playSpells(end));
}

/** What passive skills grant when the battle opens rises from each fighter, one attribute after the other. */
function showStartAttrs(window: BattleWindow, entries: readonly BattleStartAttrInfo[], done: Done): void {
  let most = 0;
  for (const [grid, items] of startAttrsByGrid(entries)) {
    const fighter = window.battleRolePanel.getRoleItem(grid);
    if (!fighter) {
      console.warn('找不到战斗仙灵', grid);
      continue;
    }
    fighter.addStarAttr(items);
    most = Math.max(most, items.length);
    for (const [index, { attrInfo }] of items.entries())
      window.waits.scaled(STEP * index, () => window.battleDamagePanel.playStartAttr(fighter, attrInfo, STEP));
  }
  window.waits.scaled(most > 0 ? STEP * (most - 1) + REST : 0, done);
}

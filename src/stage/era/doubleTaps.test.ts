import { expect, test } from 'vitest';
import { dal } from '#core/dal';
import { find, isVisible, touch, turn } from '#testing';
import { play, press } from '#testing/play';
import { until } from '#testing/until';
import { middleOf } from '#ui/guide/leading/sight';
import { adventuring, continueAdventure } from './testing/adventure';
import { visit } from './testing/hands';

async function untilResult(): Promise<void> {
  await until(() => isVisible('CloseTip'));
  await turn(2);
}

test.each([
  { gap: 0, isSkipped: false },
  { gap: 0.2, isSkipped: false },
  { gap: 0.05, isSkipped: true },
])('the map is back after a fight and its replay with double taps: %o', async ({ gap, isSkipped }) => {
  const tapTwice = async (name: string) => {
    const { x, y } = middleOf(find(name));
    touch(x, y);
    await turn(gap);
    touch(x, y);
    await turn(2);
  };
  await play({ prepare: adventuring(1) });
  continueAdventure();
  await until(() => isVisible('ErasSpaceTimeMapWindow Player'));
  await turn(1);

  dal.general.isAuto = true;
  await visit('fight_1');
  if (isSkipped) await press(find('Skip').children[0]);
  await tapTwice('fightBtn');
  await press('RoleList 0');
  // A skipped fight's result would be there for the second tap, and close.
  await (isSkipped ? press : tapTwice)('FormationWindow BtnBattle');
  await untilResult();
  await tapTwice('BattleResultWindow BtnReplay');
  await untilResult();
  await tapTwice('CloseTip');
  expect(['ErasSpaceTimeMapWindow', 'Tab_XIU_XING'].map(isVisible)).toEqual([true, false]);
});

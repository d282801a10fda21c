import { expect, test } from 'vitest';
import { dal } from '#core/dal';
import { find, isVisible, touch, turn } from '#testing';
import { play, press } from '#testing/play';
import { until } from '#testing/until';
import { middleOf } from '#ui/guide/leading/sight';
import { adventuring, continueAdventure } from './testing/adventure';
import { visit } from './testing/hands';

test.each([0, 0.05, 0.2])('the map is back after a fight in which each tap comes again after %f s', async gap => {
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
  await tapTwice('fightBtn');
  await press('RoleList 0');
  await tapTwice('FormationWindow BtnBattle');
  await until(() => isVisible('CloseTip'));
  await turn(2);
  await tapTwice('CloseTip');
  expect(['ErasSpaceTimeMapWindow', 'Tab_XIU_XING'].map(isVisible)).toEqual([true, false]);
});

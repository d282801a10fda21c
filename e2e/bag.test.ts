import { expect, test } from 'vitest';
import { playExhibit } from './playExhibit';

const OPEN_WINDOWS = 'engine.stage.root.getChildByPath("Game/UIRoot/UI").children.map(node => node.name)';

test('a player opens a purse, sees its coins fly, chooses from a box and asks for missing pieces', () =>
  playExhibit('BagOfNewcomer', async game => {
    await game.tap('BagWindow 1');
    await game.read('ItemUseTips', '钱袋');
    await game.tap('UseBtn');
    await game.takeReward('2万');
    await game.find('FlyGainRewardsView');

    await game.tap('BagWindow 0');
    await game.tap('choices 0 toggle');
    await game.tap('choices 3 toggle');
    await game.tap('UseBtn');
    await game.takeReward('40');

    await game.tap('TabItem7');
    await game.tap('BagWindow 0');
    await game.tap('BtnPath');
    await game.read('ItemGainWaysTips', '残件');
  }));

test('a gain way that leads to the campaign closes what covers it', () =>
  playExhibit('GainWays', async game => {
    await game.read('ways 0', '历练');
    expect(await game.page.evaluate(OPEN_WINDOWS)).toContain('ItemGainWaysTips');
    await game.tap('ways 0');
    await expect.poll(() => game.page.evaluate(OPEN_WINDOWS), { timeout: 30_000 }).not.toContain('ItemGainWaysTips');
  }));

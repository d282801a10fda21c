import type { GamePage, Tab } from './GamePage';

/** Plays a newcomer from the login to the end of the first fight. */
export async function winFirstFight(game: GamePage<Tab>): Promise<void> {
  await game.enterAs('守灯人');
  await game.takeReward('招仙令');
  await game.read('GuideTips', '灯芯儿');
  await game.tap('GuideTips');
  await game.tapUntil('BattleWindow', 'GuideHand', 'BtnChoice0', 'StageMapChat BtnNext');
  await game.tapUntil('BattleResultWindow CloseTip');
  await game.read('GuideTips', '赢了');
}

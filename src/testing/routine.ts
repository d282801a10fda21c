import { fightStage } from '#battleview/testing/fightStage';
import { stageId } from '#content/ids';
import { engine } from '#engine';
import { EMenuFrameTabType } from '#enums';
import { roster } from '#server/owned/roles';
import { WindowKit } from '#ui/kit/WindowKit';
import { firstTab, MenuFrameTabConfigList } from '#ui/main/tabs/MenuFrameTabConfigList';
import { isVisible, tap } from './hands';
import type { Visit } from './logIn';
import type { Turn } from './untilStill';

// A benchmark runs this file in a page: it imports nothing of Node.js or of the test runner.

/** Seconds of the game between two taps. */
const LOOK = 0.5;
/** Seconds of the game for which a fight is watched. */
const WATCHED = 3;
/** Seconds of the game after which a step counts as stuck. */
const PATIENCE_SECONDS = 60;

/** A player who is too weak for the next stage, so that the map stays as it is however often it is tried. */
export const stuck: Visit = {
  as: { stage: stageId(6, 2), hasEndedGuide: true },
  prepare(player) {
    for (const role of roster(player).roles) Object.assign(role, { level: 1, orginLevel: 1 });
  },
};

const BEFORE_FIGHT = ['FormationWindow BtnBattle', 'BtnChoice0', 'StageMapChat BtnNext'];
/** What to tap until all windows are closed. Offers may come on the way back, one over the other. */
const AFTER_FIGHT = ['GainRewardWindow closeNode', 'CloseTip', 'BattleWindow BtnSkip', 'BtnClose'];
/** Some tabs open a window: the list of guilds, the mini games, a new offer. */
const AFTER_TAB = ['BtnClose'];

const hasNoWindow = () => !WindowKit.instance.hasOpenWindow;
const openWindows = () => WindowKit.instance.windows.map(({ node }) => node.name).join(', ');

async function tapUntil(turn: Turn, names: readonly string[], isDone: () => boolean): Promise<void> {
  for (let waited = 0; !isDone(); waited += LOOK) {
    if (waited > PATIENCE_SECONDS) throw new Error(`Never came: ${isDone}. Open: ${openWindows()}`);
    const next = names.find(isVisible);
    if (next) tap(next);
    await turn(LOOK);
  }
}

/** In a browser, no tap counts until all that is new can be seen. */
const untilSeen = (turn: Turn) => tapUntil(turn, [], () => !engine.input.blocked);

async function fight(turn: Turn, begin: () => void): Promise<void> {
  await untilSeen(turn);
  begin();
  await tapUntil(turn, BEFORE_FIGHT, () => isVisible('BattleWindow'));
  await turn(WATCHED);
  await tapUntil(turn, AFTER_FIGHT, hasNoWindow);
  await turn(LOOK);
}

/** Looks at each main tab, and ends at the first one. */
export async function visitTabs(turn: Turn): Promise<void> {
  const others = MenuFrameTabConfigList().filter(({ isHide, tabType }) => !isHide && tabType !== firstTab());
  for (const tab of [...others.map(({ tabType }) => tabType), firstTab()]) {
    await untilSeen(turn);
    tap(`Tab_${EMenuFrameTabType[tab]}`);
    await turn(LOOK);
    await tapUntil(turn, AFTER_TAB, hasNoWindow);
  }
}

/** Plays rounds of one fight and one visit of each tab, for `stuck`. The next stage and the first one take turns. */
export async function playRounds(turn: Turn, rounds: number): Promise<void> {
  for (let round = 0; round < rounds; round++) {
    await fight(turn, round % 2 === 0 ? () => tap('LiLianWindow BtnBattle') : () => fightStage(stageId(1, 1)));
    await visitTabs(turn);
  }
}

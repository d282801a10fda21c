import { engine, type Node, type Vec2 } from '#engine';
import { middleOf } from '#ui/guide/leading/sight';
import { touch } from '../hands';
import type { Turn } from '../untilStill';
import { finger, inSight } from './eyes';

/** Seconds that a person takes. */
export interface Pace {
  /** To see what a tap has brought. */
  readonly tap: number;
  /** To read a line. */
  readonly line: number;
}

const NEWCOMER: Pace = { tap: 1, line: 2 };
/** Seconds between two looks while waiting. */
const LOOK = 0.25;
/** Seconds after which somebody who waits for a button does something else. */
const PATIENCE_SECONDS = 3;
/** Id of the touch that holds a button down. */
const HOLDING = 998;

/** Windows and lines of the story that come up by themselves, each with the node whose tap puts it away. */
const interruptions = [
  'RecruitRoleInfoWindow BtnBack',
  'GainRewardWindow closeNode',
  'SummonGainRewardWindow closeNode',
  'CreateRoleRewardWindow BtnDraw',
  'SevenDayChallengePopup BtnGO',
  'GuiGuFreelyPopupWindow BtnClose',
  'LeagueHegemonyTip BtnClose',
  'ArenaLegendNoticeWindow BtnClose',
  'SeasonPoster BtnClose',
  'GodFightMatchNotice BtnClose',
  'GodFightGuessSuccessWindow BtnClose',
  'SystemOpenWindow BtnClose',
  'TopRankSystemOpenWindow BtnClose',
  'TopRankRecordsWindow BtnClose',
  'RoleInfoBreakWindow',
  'RoleTalentActiveInfoWindow',
  'RoleUpQualitySuccessWindow',
  'RoleInfoEquipSuitSucceedWindow',
  'ChapterTitleWindow BtnClose',
  'NewRoleJoinWindow BtnSelect1',
  'StageRewardWindow drawBtn',
  'RecruitAwardWindow BtnClose',
  'FirstRechargeAIWindow BtnClose',
  'TomorrowPrizeWindow BtnClose',
  'NoviceSignWindow BtnDraw',
  'NoviceSignWindow BtnClose',
  'LimitGiftWindow BtnClose',
  'FateTravelAwardPreviewWindow BtnClose',
  'StageMapChat BtnChoice0',
  'StageMapChat BtnNext',
  'PostwarChatWindow BtnChatNext',
];

export interface Move {
  /** Seconds of the game since the player came. */
  readonly time: number;
  readonly what: string;
}

/** A player in front of the screen: taps at a person's pace, obeys the guide, and remembers each move. */
export class Sitting {
  readonly moves: Move[] = [];
  time = 0;

  /** `onMove` is called before each touch. */
  constructor(
    private readonly turn: Turn,
    private readonly onMove: (move: Move) => unknown,
    private readonly pace = NEWCOMER,
  ) {}

  async wait(seconds: number = LOOK): Promise<void> {
    await this.turn(seconds);
    this.time += seconds;
  }

  async tap(node: Node, what: string): Promise<void> {
    await this.touch(what, middleOf(node));
  }

  /** Taps a corner of the screen, where no popup reaches. */
  async tapBeside(): Promise<void> {
    await this.touch('beside', { x: 20, y: 20 });
  }

  /** Taps the first of these that is in sight, and gives whether there was one. */
  async tapAny(...names: readonly string[]): Promise<boolean> {
    for (const name of names) {
      const node = inSight(name);
      if (!node) continue;
      await this.tap(node, name);
      return true;
    }
    return false;
  }

  /** Waits for each and taps it. It gives up, with false, where one does not come or the guide takes over. */
  async press(...names: readonly string[]): Promise<boolean> {
    for (const name of names) if (!(await this.see(name)) || !(await this.tapAny(name))) return false;
    return true;
  }

  /** Waits until something is in sight, and puts away what comes up meanwhile. */
  async see(name: string): Promise<boolean> {
    for (let waited = 0; waited < PATIENCE_SECONDS && !finger()?.isStrong; waited += LOOK) {
      if (inSight(name) && !engine.input.blocked) return true;
      if (await this.dismiss()) waited = 0;
      else await this.wait();
    }
    return false;
  }

  /** Puts away a popup or a line of the story, and gives whether there was one. */
  async dismiss(): Promise<boolean> {
    if (!interruptions.some(inSight)) return false;
    await this.wait(this.pace.line - this.pace.tap);
    if (finger()?.isStrong) return this.followFinger();
    // Tap beside this window: a tap in its middle could hit an item, and would open its tips.
    if (!inSight('GainRewardWindow closeNode')) return this.tapAny(...interruptions);
    await this.tapBeside();
    return true;
  }

  /** Does what the guide shows, and gives whether it shows anything. */
  async followFinger(): Promise<boolean> {
    if (!finger()) return false;
    await this.wait(finger()?.says ? this.pace.line : LOOK);
    const shown = finger();
    if (shown) await this.touch(`finger ${shown.says}`.trim(), shown.at, shown.to);
    return true;
  }

  /** Keeps a finger on a button that is in sight. */
  async hold(name: string, seconds: number): Promise<void> {
    const node = inSight(name);
    if (!node) return;
    const { x, y } = middleOf(node);
    await this.note(`hold ${name}`);
    engine.input.touchStart(HOLDING, x, y);
    await this.wait(seconds);
    engine.input.touchEnd(HOLDING);
    await this.wait(this.pace.tap);
  }

  /** Touches a place, or drags from there. */
  async touch(what: string, at: Vec2, to = at): Promise<void> {
    await this.note(what);
    touch(at.x, at.y, to.x - at.x, to.y - at.y);
    await this.wait(this.pace.tap);
  }

  private async note(what: string): Promise<void> {
    const move = { time: this.time, what };
    this.moves.push(move);
    await this.onMove(move);
  }
}

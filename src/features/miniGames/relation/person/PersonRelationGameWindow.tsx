/*
 * Runs a puzzle in which each head has to be dragged onto its own slot before the time or the
 * steps run out. begin resets the model and the counters and starts a one-second countdown; drops
 * and ticks then both end in checkEnd, which decides the game. The running countdown doubles as
 * the sign that the game is undecided, so drops and restarts are refused once it has stopped.
 * dal.personRelation holds the heads, while the window keeps the steps, the time and the idle
 * seconds.
 */
import { color, space } from '#art/theme';
import { BundleDefine } from '#core/assets/BundleDefine';
import { dal } from '#core/dal';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { Box, type Label, Nested, prefab, Row, type Timer, type Vec2 } from '#engine';
import { ESoundType } from '#ui/kit/ESoundType';
import { Card, CostRow, FullWindow, SmallButton, Text, TipsCard } from '#ui/kit/look';
import { playSound } from '#ui/kit/playSound';
import { art } from '../art';
import { headTray, type Landing } from '../board/HeadTray';
import { relationBoard } from '../board/RelationBoard';
import { type RelationHead, relationHead } from '../board/RelationHead';
import { levelPath, type RelationLevel, type RelationPoint } from '../level';
import { PuzzleWindow } from '../PuzzleWindow';

/** The last seconds of the game, each of which makes a sound. */
const LAST_SECONDS = 4;
/** Seconds without a drag after which a slot gives itself away. */
export const HINT_SECONDS = 8;
/** The last guest may finish speaking before the result comes. */
const LAST_WORD_SECONDS = 1.2;

/** Who knows whom: each head has to be dragged onto its own slot, within a time and a number of drops. */
export class PersonRelationGameWindow extends PuzzleWindow {
  stepCount!: Label;
  timeCount!: Label;
  speaker!: RelationHead;
  tips!: Label;
  /**
   * Kept so that a restart can begin again without loading; undefined until the level has arrived.
   */
  private _level: RelationLevel | undefined;
  private _stepCount = 0;
  private _allTime = 0;
  private _idleSeconds = 0;
  /** Runs for as long as the game is undecided. */
  private _countdown: Timer | undefined;

  protected override onLoad(): void {
    super.onLoad();
    this.initPersonConfigData();
  }

  override onClose(): void {
    dal.personRelation.clear();
  }

  override onClick_BtnClose(): void {
    // Leaving in the 1.2 seconds between the last right drop and the result still counts as won.
    // Before a level has loaded it is a loss, and the model is not asked.
    this.finish(this._level !== undefined && dal.personRelation.isSolved);
  }

  onClick_BtnRestart(): void {
    // Refused before loading and after the game is decided, so a restart cannot undo a win that
    // waits for its last word.
    if (!this._level || !this._countdown) return;
    playSound(ESoundType.AUDIO_REFRESH);
    this.begin(this._level);
  }

  protected override finish(isWin: boolean): void {
    // Without this the ticks could go on and call checkEnd again after the result.
    this.stopCountdown();
    super.finish(isWin);
  }

  private async initPersonConfigData(): Promise<void> {
    this._level = await this.loadLevel<RelationLevel>(BundleDefine.PersonRelation, levelPath(this.stageId));
    if (this._level) this.begin(this._level);
  }

  /**
   * Serves both the first start and a restart, so everything that play changes is reset here. The
   * model comes first, because the tray and the board are filled from it.
   */
  private begin(level: RelationLevel): void {
    const model = dal.personRelation;
    model.begin(level);
    this._stepCount = level.stepCount;
    this._allTime = level.times;
    this._idleSeconds = 0;
    // A restart finds the old countdown still running; left alone, two of them would take two
    // seconds off per second.
    this.stopCountdown();
    this._countdown = this.every(1, () => this.UpdateTimeView());
    this.tray.show([...model.chooseListDataMap.keys()], {
      dress: (head, icon) => head.show(icon),
      onPickUp: () => (this._idleSeconds = 0),
      onDrop: (icon, at) => this.checkMainPointCross(icon, at),
    });
    const known = model.points.find(({ main }) => main);
    if (known) this.say(known.icon, 'relation.how');
    this.showBoard();
    this.showCounts();
  }

  private stopCountdown(): void {
    this._countdown?.stop();
    // Cleared as well as stopped, since other methods read undefined as decided.
    this._countdown = undefined;
  }

  private showBoard(): void {
    const { points, lineConfigDatas } = dal.personRelation;
    // The slots are drawn again with the lines, as a placed head changes both what its slot shows
    // and which lines can be read.
    this.board.showSlots(points);
    this.board.showLines(points, lineConfigDatas);
  }

  private showCounts(): void {
    this.stepCount.text = LocaleFormat('relation.steps', this._stepCount);
    this.timeCount.text = `${LocaleFormat('common_activity_end_short_tips', this._allTime)}s`;
    // Turns red from 4 seconds on, the same limit at which the ticking sound starts.
    this.timeCount.color = this._allTime <= LAST_SECONDS ? color.cinnabarLight : color.paper;
  }

  /** A drop on any slot costs a step; one beside them all is free. */
  private checkMainPointCross(icon: number, at: Vec2): Landing | undefined {
    const index = this.board.slotAt(at);
    // A drop after the decision is treated like one beside the slots: it costs nothing and the
    // head is not placed.
    if (index === undefined || !this._countdown) return undefined;
    const point = dal.personRelation.mapMainPointListData.get(index)!;
    // Charged before the answer is checked, so right drops cost a step too. With five steps and
    // three heads to place, two mistakes can be afforded.
    this._stepCount--;
    this.showCounts();
    // The end is not checked here but in place, once the head has settled. Otherwise a right drop
    // with the last step would be lost at 0 steps before the model knew of it.
    if (!point.main && point.icon === icon) return { slot: this.board.slot(index), settle: () => this.place(point) };
    playSound(ESoundType.AUDIO_ERROR);
    this.board.react(dal.personRelation.points, index, false);
    this.checkEnd();
    return undefined;
  }

  private place(point: RelationPoint): void {
    // Must come first: the board, the reactions and checkEnd all read the model.
    dal.personRelation.markPlaced(point);
    this.showBoard();
    this.board.react(dal.personRelation.points, point.index, true);
    this.say(point.icon, `personal.${point.icon}.dialog`);
    this.checkEnd();
  }

  private say(icon: number, words: string): void {
    this.speaker.show(icon);
    // The speaker's picture stands beside the words without a name.
    this.speaker.showName('');
    this.tips.text = Locale(words);
  }

  private UpdateTimeView(): void {
    this._allTime = Math.max(this._allTime - 1, 0);
    this.showCounts();
    // Returns before the sound and the hint, neither of which belongs to a finished game. The
    // sound is thus heard at 4, 3, 2 and 1.
    if (this._allTime === 0) {
      this.checkEnd();
      return;
    }
    if (this._allTime <= LAST_SECONDS) playSound(ESoundType.AUDIO_NOTENOUGH);
    // The idle seconds grow only while the tray can be touched, because && skips the increment
    // otherwise. Picking up a head sets them back to 0, and the eighth idle second brings the
    // hint.
    if (this.tray.canTouch && ++this._idleSeconds >= HINT_SECONDS) this.showTishiView();
  }

  private showTishiView(): void {
    const point = dal.personRelation.hintedPoint;
    // Reset even if there is nothing to hint at, so the next try comes a full eight seconds later.
    this._idleSeconds = 0;
    if (!point) return;
    playSound(ESoundType.AUDIO_TIXING);
    this.board.slot(point.index).blink(point.icon);
  }

  private checkEnd(): void {
    // Solved is asked first, so the drop that uses up the last step still wins. The countdown
    // stops at once, but the result waits 1.2 seconds for the guest's words.
    if (dal.personRelation.isSolved) {
      this.stopCountdown();
      this.after(LAST_WORD_SECONDS, () => this.finish(true));
    } else if (this._stepCount <= 0 || this._allTime <= 0) {
      this.finish(false);
    }
  }
}

/**
 * Spread into both counters, so that steps and time have the same padding.
 */
const count = { padding: [0, 18, 0, 18] } as const;

export default prefab(PersonRelationGameWindow, f => (
  <FullWindow
    bindTitle={f.title}
    bindClose={f.closeNode}
    background={art.wall()}
    corner={<SmallButton name="BtnRestart" text="#relation.restart" />}
    padding={[space.medium, 12, space.medium, 12]}
  >
    <Row justify="between" padding={[0, 12, 0, 12]}>
      <CostRow {...count}>
        <Text name="Steps" bind={f.stepCount} tone="white" bold={true} />
      </CostRow>
      <CostRow {...count}>
        <Text name="Time" bind={f.timeCount} tone="white" bold={true} />
      </CostRow>
    </Row>
    <Box grow={1} />
    <Nested of={relationBoard} name="Board" bind={f.board} height={610} />
    <TipsCard padding={[0, 26, 0, 18]} height={92} justify="center">
      <Row gap={space.small}>
        <Box width={76} height={76}>
          <Nested of={relationHead} name="Speaker" bind={f.speaker} scale={0.68} />
        </Box>
        <Text name="Words" bind={f.tips} tone="light" grow={1} />
      </Row>
    </TipsCard>
    <Card padding={space.medium}>
      <Nested of={headTray} name="Tray" bind={f.tray} />
    </Card>
  </FullWindow>
));

import { art } from '#battleview/result/art';
import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Configure } from '#core/settings/Configure';
import { SoundKit } from '#core/sound/SoundKit';
import { Locale, LocaleDesc } from '#core/text/Locale';
import { Box, Column, Fill, type Label, type Node, prefab, Row, Sprite } from '#engine';
import { completeNoviceGuide, getGuideStepTypeByList, miniGameStepList } from '#ui/guide/GuideUtils';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import type { MeskButton } from '#ui/kit/button/MeskButton';
import { ESoundType } from '#ui/kit/ESoundType';
import { SpineKit } from '#ui/kit/effect';
import { Card, PrimaryButton, Scenery, SecondaryButton, Text, Title, TouchWall } from '#ui/kit/look';
import { playSound } from '#ui/kit/playSound';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { isSkippable } from '../rules';
import { visitArt } from './art';

export interface MiniGameResult {
  readonly isWin: boolean;
  readonly stageId: number;
}

/** How a round of any mini-game has ended, and the two ways on: once more, or back to the map. */
export class MiniGameResultWindow extends UIBaseWindow<MiniGameResult> {
  resultBg!: Sprite;
  ribbon!: Sprite;
  resultSpine!: SpineKit;
  stageName!: Label;
  winPanel!: Node;
  winText!: Label;
  itemNode!: RewardRow;
  failPanel!: Node;
  winButtons!: Node;
  failButtons!: Node;
  /** After a defeat. */
  exitBtn!: MeskButton;
  private _isSkipping = false;

  private get stage() {
    return dal.tploader.miniGameStageTpl.getTpl(this.initData.stageId);
  }

  private get maySkip(): boolean {
    return Configure.enableMiniGameGuide && isSkippable(this.stage);
  }

  protected override onLoad(): void {
    super.onLoad();
    SoundKit.instance?.stopRepeatShot();
    const { isWin, stageId } = this.initData;
    // The report of a win may be lost with the connection, before this opens or after.
    if (isWin) {
      dal.miniGame.reportWin(stageId);
      this.listen(dal.miniGame.evtRewardResult, () => dal.miniGame.reportWin(stageId));
    }
    this.resultBg.picture = visitArt.result(isWin ? 1 : 0);
    this.ribbon.picture = art.ribbon(isWin ? 'win' : 'loss');
    this.resultSpine.animationList = isWin ? ['shengli', 'shenglixunhuan'] : ['shibai', 'shibaixunhuan'];
    this.stageName.text = LocaleDesc(this.stage.name());
    this.winPanel.active = isWin;
    this.failPanel.active = !isWin;
    // The golden button leads on: back to the map after a win, and into the game again after a defeat.
    (isWin ? this.failButtons : this.winButtons).destroy();
    if (isWin) this.showRewards();
    else if (this.maySkip) this.exitBtn.buttonText!.text = Locale('base_btn_skip');
    playSound(isWin ? ESoundType.FIGHT_WIN : ESoundType.FIGHT_FAIL);
  }

  onClick_BtnRetry(): void {
    if (this._isSkipping) return;
    const { miniGameDogHead } = dal;
    miniGameDogHead.closeGameWindow();
    this.leave();
    miniGameDogHead.openGame();
  }

  onClick_BtnExit(): void {
    if (this._isSkipping) return;
    dal.miniGameDogHead.closeGameWindow();
    const { isWin, stageId } = this.initData;
    if (this.maySkip && !dal.miniGame.isPassed(stageId)) this.skip(stageId);
    else this.exitGame(isWin || this.maySkip);
  }

  override handleCancelCall(): void {
    dal.miniGameDogHead.abandonGame();
  }

  private showRewards(): void {
    const { isFirstPass } = dal.miniGame;
    this.winText.text = Locale(isFirstPass ? 'miniGame.firstWin' : 'miniGame.wonAgain');
    this.itemNode.node.active = isFirstPass;
    if (isFirstPass) this.itemNode.show(elements(this.stage, 'reward'));
  }

  private skip(stageId: number): void {
    this._isSkipping = true;
    this.listen(dal.miniGame.evtMiniGamePassStage, () => this.exitGame(true));
    this.listen(dal.general.evtNoAnswer, () => this.exitGame(false));
    dal.miniGame.MiniGamePassStage(stageId, true);
  }

  private exitGame(completesGuide: boolean): void {
    dal.miniGameDogHead.exitGame(() => {
      const step = getGuideStepTypeByList(miniGameStepList);
      if (completesGuide && step) completeNoviceGuide(step);
      dal.mq.unLock();
    });
  }
}

export default prefab(MiniGameResultWindow, f => (
  <Fill add={<TouchWall />}>
    <Scenery bind={f.resultBg} centerY={undefined} top={0} />
    <Column centerX={0} centerY={10} width={560} gap={28} align="center">
      <Box width={560} height={220}>
        <Sprite bind={f.ribbon} y={-46} />
        <SpineKit bind={f.resultSpine} path={PathConfig.Spine_Battle_Result} isLoop={true} y={-30} scale={0.82} />
      </Box>
      <Card width={520} gap={18} padding={28} align="center">
        <Title bind={f.stageName} />
        <Column name="WinPanel" bindNode={f.winPanel} gap={18} align="center">
          <Text bind={f.winText} tone="soft" />
          <Rewards name="Rewards" bind={f.itemNode} scale={0.85} gap={20} />
        </Column>
        <Text name="FailPanel" bindNode={f.failPanel} text="#miniGame.lost" tone="soft" />
      </Card>
      <Row bindNode={f.winButtons} gap={28}>
        <SecondaryButton name="BtnRetry" text="#miniGame.retry" />
        <PrimaryButton name="BtnExit" text="#miniGame.exit" />
      </Row>
      <Row bindNode={f.failButtons} gap={28}>
        <SecondaryButton name="BtnExit" bind={f.exitBtn} text="#miniGame.exit" />
        <PrimaryButton name="BtnRetry" text="#miniGame.retry" />
      </Row>
    </Column>
  </Fill>
));

import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { setBattleConfigOpenChaotic } from '#battle/fightTypes/reclaim';
import { showEnemyIcons } from '#battle/lineUp/enemyIcons';
import { missionIdsOf } from '#battle/rules/reclaimCondition';
import { elements } from '#config/elements';
import { numbersOf } from '#config/numbers';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Component, type Label, Nested, type Node, prefab, Row, Sprite } from '#engine';
import { EFightType } from '#enums';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { Heading, Inset, Popup, PrimaryButton, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { type ChapterSkill, chapterSkill } from './ChapterSkill';
import type { StageData } from './OpenChapticStageCell';

const MET = 0x2a9b62;
const UNMET = 0x495379;
/** The star that pays the stage's reward. */
const VICTORY = 1;

/** One of a stage's conditions. */
class OpenChaoticStarItem extends Component {
  starNode!: Node;
  desric!: Label;

  setData(index: number, name: string | null, starData: readonly number[]): void {
    const isMet = starData.includes(index + 1);
    this.node.name = `Condition${index + 1}`;
    this.starNode.active = isMet;
    this.desric.text = Locale(name);
    this.desric.color = isMet ? MET : UNMET;
  }
}

const starCell = prefab(OpenChaoticStarItem, f => (
  <Row gap={space.small}>
    <Sprite path={piece.mark.star_empty} width={30} height={30}>
      <Sprite name="Lit" bindNode={f.starNode} path={piece.mark.star} width={30} height={30} />
    </Sprite>
    <Text bind={f.desric} grow={1} />
  </Row>
));

/** A stage before its fight: what it asks, who waits, what helps, and what it pays. */
export class OpenChaoticPopWindow extends UIBaseWindow<StageData> {
  stageName!: Label;
  starNode!: Node;
  skill!: ChapterSkill;
  formationNode!: Node;
  rewards!: RewardRow;
  button!: Node;

  protected override onLoad(): void {
    super.onLoad();
    const { tplData: stage, starData = [] } = this.initData;
    this.stageName.text = stage.stageName() ?? '';
    this.button.active = stage.id() <= dal.reclaim.getCurrentStageId();
    this.skill.show(stage.chapterId());
    showEnemyIcons(this.formationNode, numbersOf(stage.npc()), 0.6);
    this.rewards.show(elements(stage, 'reward'), { hadDraw: starData.includes(VICTORY) });
    this.showConditions();
  }

  onClick_BtnFight(): void {
    const kunLunTpl = this.initData.tplData;
    this.leave();
    dal.battle.openBattle(EFightType.TYPE_RECLAIM, setUp =>
      setBattleConfigOpenChaotic(setUp, { bossIndex: 1, kunLunTpl }),
    );
  }

  /** A condition without a row ends the list. */
  private showConditions(): void {
    const { tplData, starData = [] } = this.initData;
    const rows = missionIdsOf(tplData).map(id => dal.tploader.stageMissionTpl.getStageMissionTpl(id));
    const missing = rows.findIndex(row => row.id() === 0);
    UpdateLayoutItemList(this.starNode, starCell, missing < 0 ? rows : rows.slice(0, missing), (node, row, index) =>
      node.getComponent(OpenChaoticStarItem)!.setData(index, row.name(), starData),
    );
  }
}

export default prefab(OpenChaoticPopWindow, f => (
  <Popup bindTitle={f.stageName} gap={space.small}>
    <Inset bindNode={f.starNode} gap={space.tight} padding={[14, 22, 14, 22]} />
    <Nested of={chapterSkill} bind={f.skill} />
    <Heading text="#reclaim.enemies" />
    <Row bindNode={f.formationNode} gap={space.small} justify="center" />
    <Heading text="#reclaim.firstWin" />
    <Rewards bind={f.rewards} scale={0.6} justify="center" />
    <Row bindNode={f.button} justify="center" padding={[8, 0, 0, 0]}>
      <PrimaryButton name="BtnFight" text="#common.btn.challenge" />
    </Row>
  </Popup>
));

import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Fill, Nested, type Node, prefab, Row, type Tween, tween } from '#engine';
import { EWindowType } from '#enums';
import type { LeagueHegemonyStageBuildRefresh } from '#protocol/leagueHegemonyStage';
import { ESoundType } from '#ui/kit/ESoundType';
import { FootCard, SignButton, TouchWall } from '#ui/kit/look';
import { playSound } from '#ui/kit/playSound';
import { type ToggelComp, toggelComp } from '#ui/kit/tab';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { WindowKit } from '#ui/kit/WindowKit';
import type { BuildAttackResult } from '../League';
import { type ActionButton, actionButton } from './ActionButton';
import { type BuildingCard, buildingCard } from './BuildingCard';
import { slgSpeedQueueDatas } from './queue/queues';
import { SlgSpeedElements, slgSpeedElements } from './SlgSpeedElements';

const RISE = { seconds: 0.5, from: -500 };
/** The outer queues come out from behind the middle one. */
const SPREAD = { seconds: 0.3, by: 207 };
const CARD_HEIGHT = 258;

/** The move controls: the tapped building, who is there, and what the own army can do about it. */
export class SlgSpeedView extends UIBasePanel {
  panel!: Node;
  queues!: Node;
  card!: BuildingCard;
  action!: ActionButton;
  autoAttack!: ToggelComp;
  private _motion: Tween | undefined;

  /** Nothing while the controls are hidden. */
  private get pointId(): number | undefined {
    return this.node.active ? dal.league.move.currentClickBuild?.objId : undefined;
  }

  protected override onLoad(): void {
    super.onLoad();
    const { league } = dal;
    this.autoAttack.setState(Locale('slg.auto.building'), league.isAutoFight, () => this.switchAutoAttack());
    this.listen(league.evtSlgSelfDataChange, this.refresh);
    this.listen(league.evtOnMoveSelfStatu, this.refresh);
    // A capture may open the way, bar it, or put the own side out.
    this.listen(league.evtPopMessageBuilding1, this.refresh);
    this.listen(league.evtLeagueInfoUpdte, this.askForDetail);
    this.listen(league.buildings.evtWatchBuildResult, this.onDetail);
    this.listen(league.evtonResponseBuildAttackFinished, this.onAttackFinished);
    this.listen(league.reports.evtOnResponseBattleDetailList, this.onBuildingRefresh);
  }

  /** Shows the building that was tapped last. */
  open(): void {
    if (!this.node.active) {
      this.panel.y = RISE.from;
      this.node.active = true;
    }
    this.refresh();
    if (this.panel.y === 0 && !this._motion?.isRunning) return;
    this._motion?.stop();
    this._motion = tween(this.panel)
      .to(RISE.seconds, { y: 0 }, 'backInOut')
      .parallel(...this.spread(SPREAD.by))
      .start();
  }

  /** At once, and without telling anybody. The building's lists go too: nobody would ask for their news. */
  hide(): void {
    this._motion?.stop();
    for (const queue of this.queues.children) queue.x = 0;
    this.node.active = false;
    WindowKit.instance.CloseWindow(EWindowType.SLG_QUEUE_VIEW);
  }

  onClick_BtnFold(): void {
    this.close();
  }

  private close(): void {
    if (!this.node.active || this._motion?.isRunning) return;
    playSound(ESoundType.MENU);
    this._motion = tween(this.node)
      .parallel(tween(this.panel).to(SPREAD.seconds, { y: RISE.from }, 'backIn'), ...this.spread(0))
      .call(() => {
        this.hide();
        dal.league.move.evtOnClickMapElements.trigger(false);
      })
      .start();
  }

  private spread(by: number): Tween[] {
    return this.queues.children.map((queue, place) =>
      tween(queue).to(SPREAD.seconds, { x: (place - 1) * by }, 'backInOut'),
    );
  }

  private refresh(): void {
    const building = this.pointId && dal.league.buildings.allBuildingDatas.get(this.pointId);
    if (!building) return;
    this.card.setSlgSpeedData(building);
    this.action.refresh();
    this.autoAttack.selectedState = dal.league.isAutoFight;
    UpdateLayoutItemList(this.queues, slgSpeedElements, slgSpeedQueueDatas, (node, queue) =>
      node.getComponent(SlgSpeedElements)!.updateItemData(queue, building),
    );
  }

  private askForDetail(): void {
    if (this.pointId) dal.league.buildings.onApplyLeagueHegemonyStagePointDetailRequest(this.pointId);
  }

  private switchAutoAttack(): void {
    dal.league.isAutoFight = this.autoAttack.selectedState;
    dal.league.onApplyLeagueHegemonyStageAutoAttackBuildRequest(dal.league.isAutoFight);
  }

  private onDetail(pointId: number): void {
    if (pointId === this.pointId) this.refresh();
    else if (dal.league.buildings.allBuildingDatas.get(pointId)?.hpNow === 0) this.close();
  }

  /** A building that has been taken has full hit points again. */
  private onAttackFinished({ pointId, hp }: BuildAttackResult): void {
    if (pointId === this.pointId) this.refresh();
    else if (hp === dal.league.buildings.allBuildingDatas.get(pointId)?.hpMax) this.close();
  }

  private onBuildingRefresh(refresh?: LeagueHegemonyStageBuildRefresh): void {
    if (!refresh?.builds) return;
    if (refresh.builds.pointId === this.pointId) this.askForDetail();
    else if (refresh.isMove) this.close();
  }
}

export const slgSpeedView = prefab(SlgSpeedView, f => (
  <Fill>
    <Box centerX={0} bottom={0} width={0} height={0}>
      <Box bindNode={f.panel} width={0} height={0}>
        <Box bindNode={f.queues} y={CARD_HEIGHT + 44} width={0} height={0} />
        <FootCard
          centerX={0}
          bottom={0}
          width={632}
          height={CARD_HEIGHT}
          gap={space.small}
          padding={26}
          add={<TouchWall />}
        >
          <Nested of={buildingCard} bind={f.card} />
          <Row justify="between">
            <Nested of={toggelComp} name="AutoAttack" bind={f.autoAttack} />
            <Nested of={actionButton} bind={f.action} />
          </Row>
          <SignButton sign="down" name="BtnFold" right={14} top={14} />
        </FootCard>
      </Box>
    </Box>
  </Fill>
));

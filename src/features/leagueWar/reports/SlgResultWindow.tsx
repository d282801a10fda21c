/*
 * Shows the own player's figure, head and name above a grid of the match's results. All of it is
 * filled once on load, from the session and the reports model. The leave button only calls
 * `leave`; the clean-up sits in `onClose`, where the war's battle is ended first and the war's
 * windows are closed after it.
 */
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Column, Component, Grid, type Label, Nested, type Node, prefab, Sprite } from '#engine';
import { EFightType, EWindowType } from '#enums';
import type { LeagueStageSettleRow } from '#protocol/leagueHegemonyStage';
import { Inset, outlined, Popup, PrimaryButton, Text, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import { type PlayerFigure, playerFigure } from '#ui/people/PlayerFigure';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { mapArt } from '../art/mapArt';
import { hudArt } from '../hud/art';
import { POPUP_WIDTH, ROW_WIDTH } from '../hud/look';

/** Whatever of these was open when the match ended goes with the map. */
const WAR_WINDOWS = [
  EWindowType.SLG_CONFIRM_TIPS,
  EWindowType.SLG_QUEUE_VIEW,
  EWindowType.SLG_RANK_LIST,
  EWindowType.SLG_RECORD_DETAIL,
  EWindowType.SLG_RECORD_LIST,
  EWindowType.SLG_MAIN,
];

const GOLDEN_ROOF = 0xe0a944;

class ResultCell extends Component {
  title!: Label;
  value!: Label;

  show({ title, val }: LeagueStageSettleRow): void {
    this.title.text = Locale(title);
    // Values below zero are shown as 0: -3 reads "0", while 12 reads "12".
    this.value.text = String(Math.max(val, 0));
  }
}

/**
 * Two cells and one `space.small` gap add up to `ROW_WIDTH`, which matches the two columns and the
 * gap of the grid below. A change to either there needs a new width here.
 */
const resultCell = prefab(ResultCell, f => (
  <Inset width={(ROW_WIDTH - space.small) / 2} height={92} gap={0} padding={8} align="center" justify="center">
    <Text bind={f.title} size="small" tone="soft" />
    <Title bind={f.value} tone="cinnabar" />
  </Inset>
));

/** The end of a match. Closing it leaves the map. */
export class SlgResultWindow extends UIBaseWindow {
  head!: PlayerHead;
  figure!: PlayerFigure;
  nameLabel!: Label;
  rows!: Node;

  protected override onLoad(): void {
    super.onLoad();
    const me = dal.session.playerInfo;
    this.head.updateView(me);
    this.figure.show(me);
    this.nameLabel.text = me?.name ?? '';
    // One cell is made per result row. The `!` holds because the nodes come from `resultCell`,
    // which carries a `ResultCell`.
    UpdateLayoutItemList(this.rows, resultCell, dal.league.reports.getResult(), (node, row) =>
      node.getComponent(ResultCell)!.show(row),
    );
  }

  /**
   * It belongs to the button named `BtnLeave` below, so the two names have to change together.
   */
  onClick_BtnLeave(): void {
    this.leave();
  }

  /**
   * A battle of another fight type is left running, and without a battle the check is simply
   * false.
   */
  override onClose(): void {
    // The war's line-up, or a replay.
    if (dal.battle.battleCreateInfo?.fightType === EFightType.SLG) dal.battle.closeBattle();
    // The list is worked through in order, so `SLG_MAIN` is closed last.
    for (const type of WAR_WINDOWS) WindowKit.instance.CloseWindow(type);
  }
}

export default prefab(SlgResultWindow, f => (
  <Popup title="#slg.result.title" width={POPUP_WIDTH} gap={space.small} modal={true}>
    <Sprite picture={hudArt.landscape('dawn', ROW_WIDTH, 260)} width={ROW_WIDTH} height={260}>
      <Sprite picture={mapArt.building('hall', GOLDEN_ROOF)} scale={0.48} x={30} y={4} />
      <Nested of={playerFigure} bind={f.figure} x={170} y={-116} scale={0.8} />
      <Column left={16} centerY={0} width={150} gap={space.tight} align="center">
        <Nested of={playerHead} bind={f.head} />
        <Text bind={f.nameLabel} tone="white" bold={true} {...outlined} width={150} align="center" overflow="shrink" />
      </Column>
    </Sprite>
    <Grid name="Results" bindNode={f.rows} columns={2} gap={space.small} />
    <Text text="#slg.result.mail" size="small" tone="soft" align="center" />
    <PrimaryButton name="BtnLeave" text="#slg.result.leave" />
  </Popup>
));

import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { stageWaves } from '#battle/rules/enemies';
import { I18nSprite } from '#core/assets/i18nSprite';
import { dal } from '#core/dal';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { formatTime } from '#core/time/formatDate';
import { type Label, type Node, type NodeProps, prefab, type Ref, Row, Sprite } from '#engine';
import type { Thing } from '#ui/items/icon';
import type { ListView } from '#ui/kit/list';
import { EmptyState, Heading, Inset, Popup, PrimaryButton, Text, Title } from '#ui/kit/look';
import type { MessageAutoResult } from '#ui/kit/queue/messages';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { stageArt } from '../art';
import { chapterPicture, SCENE } from '../views/art';
import { stageName } from '../views/names';
import { Figures, type Parade } from '../views/Parade';
import { RewardGrid } from '../views/RewardGrid';
import { ownParty } from '../views/strongest';

const PARTY = 3;

/** Some stages want several teams. Where one is missing nobody has fought. */
function isTeamMissing(): boolean {
  const { fight, role } = dal;
  const waves = fight.nextStageTpl ? stageWaves(fight.nextStageTpl) : [];
  return waves.some(({ formationType }) => role.lineUps.rolesIn(formationType).length === 0);
}

/** How far the latest automatic run came, and what it brought. The popup queue goes on when it is closed. */
export class AutoFightResultWindow extends UIBaseWindow<MessageAutoResult> {
  scene!: Sprite;
  party!: Parade;
  progress!: Label;
  wallLine!: Node;
  wallCaption!: Label;
  wall!: Label;
  rankLine!: Node;
  rank!: Label;
  time!: Label;
  rewardList!: ListView<Thing>;

  protected override onLoad(): void {
    super.onLoad();
    const report = dal.autoFightService.getAutoFightDatas();
    const { curr = 0, pass = 0, item = [] } = report?.rewardInfo ?? {};
    this.progress.text = LocaleFormat('base.auto.progressdetail', stageName(curr, '0'));
    this.wallCaption.text = Locale(isTeamMissing() ? 'autoFight.teamMissing' : 'autoFight.lostAt');
    this.wall.text = stageName(dal.fight.nextStageId, '');
    this.wallLine.active = this.wall.text !== '' && !dal.autoFightService.isCalledBack;
    this.rankLine.active = pass !== 0;
    this.rank.text = String(pass);
    this.time.text = LocaleFormat('base.auto.time', formatTime(report?.autoSec ?? 0));
    this.rewardList.InitWithNum(item.length, item);

    this.scene.picture = chapterPicture(dal.tploader.stageDataTpl.getStageDataTpl(curr)?.mapid() ?? 0);
    this.party.show(ownParty(PARTY), item.length > 0 ? 'win' : 'xuruo');
  }

  onClick_BtnOK(): void {
    this.close();
  }
}

type LineProps = NodeProps & { caption?: string; bindCaption?: Ref<Label>; bindValue: Ref<Label> };

const Line = ({ caption, bindCaption, bindValue, ...props }: LineProps) => (
  <Row padding={[0, 24, 0, 24]} {...props}>
    <Text bind={bindCaption} text={caption} tone="soft" grow={1} />
    <Title bind={bindValue} size="heading" tone="cinnabar" />
  </Row>
);

export default prefab(AutoFightResultWindow, f => (
  <Popup width={600} gap={space.small}>
    <Sprite bind={f.scene} {...SCENE}>
      <Figures bind={f.party} y={-112} scale={1.1} />
      <Row height={34} padding={[0, 14, 0, 14]} right={10} bottom={10} add={<Sprite picture={stageArt.silk()} />}>
        <Text bind={f.time} size="tiny" tone="white" />
      </Row>
    </Sprite>
    <Line caption="#base.auto.progress" bindValue={f.progress} />
    <Line name="Wall" bindNode={f.wallLine} bindCaption={f.wallCaption} bindValue={f.wall} />
    <Line name="Rank" bindNode={f.rankLine} caption="#chuandaoping_game_54" bindValue={f.rank} />
    <Heading text="#base.auto.allreward" />
    <Inset>
      <RewardGrid bind={f.rewardList} lines={2} empty={<EmptyState text="#autoFight.nothing" still="basket" />} />
    </Inset>
    <Row justify="center">
      <PrimaryButton name="BtnOK" text="#common.ok" />
    </Row>
    <Sprite path={piece.title.board} centerX={0} top={-14} width={300}>
      <I18nSprite pathKey="ui/topRank/ll_txt_zdhz" y={2} />
    </Sprite>
  </Popup>
));

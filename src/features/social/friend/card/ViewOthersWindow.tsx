import { space } from '#art/theme';
import { ItemIconParamsInfo } from '#config/values';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { Box, Column, type Label, Nested, type Node, prefab, Row, Sprite } from '#engine';
import { EHeadResType, ERoleOpenType, EViewOthersType, EWindowType } from '#enums';
import type { PlayerDetail, PlayerFormation, PlayerRoleDetail } from '#protocol/general';
import { RoleInfo } from '#roles/records';
import { stageName } from '#stage/views/names';
import { Icon, type ItemIcon } from '#ui/items/icon';
import { ListView, ListViewItem } from '#ui/kit/list';
import { Heading, Popup, Text, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import { sexPicture } from '#ui/main/profile/sex';
import { Fact } from '#ui/people/Fact';
import { type PlayerFigure, playerFigure } from '#ui/people/PlayerFigure';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { type PowerBadge, powerBadge } from '#ui/people/PowerBadge';
import { shownName } from '#ui/people/shownName';
import { timeSince } from '#ui/people/timeSince';
import { art, SCENE } from './art';
import { type CardActions, cardActions } from './CardActions';

export interface PlayerCardData {
  readonly playerId: number;
  readonly viewType?: EViewOthersType;
  /** In place of the campaign's. */
  readonly teams?: readonly PlayerFormation[];
}

/** Stands for what is unknown of a role outside the campaign's team: all but its level and quality. */
const UNSEEN = {
  power: 0,
  talents: [],
  gridInfos: [],
  godWareInfo: null,
  godwareId: 0,
  godwareLevel: 0,
  equips: [],
  attributes: [],
  talentAttrs: [],
};

const rolesIn = (teams: readonly PlayerFormation[], known: readonly PlayerRoleDetail[]): PlayerRoleDetail[] =>
  teams
    .flatMap(({ roles }) => roles)
    .map(({ roleId, level, quality }) => ({
      ...(known.find(one => one.roleId === roleId) ?? UNSEEN),
      roleId,
      level,
      quality,
    }));

function openRole(entry: PlayerRoleDetail, info: PlayerDetail): void {
  const data = { roleList: [RoleInfo.ofAnother(entry)], roleOpenType: ERoleOpenType.OTHER, roleData: { info } };
  WindowKit.instance.OpenWindow(EWindowType.ROLE_INFO, data, undefined, undefined, true);
}

const ICON_SCALE = 0.95;

class OtherInfoTeamItem extends ListViewItem<PlayerRoleDetail, PlayerDetail> {
  icon!: ItemIcon;

  override OnInitItem(roles: readonly PlayerRoleDetail[], owner: PlayerDetail): void {
    const entry = roles[this._index];
    const { roleId, level, quality } = entry;
    const customTouch = entry.attributes.length > 0 ? () => openRole(entry, owner) : undefined;
    const options = { scale: ICON_SCALE, level, quality, roleOptions: {}, customTouch };
    this.icon.updateView(new ItemIconParamsInfo(EHeadResType.ROLE, roleId, 0, options));
  }
}

const roleCell = prefab(OtherInfoTeamItem, f => (
  <Box width={140} height={118}>
    <Icon name="BtnRole" bind={f.icon} scale={ICON_SCALE} />
  </Box>
));

/** Another player's card. It shows what `openPlayerCard` has asked for, as it was then. */
export class ViewOthersWindow extends UIBaseWindow<PlayerCardData | undefined> {
  figure!: PlayerFigure;
  head!: PlayerHead;
  sexIcon!: Sprite;
  vipIcon!: Sprite;
  nameLabel!: Label;
  idLabel!: Label;
  seenLabel!: Label;
  power!: PowerBadge;
  stageLabel!: Label;
  guildLabel!: Label;
  serverLabel!: Label;
  defaultHeading!: Node;
  godFightHeading!: Node;
  list!: ListView<PlayerRoleDetail, PlayerDetail>;
  actions!: CardActions;

  protected override onLoad(): void {
    super.onLoad();
    const player = dal.general.queryData;
    if (!player?.info) return;
    this.showPerson(player.info);
    this.showStanding(player.info);
    this.showRoles(player.roles, player.info);
    this.actions.show(player.info);
  }

  private showPerson(info: PlayerDetail): void {
    this.figure.show(info);
    this.head.updateView(info);
    this.sexIcon.path = sexPicture(info.sex);
    this.vipIcon.node.active = info.vipLevel > 0;
    this.vipIcon.path = PathConfig.Img_VipLv_url.setValues(info.vipLevel);
    this.nameLabel.text = shownName(info);
    this.idLabel.text = LocaleFormat('setting.playerId', info.playerId);
    this.seenLabel.text =
      info.logoutTime === 0 ? Locale('people.online') : LocaleFormat('people.lastSeen', timeSince(info.logoutTime));
  }

  private showStanding(info: PlayerDetail): void {
    this.power.show(info.power, String);
    this.stageLabel.text = stageName(info.stageId, Locale('common_no'));
    this.guildLabel.text = info.guildName || Locale('common_no_guild_tips');
    this.serverLabel.text = info.serverName;
  }

  private showRoles(roles: readonly PlayerRoleDetail[], owner: PlayerDetail): void {
    const { viewType, teams } = this.initData ?? {};
    const isGodFight = viewType === EViewOthersType.GodFight;
    const shown = teams ? rolesIn(teams, roles) : roles;
    this.defaultHeading.active = !isGodFight;
    this.godFightHeading.active = isGodFight;
    this.list.InitWithNum(shown.length, shown, owner);
  }
}

const TEAM_HEIGHT = 236;
const FACT_WIDTH = SCENE.width / 3;

export default prefab(ViewOthersWindow, f => (
  <Popup title="#people.card" gap={space.small}>
    <Sprite picture={art.scene()}>
      <Nested of={playerFigure} bind={f.figure} x={116} y={-110} scale={0.84} />
      <Column left={20} top={18} width={230} gap={space.tight} align="start">
        <Row gap={space.small}>
          <Nested of={playerHead} bind={f.head} />
          <Column gap={space.tight} align="start">
            <Row gap={space.tight}>
              <Sprite bind={f.sexIcon} width={30} height={30} />
              <Sprite bind={f.vipIcon} height={30} />
            </Row>
            <Text bind={f.seenLabel} size="tiny" tone="white" wrap={false} />
          </Column>
        </Row>
        <Title bind={f.nameLabel} tone="light" width={230} height={44} wrap={false} overflow="shrink" />
        <Text bind={f.idLabel} size="tiny" tone="white" />
        <Nested of={powerBadge} bind={f.power} />
      </Column>
    </Sprite>
    <Row justify="center">
      <Fact text="#profile.stage" value={f.stageLabel} width={FACT_WIDTH} />
      <Fact text="#profile.guild" value={f.guildLabel} width={FACT_WIDTH} />
      <Fact text="#profile.server" value={f.serverLabel} width={FACT_WIDTH} />
    </Row>
    <Column gap={space.tight} padding={[0, 30, 0, 30]}>
      <Heading bindNode={f.defaultHeading} text="#people.team" />
      <Heading bindNode={f.godFightHeading} text="#people.godFightTeam" active={false} />
      <ListView
        name="team"
        bind={f.list}
        m_CellGameObject={roleCell}
        m_Row={3}
        m_Empty={<Text text="#people.noTeam" tone="faint" />}
        height={TEAM_HEIGHT}
      />
    </Column>
    <Nested of={cardActions} bind={f.actions} />
  </Popup>
));

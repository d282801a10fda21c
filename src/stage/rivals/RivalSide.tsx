import { color, space, textSize } from '#art/theme';
import { ItemIconParamsInfo } from '#config/values';
import { Locale } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Column, Component, type Label, Nested, type Node, prefab, RichText, Row, Sprite } from '#engine';
import { EHeadResType } from '#enums';
import { Icon, type ItemIcon } from '#ui/items/icon';
import { Text, Title } from '#ui/kit/look';
import { type HeadParams, type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { BANNER, windowArt } from '../views/art';
import { imageOfRole } from '../views/images';
import { stageName } from '../views/names';
import { Figures, type Parade } from '../views/Parade';

export interface MainRole {
  readonly roleId: number;
  readonly level: number;
  readonly quality: number;
  readonly power: number;
}

/** One of the two who are compared. */
export interface Rival {
  readonly player: HeadParams & { readonly name: string };
  readonly stageId: number;
  /** The key of what stands over the roles. */
  readonly title: string;
  /** The strongest first. */
  readonly roles: readonly MainRole[];
}

export class StageUsersFormationItem extends Component {
  itemIcon!: ItemIcon;
  amount!: Label;

  updateItemData({ roleId, level, quality, power }: MainRole): void {
    this.itemIcon.updateView(new ItemIconParamsInfo(EHeadResType.ROLE, roleId, 0, { level, quality }));
    this.amount.text = String(power);
  }
}

const formationCell = prefab(StageUsersFormationItem, f => (
  <Row gap={space.tight}>
    <Icon bind={f.itemIcon} scale={0.6} />
    <Column width={92}>
      <Text text="#common.power" size="tiny" tone="white" />
      <Text bind={f.amount} tone="light" bold={true} height={30} wrap={false} overflow="shrink" />
    </Column>
  </Row>
));

export class RivalSide extends Component {
  champion!: Parade;
  head!: PlayerHead;
  nameLabel!: Label;
  stage!: RichText;
  title!: Label;
  formation!: Node;

  show({ player, stageId, title, roles }: Rival): void {
    this.head.showWithCard(player);
    this.nameLabel.text = player.name;
    this.stage.text = `<color=#D7D7D7>${Locale('stage.formation.stage')}</color><color=#79DBFF>${stageName(stageId)}</color>`;
    this.title.text = Locale(title);
    this.champion.show(roles.slice(0, 1).map(({ roleId }) => imageOfRole(roleId)));
    UpdateLayoutItemList(this.formation, formationCell, roles, (node, role) =>
      node.getComponent(StageUsersFormationItem)!.updateItemData(role),
    );
  }
}

/** The two champions stand at opposite ends, and face each other. */
const sideOf = (banner: 'red' | 'blue', outlineColor: number, end: 1 | -1) =>
  prefab(RivalSide, f => (
    <Box {...BANNER}>
      <Sprite picture={windowArt.banner(banner)} left={-120} right={-120} height={BANNER.height} />
      <Figures bind={f.champion} looksRight={end < 0} x={end * 205} y={-104} scale={1.7} />
      <Column width={350} x={end * -110} gap={space.tight}>
        <Row gap={space.small}>
          <Nested of={playerHead} name="BtnHead" bind={f.head} />
          <Column grow={1} gap={space.tight}>
            <Title bind={f.nameLabel} size="heading" tone="white" height={36} wrap={false} overflow="shrink" />
            <RichText bind={f.stage} fontSize={textSize.body} color={color.paper} />
          </Column>
        </Row>
        <Text bind={f.title} size="small" tone="light" bold={true} outlineColor={outlineColor} outlineWidth={3} />
        <Row name="Roles" bindNode={f.formation} gap={space.small} height={68} />
      </Column>
    </Box>
  ));

export const upperSide = sideOf('red', 0x41120e, 1);
export const lowerSide = sideOf('blue', 0x0e1441, -1);

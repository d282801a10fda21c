import { color } from '#art/theme';
import { PathConfig } from '#core/PathConfig';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Component, type Label, Mask, type Node, prefab, Sprite } from '#engine';
import { IconText, LevelPlate, Slip, showLevel } from '#ui/items/icon/parts';
import type { RoleInfo } from '../records';
import { art, CARD_HEIGHT, CARD_WIDTH } from './art';

export interface RoleItemOptions {
  /** Marks a role that a game mode lends. */
  readonly showHelpIcon?: boolean;
}

/** A role's card. */
export class RoleItem extends Component {
  qualityBg!: Sprite;
  bust!: Sprite;
  frame!: Sprite;
  campIcon!: Sprite;
  outlineIcon!: Sprite;
  qualityIcon!: Sprite;
  geniusIcon!: Sprite;
  levelLabel!: Label;
  nameLabel!: Label;
  helpIcon!: Node;
  blackBg!: Node;

  updateView(role: RoleInfo, { showHelpIcon = false }: RoleItemOptions = {}): void {
    this.qualityBg.picture = art.cardBack(role.quality);
    this.frame.picture = art.cardFrame(role.quality);
    this.bust.path = PathConfig.Img_roleBust.setValues(role.tpl?.image() ?? role.id);
    this.campIcon.path = PathConfig.Img_campIcon.setValues(role.camp);
    this.outlineIcon.path = PathConfig.Img_outlineIcon.setValues(role.outline);
    this.qualityIcon.path = PathConfig.Img_Quality.setValues(role.quality);
    this.geniusIcon.path = PathConfig.Img_geniusIcon.setValues(role.genius);
    this.nameLabel.text = role.name;
    showLevel(this.levelLabel, role.level, role.info.area === 1);
    this.helpIcon.active = showHelpIcon;
  }

  /** Darkens the card of a role that is chosen, or cannot be. */
  showBlackBg(isDark: boolean): void {
    this.blackBg.active = isDark;
  }
}

export const roleItem = prefab(RoleItem, f => (
  <Box width={CARD_WIDTH} height={CARD_HEIGHT}>
    <Box name="Content" width={CARD_WIDTH} height={CARD_HEIGHT}>
      <Sprite name="qualityBg" bind={f.qualityBg} picture={art.cardBack(0)} />
      <Box width={CARD_WIDTH - 10} height={CARD_HEIGHT - 10} add={<Mask />}>
        <Sprite bind={f.bust} width={189} height={252} y={-38} />
      </Box>
      <Sprite bind={f.frame} picture={art.cardFrame(0)} />
      <Sprite bind={f.campIcon} x={-48} y={73} width={34} height={34} />
      <Sprite bind={f.outlineIcon} x={-48} y={41} width={30} height={30} />
      <Sprite bind={f.qualityIcon} x={47} y={73} width={38} height={38} />
      <LevelPlate bindLabel={f.levelLabel} x={-62} y={-42} anchorX={0} scale={0.78} />
      <Sprite bind={f.geniusIcon} x={61} y={-42} anchorX={1} height={22} />
      <IconText bind={f.nameLabel} y={-71} width={116} height={28} fontSize={21} align="center" overflow="shrink" />
      <Slip name="helpIcon" bindNode={f.helpIcon} text="#icon.help" fill={color.jadeDeep} x={44} y={38} />
      <Sprite name="blackBg" bindNode={f.blackBg} picture={art.cardVeil()} active={false} />
    </Box>
  </Box>
));

/** Gives a row or grid one card for each role; those that it has are used again. */
export function updateRoleItemList(container: Node, roles: readonly RoleInfo[], options?: RoleItemOptions): void {
  UpdateLayoutItemList(container, roleItem, roles, (node, role) =>
    node.getComponent(RoleItem)!.updateView(role, options),
  );
}

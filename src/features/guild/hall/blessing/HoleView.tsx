import { piece } from '#art/pieces';
import { color } from '#art/theme';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Box, Button, Component, type Label, type Node, prefab, Sprite } from '#engine';
import { playOnce } from '#ui/kit/effect';
import { Text } from '#ui/kit/look';
import { shrineArt } from '../art/shrine';
import { UNSEALED } from './effects';

/** The holes stand on an arch over the altar, from left to right. Angles in degrees. */
const ARCH = { from: 205, to: -25, width: 240, height: 160 };

/** One hole, with its level. */
export class HoleView extends Component {
  select!: Node;
  icon!: Sprite;
  gray!: Node;
  level!: Label;
  spine!: Node;
  private _shown: { readonly id: number; readonly isOpen: boolean } | undefined;

  place(index: number, count: number): void {
    const share = count > 1 ? index / (count - 1) : 0.5;
    const angle = ((ARCH.from + share * (ARCH.to - ARCH.from)) * Math.PI) / 180;
    this.node.x = Math.round(ARCH.width * Math.cos(angle));
    this.node.y = Math.round(ARCH.height * Math.sin(angle));
  }

  show(row: tpl.GuildWishV2Tpl, isSelected: boolean, onTap: () => void): void {
    const id = row.id();
    const isOpen = dal.guildWishV2.getIsOpenById(id);
    if (this._shown?.id === id && this._shown.isOpen !== isOpen) playOnce(this.spine, ...UNSEALED);
    this._shown = { id, isOpen };
    this.select.active = isSelected;
    this.icon.path = PathConfig.Img_skillIcon.setValues(row.iconId());
    this.icon.grayscale = !isOpen;
    this.gray.active = !isOpen;
    this.level.text = `${dal.guildWishV2.getGuildWishHoleInfoById(id)?.level ?? 0}/${row.maxLevel()}`;
    this.getComponent(Button)!.onClick = onTap;
  }
}

export const holeView = prefab(HoleView, f => (
  <Box width={96} height={96} add={<Button />}>
    <Sprite name="select" bindNode={f.select} picture={shrineArt.chosen()} />
    <Sprite picture={shrineArt.socket()} />
    <Sprite name="icon" bind={f.icon} width={64} height={64} />
    <Sprite name="gray" bindNode={f.gray} path={piece.mark.lock_gold} width={30} x={32} y={32} />
    <Text
      name="Label"
      bind={f.level}
      y={-48}
      size="small"
      tone="white"
      bold={true}
      wrap={false}
      outlineColor={color.ink}
      outlineWidth={3}
    />
    <Box name="spine" bindNode={f.spine} active={false} />
  </Box>
));

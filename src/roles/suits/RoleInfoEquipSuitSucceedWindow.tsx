import { piece } from '#art/pieces';
import { space } from '#art/theme';
import type { tpl } from '#config/schema';
import { Box, Column, type Node, prefab, Row, Sprite } from '#engine';
import { SpineKit } from '#ui/kit/effect';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { Celebration, Ribbon } from '../breaks/Celebration';
import { SUIT_TITLE } from './art';
import { showSuitAttributes } from './RoleInfoEquipSuitAttrItem';
import { showBadge } from './RoleInfoEquipSuitPanel';

type Suit = tpl.RoleEquipSuitTpl | undefined;

/** Tells of a new suit level, beside the one before. */
export class RoleInfoEquipSuitSucceedWindow extends UIBaseWindow<readonly [before: Suit, after: Suit]> {
  oldGroup!: Node;
  oldBadge!: Sprite;
  oldAttrs!: Node;
  arrow!: Node;
  newBadge!: Sprite;
  newAttrs!: Node;
  titleSpine!: SpineKit;

  protected override initView(): void {
    const [before, after] = this.initData;
    this.oldGroup.active = before !== undefined;
    this.arrow.active = before !== undefined;
    showBadge(this.oldBadge, before);
    showSuitAttributes(this.oldAttrs, before, { active: false, big: true });
    showBadge(this.newBadge, after);
    showSuitAttributes(this.newAttrs, after, { active: true, big: true });
    if (after) this.titleSpine.animationList = [`${after.level()}jdc`, `${after.level()}xunhuan`];
  }
}

const SIDE = 230;

export default prefab(RoleInfoEquipSuitSucceedWindow, f => (
  <Celebration>
    <Ribbon text="#roleInfo.suit.done" />
    <Row gap={space.small} align="start" padding={[50, 0, 60, 0]}>
      <Column bindNode={f.oldGroup} gap={space.large}>
        <Box width={SIDE} height={SIDE}>
          <Sprite bind={f.oldBadge} width={160} height={160} />
        </Box>
        <Column bindNode={f.oldAttrs} gap={space.medium} />
      </Column>
      <Box bindNode={f.arrow} width={48} height={SIDE}>
        <Sprite path={piece.mark.next} height={44} />
      </Box>
      <Column gap={space.large}>
        <Box width={SIDE} height={SIDE}>
          <SpineKit bind={f.titleSpine} path={SUIT_TITLE} isLoop={true} />
          <Sprite bind={f.newBadge} width={SIDE} height={SIDE} />
        </Box>
        <Column bindNode={f.newAttrs} gap={space.medium} />
      </Column>
    </Row>
  </Celebration>
));

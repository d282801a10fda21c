import { piece } from '#art/pieces';
import { space } from '#art/theme';
import type { tpl } from '#config/schema';
import { Box, Column, engine, type Node, prefab, Row, Sprite } from '#engine';
import { ECampType } from '#enums';
import { Arrives, Celebration, Headline, swells } from '#ui/kit/celebration';
import { SpineKit } from '#ui/kit/effect';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { landscapeOf } from '../landscapes';
import { SUIT_TITLE } from './art';
import { showSuitAttributes } from './RoleInfoEquipSuitAttrItem';
import { showBadge } from './RoleInfoEquipSuitPanel';

type Suit = tpl.RoleEquipSuitTpl | undefined;

/** Tells of a new suit level, beside the one before. */
export class RoleInfoEquipSuitSucceedWindow extends UIBaseWindow<readonly [before: Suit, after: Suit]> {
  oldGroup!: Node;
  oldBadge!: Sprite;
  oldAttrs!: Node;
  arrows: Node[] = [];
  newBadge!: Sprite;
  newAttrs!: Node;
  titleSpine!: SpineKit;

  protected override initView(): void {
    const [before, after] = this.initData;
    this.oldGroup.active = before !== undefined;
    this.oldBadge.node.active = before !== undefined;
    for (const arrow of this.arrows) arrow.active = before !== undefined;
    showBadge(this.oldBadge, before);
    showSuitAttributes(this.oldAttrs, before, { active: false, big: true });
    showBadge(this.newBadge, after);
    showSuitAttributes(this.newAttrs, after, { active: true, big: true });
    if (after) this.titleSpine.animationList = [`${after.level()}jdc`, `${after.level()}xunhuan`];
  }
}

const SIDE = 330;
const OLD_SIDE = 130;

export default prefab(RoleInfoEquipSuitSucceedWindow, f => (
  <Celebration
    ground={engine.assets.picture(landscapeOf(ECampType.TAOISM))}
    scene={
      <Row gap={space.small}>
        <Sprite bind={f.oldBadge} width={OLD_SIDE} height={OLD_SIDE} />
        <Sprite bindNode={f.arrows.each} path={piece.mark.next} height={44} />
        <Box width={SIDE} height={SIDE}>
          <SpineKit bind={f.titleSpine} path={SUIT_TITLE} isLoop={true} scale={1.4} />
          <Arrives way={swells}>
            <Sprite bind={f.newBadge} width={SIDE} height={SIDE} />
          </Arrives>
        </Box>
      </Row>
    }
  >
    <Headline text="#roleInfo.suit.done" />
    <Row gap={space.medium} padding={[space.medium, 0, space.large, 0]}>
      <Column bindNode={f.oldGroup} width={240}>
        <Column bindNode={f.oldAttrs} gap={space.medium} />
      </Column>
      <Sprite bindNode={f.arrows.each} path={piece.mark.next} height={30} />
      <Column bindNode={f.newAttrs} width={240} gap={space.medium} />
    </Row>
  </Celebration>
));

/*
 * Shows a small card that describes one stall, placed near the point that was tapped. The maker
 * adds the node to the screen and calls updatePageView once, which fills in the texts, measures
 * and places the card and lets it grow. A full-size layer on top of the card takes the next touch,
 * upon which the card shrinks and destroys its own node.
 */
import { space } from '#art/theme';
import type { tpl } from '#config/schema';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { Column, Component, Fill, type Label, Nested, type Node, prefab, Row, tween, type Vec2 } from '#engine';
import { EActHuaDengStreetGridType as Kind } from '#enums';
import { Text, TipsCard, Title } from '#ui/kit/look';
import { gridItem, type HuaDengStreetGridItem } from './HuaDengStreetGridItem';
import { tipsPlace } from './places';

const SCALE_TIME = 0.15;

interface GridTipsData {
  /** From the middle of the screen. */
  readonly pos: Vec2;
  readonly itemData: tpl.ActHuaDengStreetGridTpl;
}

/** Says what a stall is. Any touch closes it. */
export class HuaDengStreetGridItemTips extends Component {
  closeNode!: Node;
  panel!: Node;
  stall!: HuaDengStreetGridItem;
  title!: Label;
  level!: Label;
  desc!: Label;

  updatePageView({ pos, itemData }: GridTipsData): void {
    const kind = itemData.type();
    // Award stalls are described by the id of their first reward, other stalls by their kind. A
    // reward with id 12 reads hua.deng.street.grid.12.title.
    const key = `hua.deng.street.grid.${kind === Kind.AWARD ? itemData.reward(0)?.id() : kind}`;
    this.stall.show(itemData);
    this.title.text = Locale(`${key}.title`);
    this.desc.text = Locale(`${key}.desc`);
    this.level.node.active = kind === Kind.AWARD || kind === Kind.STAR;
    this.level.text = LocaleFormat(
      `huaDengStreet.${itemData.nextLevel() > 0 ? 'level' : 'topLevel'}`,
      itemData.level(),
    );

    // The texts set above decide the height of the card, and tipsPlace needs that size, so the
    // layout cannot wait for the next frame.
    this.panel.layoutNow();
    // A card 200 high about a point at y 0 goes to y 230. For a point at y 400 there is no
    // headroom left, and it stays at 400. With a width of 450, x is kept within 95 of the middle.
    this.panel.position = tipsPlace(pos, this.panel.size);
    this.panel.scale = 0;
    tween(this.panel).to(SCALE_TIME, { scale: 1 }).start();
    this.closeNode.on('touchStart', this.close, this);
  }

  private close(): void {
    // Unhooked first, so that another touch while the card shrinks does not start a second tween
    // and destroy the node twice.
    this.closeNode.off('touchStart', this.close, this);
    tween(this.panel)
      .to(SCALE_TIME, { scale: 0 })
      .call(() => this.node.destroy())
      .start();
  }
}

export const gridTips = prefab(HuaDengStreetGridItemTips, f => (
  <Fill name="GridTips">
    <TipsCard bindNode={f.panel} width={450} padding={24}>
      <Row gap={space.small}>
        <Nested of={gridItem} bind={f.stall} />
        <Column grow={1} gap={space.tight}>
          <Title bind={f.title} size="heading" tone="light" />
          <Text bind={f.desc} size="small" tone="white" wrap={true} />
          <Text bind={f.level} size="tiny" tone="light" />
        </Column>
      </Row>
    </TipsCard>
    <Fill bindNode={f.closeNode} />
  </Fill>
));

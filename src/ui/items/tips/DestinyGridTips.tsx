/*
 * Fills a floating card with one destiny grid and puts it into the middle of the screen. Its
 * values come in as a plain object, and the names, stars, attributes and suit are looked up in the
 * tables through dal. The static entry makes the card, lets three private steps each fill a part
 * of it, and only then hands it to the base class, which replaces an open card and lays this one
 * out. The attribute and suit columns hide themselves when there is nothing to put into them.
 */
import { color, qualityShades, space, textSize } from '#art/theme';
import { ItemIconParamsInfo } from '#config/values';
import { dal } from '#core/dal';
import { Locale, LocaleDesc, LocaleFormat } from '#core/text/Locale';
import { Column, Fill, type Label, type Node, prefab, RichText, Row } from '#engine';
import { EAttributeType, EHeadResType } from '#enums';
import type { DestinyGridInfo } from '#roles/records';
import type { Grid as GridValues } from '#roles/rules/grids';
import { Dimming, Divider, Text, TipsCard, Title } from '#ui/kit/look';
import { Icon, type ItemIcon } from '../icon';
import { showAttributes } from './equip/attributeLines';
import { FloatingTips } from './FloatingTips';

/** The plain values of a grid, so that a preview needs no record of the roles. */
type Grid = GridValues & Pick<DestinyGridInfo, 'instanceId' | 'roleId' | 'isStrategy'>;

/** A destiny grid apart from any role: its attributes and what its suit gives. */
export class DestinyGridTips extends FloatingTips {
  itemIcon!: ItemIcon;
  gridName!: Label;
  place!: Label;
  level!: Label;
  attributes!: Node;
  suit!: Node;
  suitName!: Label;
  suitDesc!: RichText;
  desc!: Label;

  /**
   * Passes no place to showAt, so the card stays where its layout puts it. Filling comes first,
   * because showAt lays the node out as soon as it is on the layer.
   */
  static show({ destinyGridInfo }: { readonly destinyGridInfo: Grid }): void {
    const tips = destinyGridTips.make();
    tips.showHead(destinyGridInfo);
    tips.showAttributes(destinyGridInfo);
    tips.showSuit(destinyGridInfo);
    tips.showAt();
  }

  /**
   * The name, story and place come from the item built here, while the quality, stars and level
   * come from the grid that was passed in.
   */
  private showHead(grid: Grid): void {
    const roleDestinyGridOptions = { destinyGridInfo: grid };
    const item = new ItemIconParamsInfo(EHeadResType.GOODS, grid.id, 1, { roleDestinyGridOptions });
    this.itemIcon.updateView(item);
    this.gridName.text = item.name;
    this.gridName.color = qualityShades(grid.quality).light;
    this.desc.text = item.description;
    // A thing without a row of its own falls back to position 0 here instead of failing on the
    // missing link.
    const place = dal.destinyGrid.getWordByPos(item.toItem?.destinyGrid()?.pos() ?? 0);
    this.place.text = LocaleFormat('tips.gridPlace', place, dal.destinyGrid.getStarLevelByQuality(grid.quality));
    // The whole line goes for a strategy grid, whose level is therefore never seen, although the
    // text is still written.
    this.level.node.active = !grid.isStrategy;
    this.level.text = `${Locale('equip_game_154')}：${grid.level}`;
  }

  private showAttributes({ id, mainId, level, awakenLevel, extraAttrIds }: Grid): void {
    // The main attribute depends on both the level and the awakening level; the extra ones below
    // are found by their id alone.
    const main = dal.destinyGrid.getAttrInfoByIdAndLevel(id, mainId, level, awakenLevel);
    const extras = extraAttrIds.map(extra => dal.tploader.destinyGridExtraTpl.getAttrInfoById(extra));
    // Entries of type NONE would give empty lines. A main attribute of NONE with two real extras
    // leaves two lines; with no extras the list is empty and the column is hidden.
    const attributes = [main, ...extras].filter(one => one.id !== EAttributeType.NONE);
    this.attributes.active = attributes.length > 0;
    // The bare name is the imported function, not this method, which could only be reached through
    // "this".
    showAttributes(this.attributes, attributes);
  }

  /**
   * The suit is found in two steps: the grid's row gives the suit id, and that id with the quality
   * picks the row of the suit. Without such a row the column is hidden and its labels stay
   * untouched.
   */
  private showSuit({ id, quality }: Grid): void {
    const { destinyGridTpl, destinyGridSuitTpl } = dal.tploader;
    const suit = destinyGridSuitTpl.getConfigBySuitIdAndQuality(destinyGridTpl.getDestinyGridTpl(id).suitId(), quality);
    this.suit.active = Boolean(suit);
    if (!suit) return;
    this.suitName.text = LocaleFormat('tips.gridSuit', LocaleDesc(suit.suitName()), suit.number());
    this.suitDesc.text = LocaleDesc(suit.des());
  }
}

export const destinyGridTips = prefab(DestinyGridTips, f => (
  <Fill>
    <Dimming />
    <TipsCard bindNode={f.panel} width={460}>
      <Row gap={space.medium}>
        <Icon bind={f.itemIcon} scale={0.8} />
        <Column grow={1} gap={2}>
          <Title bind={f.gridName} size="heading" />
          <Text bind={f.place} size="small" tone="light" />
          <Text bind={f.level} size="small" tone="light" />
        </Column>
      </Row>
      <Divider />
      <Column bindNode={f.attributes} gap={space.tight} />
      <Column bindNode={f.suit} gap={space.tight}>
        <Text bind={f.suitName} tone="light" bold={true} />
        <RichText bind={f.suitDesc} fontSize={textSize.body} color={color.paper} lineHeight={30} />
      </Column>
      <Text bind={f.desc} size="small" color={color.paperEdge} lineHeight={28} />
    </TipsCard>
  </Fill>
));

import { ticket } from '#art/dress/lists';
import { space } from '#art/theme';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { AttrInfo } from '#config/values';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Column, type Label, Nested, type Node, prefab, Row } from '#engine';
import { type DesignationIcon, designationIcon } from '#ui/items/boxes/DesignationIcon';
import { ListView, ListViewItem } from '#ui/kit/list';
import { Dressed, ListRow, Popup, Text, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';

/** All seasons award the same honors. */
const ANY_SEASON = 1;

/** A line for each attribute. */
const bonusText = (attributes: readonly { id(): number; value(): number }[]): string =>
  attributes
    .map(attribute => new AttrInfo(attribute.id(), attribute.value()))
    .map(({ name, valueStr }) => `${name}+${valueStr}`)
    .join('\n');

export class GodFightSeasonHonorItem extends ListViewItem<tpl.GodFightRewardTpl> {
  desc!: Label;
  frameArea!: Node;
  frame!: PlayerHead;
  headAdd!: Label;
  titleSprite!: DesignationIcon;
  titleAdd!: Label;

  override OnInitItem(rows: readonly tpl.GodFightRewardTpl[]): void {
    const { headTpl, designationTpl } = dal.tploader;
    const row = rows[this._index];
    const frame = row.heaId() > 0 ? headTpl.getHeadTplDataById(row.heaId()) : undefined;
    this.desc.text = Locale(`GodFightHonor${this._index}`);
    this.frameArea.active = Boolean(frame);
    if (frame) {
      this.frame.showOnlyFrame(frame.id());
      this.headAdd.text = bonusText(elements(frame, 'attribute'));
    }
    this.titleSprite.showView(row.titleId());
    this.titleAdd.text = bonusText(elements(designationTpl.getDesignationById(row.titleId()), 'attr'));
  }
}

const honorItem = prefab(GodFightSeasonHonorItem, f => (
  <ListRow width={490} height={226}>
    <Column grow={1} align="center" gap={space.tight}>
      <Title bind={f.desc} size="body" tone="gold" />
      <Row gap={space.large} align="start">
        <Column align="center">
          <Row height={96}>
            <Nested of={designationIcon} bind={f.titleSprite} />
          </Row>
          <Text bind={f.titleAdd} tone="jade" bold={true} align="center" />
        </Column>
        <Column bindNode={f.frameArea} align="center">
          <Nested of={playerHead} bind={f.frame} />
          <Text bind={f.headAdd} tone="jade" bold={true} align="center" />
        </Column>
      </Row>
    </Column>
  </ListRow>
));

/** The titles and head frames that a season awards. */
export class GodFightSeasonHonorWindow extends UIBaseWindow {
  listView!: ListView<tpl.GodFightRewardTpl>;

  protected override initView(): void {
    const rows = dal.tploader.godFightReward.getRewardList(0, ANY_SEASON);
    const honors = rows.filter(row => row.titleId() > 0 || row.heaId() > 0);
    this.listView.InitWithNum(honors.length, honors);
  }
}

export default prefab(GodFightSeasonHonorWindow, f => (
  <Popup add={<Dressed dress={ticket} />} title="#godFight.honorsTitle" width={590}>
    <ListView name="Honors" bind={f.listView} m_CellGameObject={honorItem} height={690} />
  </Popup>
));

import { space } from '#art/theme';
import { FormatCommonNum } from '#core/text/FormatCommonNum';
import { Column, type Label, Nested, type Node, prefab, Row, type Sprite } from '#engine';
import type { ExorcismMemberInfo } from '#protocol/exorcism';
import { roleIcon } from '#roles/views/roleIcon';
import { updateItemIconList } from '#ui/items/icon';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, Text } from '#ui/kit/look';
import { type PlaceMark, placeMark } from '#ui/people/PlaceMark';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { groundOfPlace } from '#ui/people/RankRow';
import { headOf } from '../shown';

const ICON_SCALE = 0.45;

/** A member's damage, and the line-up of his better fight. */
export class ExorcismDamageRankItem extends ListViewItem<ExorcismMemberInfo> {
  ground!: Sprite;
  mark!: PlaceMark;
  head!: PlayerHead;
  nameLabel!: Label;
  damageLabel!: Label;
  teamNode!: Node;

  override OnInitItem(records: readonly ExorcismMemberInfo[]): void {
    const record = records[this._index];
    const place = this._index + 1;
    const icons = record.roles.map(({ roleId, quality, level }) =>
      roleIcon(roleId, { quality, level, canTouch: true, scale: ICON_SCALE }),
    );
    this.ground.path = groundOfPlace(place, false);
    this.mark.show(place);
    this.head.updateView(headOf(record));
    this.nameLabel.text = record.nick;
    this.damageLabel.text = FormatCommonNum(record.totalHurt);
    updateItemIconList(this.teamNode, icons);
  }
}

export const damageRankItem = prefab(ExorcismDamageRankItem, f => (
  <ListRow bindGround={f.ground} width={516} height={120} gap={4} padding={[0, 16, 4, 10]}>
    <Nested of={placeMark} bind={f.mark} />
    <Nested of={playerHead} bind={f.head} />
    <Column grow={1} gap={space.tight}>
      <Row gap={space.tight}>
        <Text bind={f.nameLabel} bold={true} grow={1} height={30} wrap={false} overflow="shrink" />
        <Text name="Damage" bind={f.damageLabel} tone="cinnabar" bold={true} wrap={false} />
      </Row>
      <Row name="Team" bindNode={f.teamNode} gap={3} height={52} />
    </Column>
  </ListRow>
));

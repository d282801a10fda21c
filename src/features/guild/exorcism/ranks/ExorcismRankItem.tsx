import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { FormatCommonNum } from '#core/text/FormatCommonNum';
import { Locale } from '#core/text/Locale';
import { type Label, Nested, prefab, type Sprite } from '#engine';
import type { ExorcismRankInfo } from '#protocol/exorcism';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, Text, Title } from '#ui/kit/look';
import { type PlaceMark, placeMark } from '#ui/people/PlaceMark';
import { groundOfPlace } from '#ui/people/RankRow';

/** A guild and its damage: the cell of the list, or with `showOwn` the line below it. */
export class ExorcismRankItem extends ListViewItem<ExorcismRankInfo> {
  ground!: Sprite;
  mark!: PlaceMark;
  nameLabel!: Label;
  damageLabel!: Label;

  override OnInitItem(entries: readonly ExorcismRankInfo[]): void {
    const entry = entries[this._index];
    this.show(entry);
    this.ground.path = groundOfPlace(entry.rank, false);
  }

  showOwn(entry: ExorcismRankInfo | null): void {
    this.node.active = entry !== null;
    if (entry) this.show(entry);
    this.ground.path = piece.row.own;
  }

  private show({ rank, info, value }: ExorcismRankInfo): void {
    this.mark.show(rank, Locale('lunjianfeng_noRank'));
    this.nameLabel.text = info?.guild?.name ?? '';
    this.damageLabel.text = FormatCommonNum(value);
  }
}

export const exorcismRankItem = prefab(ExorcismRankItem, f => (
  <ListRow bindGround={f.ground} width={516} height={88} gap={space.small} padding={[0, 22, 4, 14]}>
    <Nested of={placeMark} bind={f.mark} />
    <Title bind={f.nameLabel} size="body" grow={1} wrap={false} overflow="shrink" />
    <Text text="#exorcism.damage" size="tiny" tone="soft" />
    <Text name="Damage" bind={f.damageLabel} tone="cinnabar" bold={true} wrap={false} />
  </ListRow>
));

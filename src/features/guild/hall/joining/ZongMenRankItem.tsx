import { space } from '#art/theme';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { Column, type Label, Nested, prefab, Row, type Sprite } from '#engine';
import type { GuildBriefInfo } from '#protocol/guild';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, Text } from '#ui/kit/look';
import { type PlaceMark, placeMark } from '#ui/people/PlaceMark';
import { type PowerBadge, powerBadge } from '#ui/people/PowerBadge';
import { groundOfPlace } from '#ui/people/RankRow';
import { type BannerView, GuildBanner } from '../banner/BannerView';
import type { GuildSide } from '../GuildSide';
import { Line } from '../parts';
import { openGuildCard } from './openGuildCard';

/** A guild's place among those of the realm. */
export class ZongMenMenberItem extends ListViewItem<GuildBriefInfo, GuildSide> {
  ground!: Sprite;
  mark!: PlaceMark;
  banner!: BannerView;
  guildName!: Label;
  power!: PowerBadge;
  level!: Label;
  members!: Label;
  private _open: (() => void) | undefined;

  override OnInitItem(entries: readonly GuildBriefInfo[], side: GuildSide): void {
    const entry = entries[this._index];
    this.ground.path = groundOfPlace(entry.rank, entry.guildId === side.record?.guildId);
    this.mark.show(entry.rank, Locale('lunjianfeng_noRank'));
    this.banner.show(entry.bannerId);
    this.guildName.text = entry.name;
    this.power.show(entry.power);
    this.level.text = LocaleFormat('common_LV', entry.level);
    this.members.text = side.crewText(entry);
    this._open = () => openGuildCard(entry, side, false);
  }

  override handleTouchEnd(): void {
    this._open?.();
  }
}

export const rankItem = prefab(ZongMenMenberItem, f => (
  <ListRow bindGround={f.ground} gap={space.small} padding={[0, 22, 4, 14]}>
    <Nested of={placeMark} bind={f.mark} />
    <GuildBanner bind={f.banner} size={96} />
    <Column grow={1} gap={space.tight}>
      <Line bind={f.guildName} size="heading" bold={true} height={34} />
      <Row>
        <Nested of={powerBadge} bind={f.power} />
      </Row>
    </Column>
    <Column width={90} gap={space.tight} align="center">
      <Text bind={f.level} tone="gold" bold={true} />
      <Text bind={f.members} size="small" tone="soft" />
    </Column>
  </ListRow>
));

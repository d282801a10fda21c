import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Column, type Label, Nested, prefab, Sprite } from '#engine';
import type { LjtGuildRankInfo } from '#protocol/lunjiantai';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, Text, Title } from '#ui/kit/look';
import { type PlaceMark, placeMark } from '#ui/people/PlaceMark';
import { type PowerBadge, powerBadge } from '#ui/people/PowerBadge';
import { groundOfPlace } from '#ui/people/RankRow';
import { type BannerView, GuildBanner } from '../../hall/banner/BannerView';
import { gradeIcon, gradeName } from '../shown';

/** A guild and its grade: the cell of the list, or the line below it. */
export class LunjiantaiRankItem extends ListViewItem<LjtGuildRankInfo> {
  ground!: Sprite;
  mark!: PlaceMark;
  banner!: BannerView;
  nameLabel!: Label;
  power!: PowerBadge;
  gradeSp!: Sprite;
  gradeLabel!: Label;
  scoreLabel!: Label;

  override OnInitItem(entries: readonly LjtGuildRankInfo[]): void {
    this.init(entries[this._index]);
  }

  init({ rank, value, info }: LjtGuildRankInfo, isOwn = false): void {
    const grade = dal.lunjiantai.getStageByScore(value);
    const { name = '', power = 0, bannerId = '' } = info?.guild ?? {};
    this.ground.path = isOwn ? piece.row.own : groundOfPlace(rank, false);
    this.mark.show(rank, Locale('lunjianfeng_noRank'));
    this.banner.show(bannerId);
    this.nameLabel.text = name;
    this.power.show(power);
    this.gradeSp.path = gradeIcon(grade);
    this.gradeLabel.text = gradeName(grade);
    this.scoreLabel.text = String(value);
  }
}

export const rankItem = prefab(LunjiantaiRankItem, f => (
  <ListRow bindGround={f.ground} width={516} height={104} gap={space.tight} padding={[0, 18, 4, 14]}>
    <Nested of={placeMark} bind={f.mark} />
    <GuildBanner bind={f.banner} size={76} />
    <Column grow={1} gap={2} align="start">
      <Title bind={f.nameLabel} size="body" width={190} wrap={false} overflow="shrink" />
      <Nested of={powerBadge} bind={f.power} />
    </Column>
    <Sprite bind={f.gradeSp} width={56} height={56} />
    <Column width={68} align="center">
      <Title bind={f.gradeLabel} size="small" wrap={false} />
      <Text name="Points" bind={f.scoreLabel} size="small" tone="cinnabar" bold={true} wrap={false} />
    </Column>
  </ListRow>
));

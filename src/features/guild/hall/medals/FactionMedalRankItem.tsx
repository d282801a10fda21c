import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Locale } from '#core/text/Locale';
import { Box, Column, type Label, Nested, type Node, prefab, Sprite } from '#engine';
import { ERankChange } from '#enums';
import type { RankV2Entry } from '#protocol/rankV2';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, Text } from '#ui/kit/look';
import { isSelf } from '#ui/people/isSelf';
import { type PlaceMark, placeMark } from '#ui/people/PlaceMark';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { groundOfPlace } from '#ui/people/RankRow';
import { Line } from '../parts';
import { EMedal } from '../rules/medals';

export const CHANGE_WIDTH = 70;
export const VALUE_WIDTH = 104;

function valueText(medal: EMedal, value: number): string {
  if (medal !== EMedal.STAGES) return String(value);
  return (value > 0 && dal.tploader.stageDataTpl.getStageDataTpl(value)?.stagename()) || '0';
}

/** What a member, or a former one, has given to a medal. */
export class FactionMedalRankItem extends ListViewItem<RankV2Entry, EMedal> {
  ground!: Sprite;
  mark!: PlaceMark;
  head!: PlayerHead;
  playerName!: Label;
  post!: Sprite;
  change!: Sprite;
  stay!: Node;
  value!: Label;

  override OnInitItem(entries: readonly RankV2Entry[], medal: EMedal): void {
    const entry = entries[this._index];
    this.init(entry, medal);
    this.ground.path = groundOfPlace(entry.rank, isSelf(entry.id));
  }

  /** Without an entry it shows the player, with no place. */
  init(entry: RankV2Entry | null | undefined, medal: EMedal): void {
    const { rank = 0, value = 0, change = ERankChange.NONE } = entry ?? {};
    const player = entry?.info?.player ?? dal.session.playerInfo;
    const member = player ? dal.guild.getMemberInfo(player.playerId) : undefined;
    this.mark.show(rank, Locale('xianrenyiji_game_115'));
    this.head.showWithCard(player);
    this.playerName.text = player?.name ?? '';
    this.post.node.active = member !== undefined;
    if (member) this.post.path = PathConfig.Zong_Men_Post.setValues(member.competence);
    this.change.node.active = change !== ERankChange.NONE;
    this.change.path = change === ERankChange.UP ? piece.mark.up : piece.mark.down;
    this.stay.active = change === ERankChange.NONE;
    this.value.text = valueText(medal, value);
  }
}

export const medalRankItem = prefab(FactionMedalRankItem, f => (
  <ListRow kind="own" bindGround={f.ground} gap={space.small} padding={[0, 18, 4, 14]}>
    <Nested of={placeMark} bind={f.mark} />
    <Nested of={playerHead} name="BtnHead" bind={f.head} />
    <Column grow={1} gap={space.tight} align="start">
      <Line bind={f.playerName} bold={true} width={168} />
      <Sprite name="Post" bind={f.post} height={30} />
    </Column>
    <Box width={CHANGE_WIDTH} height={40}>
      <Sprite bind={f.change} height={28} />
      <Text bindNode={f.stay} text="—" tone="faint" />
    </Box>
    <Line
      name="Value"
      bind={f.value}
      size="heading"
      tone="cinnabar"
      bold={true}
      width={VALUE_WIDTH}
      height={40}
      align="center"
    />
  </ListRow>
));

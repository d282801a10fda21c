import { space } from '#art/theme';
import { dal } from '#core/dal';
import { FormatResValue } from '#core/text/FormatCommonNum';
import { Locale } from '#core/text/Locale';
import { Column, type Label, Nested, type Node, prefab, Row, type Sprite } from '#engine';
import { EFightType } from '#enums';
import type { KunlunRankInfo } from '#protocol/kunlun';
import { roleIcon } from '#roles/views/roleIcon';
import { updateItemIconList } from '#ui/items/icon';
import { Alert } from '#ui/kit/alert';
import type { MeskButton } from '#ui/kit/button/MeskButton';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, SmallButton, Text } from '#ui/kit/look';
import { type PlaceMark, placeMark } from '#ui/people/PlaceMark';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { groundOfPlace } from '#ui/people/RankRow';

const ICON_SCALE = 0.42;
export const NO_RECORD = '0';

function replay(recordId: string): void {
  if (recordId) dal.battle.replayBattleRecord(EFightType.KLZD, recordId);
  else Alert.show(Locale('暂未战斗记录'));
}

/** A member's damage, and his best fight: the cell of the list, or the own line below it. */
export class KunLunDamageRankItem extends ListViewItem<KunlunRankInfo> {
  ground!: Sprite;
  mark!: PlaceMark;
  head!: PlayerHead;
  nameLabel!: Label;
  damage!: Label;
  team!: Node;
  replayBtn!: MeskButton;

  override OnInitItem(entries: readonly KunlunRankInfo[]): void {
    this.updateItemData(entries[this._index]);
  }

  updateItemData(entry: KunlunRankInfo): void {
    const { rank, playerId, name, hurt, rolelist, recordId } = entry;
    const icons = rolelist.map(({ roleId, quality, level }) =>
      roleIcon(roleId, { quality, level, canTouch: true, scale: ICON_SCALE }),
    );
    this.ground.path = groundOfPlace(rank, playerId === dal.session.playerId);
    this.mark.show(rank);
    this.head.showWithCard(entry);
    this.nameLabel.text = name;
    this.damage.text = FormatResValue(hurt);
    updateItemIconList(this.team, icons);
    this.replayBtn.node.active = recordId !== NO_RECORD;
    this.replayBtn.button.onClick = () => replay(recordId);
  }
}

export const kunLunRankItem = prefab(KunLunDamageRankItem, f => (
  <ListRow bindGround={f.ground} height={108} gap={4} padding={[0, 16, 4, 10]}>
    <Nested of={placeMark} bind={f.mark} />
    <Nested of={playerHead} name="BtnHead" bind={f.head} />
    <Column grow={1} gap={2}>
      <Row gap={space.tight}>
        <Text bind={f.nameLabel} bold={true} grow={1} height={30} wrap={false} overflow="shrink" />
        <Text text="#demonBoss.damage" size="tiny" tone="soft" />
        <Text name="Damage" bind={f.damage} tone="cinnabar" bold={true} wrap={false} />
      </Row>
      <Row height={52}>
        <Row name="Team" bindNode={f.team} gap={2} grow={1} />
        <SmallButton name="BtnReplay" bind={f.replayBtn} text="#record.replay" width={92} />
      </Row>
    </Column>
  </ListRow>
));

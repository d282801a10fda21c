import { space } from '#art/theme';
import { dal } from '#core/dal';
import { FormatResValue } from '#core/text/FormatCommonNum';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { Column, type Label, type Node, prefab, Row } from '#engine';
import type { EFightType } from '#enums';
import { Alert } from '#ui/kit/alert';
import type { MeskButton } from '#ui/kit/button/MeskButton';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, SmallButton, Text, Title } from '#ui/kit/look';
import { showHeads } from '#ui/people/teamHeads';
import { ownTeam } from '../roleIcons';

export interface DamageRecord {
  readonly hurt: number;
  readonly roleList: readonly { readonly instanceId: number }[];
  /** "0" when there is nothing to replay. */
  readonly recordId: string;
}

/** One of the player's own fights for damage. */
export class DemonBossRecordItem extends ListViewItem<DamageRecord, EFightType> {
  title!: Label;
  hurt!: Label;
  content!: Node;
  replayBtn!: MeskButton;

  override OnInitItem(records: readonly DamageRecord[], fightType: EFightType): void {
    const { hurt, roleList, recordId } = records[this._index];
    const roleIds = roleList.map(role => role.instanceId);
    this.title.text = LocaleFormat('fight_record_title', this._index + 1);
    this.hurt.text = FormatResValue(hurt);
    showHeads(this.content, ownTeam(roleIds), { scale: 0.6 });
    this.replayBtn.button.onClick = () => {
      if (Number(recordId)) dal.battle.replayBattleRecord(fightType, recordId);
      else Alert.show(Locale('demonBoss.noRecord'));
    };
  }
}

export const damageRecordItem = prefab(DemonBossRecordItem, f => (
  <ListRow width={516} height={156}>
    <Column grow={1} gap={space.tight}>
      <Row gap={space.small}>
        <Title bind={f.title} size="body" tone="gold" wrap={false} />
        <Text text="#demonBoss.damage" size="small" tone="soft" />
        <Text bind={f.hurt} tone="cinnabar" bold={true} grow={1} />
        <SmallButton name="BtnReplay" bind={f.replayBtn} text="#record.replay" width={112} />
      </Row>
      <Row bindNode={f.content} gap={space.small} height={68} />
    </Column>
  </ListRow>
));

import { space } from '#art/theme';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Column, type Label, type Node, prefab, Row, Sprite } from '#engine';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, Tag, Text, Title } from '#ui/kit/look';
import { groundOfPlace } from '#ui/people/RankRow';
import { gradeIcon, gradeName } from '../shown';

/** The prize of a grade. The rows go from the highest down, so a row's place tells its grade. */
export class LunjiantaiResultRewardItem extends ListViewItem<tpl.LunjiantaiAwardTpl> {
  rankBgSp!: Sprite;
  rankSp!: Sprite;
  nameLabel!: Label;
  scoreLabel!: Label;
  nowMark!: Node;
  rewards!: RewardRow;

  override OnInitItem(rows: readonly tpl.LunjiantaiAwardTpl[]): void {
    const grade = rows.length - this._index;
    const needed = dal.tploader.lunjiantaiDwTpl.getTplByStage(grade)?.needScore() ?? 0;
    this.rankBgSp.path = groundOfPlace(this._index + 1, false);
    this.rankSp.path = gradeIcon(grade);
    this.nameLabel.text = gradeName(grade);
    this.scoreLabel.text = `${Locale('wendingsanjing_game_130')} ${needed}`;
    this.nowMark.active = grade === dal.lunjiantai.ownGrade;
    this.rewards.show(elements(rows[this._index], 'reward'));
  }
}

export const resultRewardItem = prefab(LunjiantaiResultRewardItem, f => (
  <ListRow bindGround={f.rankBgSp} width={516} height={96} gap={space.small}>
    <Sprite bind={f.rankSp} width={68} height={68} />
    <Column grow={1}>
      <Row gap={space.tight}>
        <Title bind={f.nameLabel} size="heading" wrap={false} />
        <Tag name="Now" bindNode={f.nowMark} text="#lunjiantai.reward.result.now" />
      </Row>
      <Text bind={f.scoreLabel} size="tiny" tone="soft" wrap={false} />
    </Column>
    <Rewards bind={f.rewards} scale={0.6} width={220} justify="end" />
  </ListRow>
));

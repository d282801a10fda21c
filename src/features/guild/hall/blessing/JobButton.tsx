import { piece } from '#art/pieces';
import { color } from '#art/theme';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { LocaleFormat } from '#core/text/Locale';
import { getRoleOutlineName } from '#core/text/roleNames';
import { Button, Column, Component, type Label, type Node, prefab, Row, Sprite } from '#engine';
import type { EGuildWishType, EOutlineType } from '#enums';
import { Text } from '#ui/kit/look';

/** A profession, with the sum of its holes' levels. */
export class JobButton extends Component {
  ground!: Sprite;
  icon!: Sprite;
  jobName!: Label;
  level!: Label;
  suo!: Node;

  show(type: EGuildWishType, job: EOutlineType, isSelected: boolean, onTap: () => void): void {
    const { shrine } = dal.guildWishV2;
    this.ground.path = isSelected ? piece.row.selected : piece.row.dark;
    this.icon.path = PathConfig.Img_outlineIcon.setValues(job);
    this.jobName.text = getRoleOutlineName(job);
    this.level.text = LocaleFormat('common_LV', shrine.totalLevel(type, job));
    for (const label of [this.jobName, this.level]) label.color = isSelected ? color.ink : color.paper;
    this.suo.active = !shrine.isInForce(type, job);
    this.getComponent(Button)!.onClick = onTap;
  }
}

export const jobButton = prefab(JobButton, f => (
  <Column width={114} height={84} align="center" justify="center" add={[<Sprite bind={f.ground} />, <Button />]}>
    <Row gap={4}>
      <Sprite bind={f.icon} width={34} height={34} />
      <Text bind={f.jobName} size="small" bold={true} wrap={false} />
    </Row>
    <Text bind={f.level} size="tiny" wrap={false} />
    <Sprite name="suo" bindNode={f.suo} path={piece.mark.lock_gold} width={24} right={0} top={-4} />
  </Column>
));

import { piece } from '#art/pieces';
import { PathConfig } from '#core/PathConfig';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Button, Component, type Label, type Node, prefab, Row, Sprite } from '#engine';
import { Alert } from '#ui/kit/alert';
import { Text } from '#ui/kit/look';
import { type Candidate, campSlots, countOfQuality, type Demand } from '../rules';

interface Requirement {
  readonly icon: string;
  /** Language key of the quality or the camp. */
  readonly name: string;
  readonly num: number;
  readonly isFinish: boolean;
  /** Only of the quality. */
  readonly count?: number;
}

/** One thing that an errand asks for. A tap spells it out. */
export class AdventureNewsCampItem extends Component {
  icon!: Sprite;
  tick!: Node;
  count!: Label;
  button!: Button;

  updateView({ icon, name, num, isFinish, count }: Requirement): void {
    this.icon.path = icon;
    this.tick.active = isFinish;
    this.count.node.active = count !== undefined;
    this.count.text = `${count}/${num}`;
    this.button.onClick = () => Alert.show(LocaleFormat('adventure.needs', num, Locale(name)));
  }
}

const campItem = prefab(AdventureNewsCampItem, f => (
  <Row height={60} gap={4} add={<Button bind={f.button} />}>
    <Sprite bind={f.icon} height={56} />
    <Text bind={f.count} size="small" bold={true} wrap={false} />
    <Sprite name="Tick" bindNode={f.tick} path={piece.mark.check} width={30} right={-12} top={-6} />
  </Row>
));

export function showRequirements(row: Node, demand: Demand, picked: readonly Candidate[]): void {
  const count = countOfQuality(picked, demand);
  const quality: Requirement = {
    icon: PathConfig.Img_Quality.setValues(demand.quality),
    name: `RoleQualityStr.${demand.quality}`,
    num: demand.count,
    isFinish: count >= demand.count,
    count,
  };
  const camps = campSlots(picked, demand).map(({ camp, isMet }) => ({
    icon: PathConfig.Img_campIcon.setValues(camp),
    name: `RoleTypeStr.${camp}`,
    num: demand.camps.filter(other => other === camp).length,
    isFinish: isMet,
  }));
  UpdateLayoutItemList(row, campItem, [quality, ...camps], (node, requirement) =>
    node.getComponent(AdventureNewsCampItem)!.updateView(requirement),
  );
}

import { space } from '#art/theme';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { LocaleDesc } from '#core/text/Locale';
import { Button, Column, Component, type Label, type Node, prefab, Row, Sprite } from '#engine';
import { Badge, Progress, Title } from '#ui/kit/look';
import type { ProgressBarComp } from '#ui/kit/widgets';
import { stageArt } from '../../art';
import { eraImage } from '../art';

/** Somebody whose journey can be walked, and how much of it has been found. */
export class EraTabListCell extends Component {
  button!: Button;
  icon!: Sprite;
  bar!: ProgressBarComp;
  characName!: Label;
  redPoint!: Node;

  updateItemData(character: tpl.EraCharacterTpl): void {
    const id = character.characterId();
    this.icon.path = eraImage(character.tabsBg());
    this.node.grayscale = !dal.era.checkCharacterIsOpen(id);
    this.bar.showCount(dal.era.getCharacterBox(id), dal.tploader.eraStageReward.getCharacterBoxTotal(id).length);
    this.characName.text = LocaleDesc(character.charaterName());
    this.redPoint.active = dal.redPoint.redPointEra.checkCharacterRedPoint(id);
  }
}

export const eraTabListCell = prefab(EraTabListCell, f => (
  <Row
    height={88}
    gap={space.tight}
    padding={[0, 18, 0, 8]}
    add={[<Sprite picture={stageArt.silk()} />, <Button bind={f.button} />]}
  >
    <Sprite bind={f.icon} width={80} height={80} />
    <Column gap={space.tight}>
      <Title bind={f.characName} size="heading" tone="light" />
      <Progress bind={f.bar} width={260} color="gold" text="own" />
    </Column>
    <Badge bindNode={f.redPoint} />
  </Row>
));

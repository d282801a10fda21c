import { glyphPicture } from '#art/glyphPicture';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Button, Component, type Label, prefab, Row, Sprite } from '#engine';
import { EWindowType } from '#enums';
import { ESoundType } from '#ui/kit/ESoundType';
import { Text, Title } from '#ui/kit/look';
import { playSound } from '#ui/kit/playSound';
import { WindowKit } from '#ui/kit/WindowKit';
import { Glass } from '../hud/look';
import type { SlgBuildingData } from '../match/SlgBuildingData';
import { EQueue, type Queue } from './queue/queues';

/** How many attack, fight at or defend the tapped building. A tap opens that list. */
export class SlgSpeedElements extends Component {
  button!: Button;
  icon!: Sprite;
  title!: Label;
  count!: Label;

  updateItemData({ type, title, sign, count }: Queue, data: SlgBuildingData): void {
    const detail = dal.league.battlefield?.buildIngMapsData.get(data.objId);
    this.node.name = `Queue_${EQueue[type]}`;
    this.icon.picture = glyphPicture(...sign);
    this.title.text = Locale(title);
    this.count.text = String(detail ? count(detail) : 0);
    this.button.onClick = () => {
      playSound(ESoundType.DIANJI);
      WindowKit.instance.OpenWindow(EWindowType.SLG_QUEUE_VIEW, { type, data });
    };
  }
}

export const slgSpeedElements = prefab(SlgSpeedElements, f => (
  <Row width={196} height={68} gap={space.tight} padding={[0, 20, 0, 14]} add={[<Glass />, <Button bind={f.button} />]}>
    <Sprite bind={f.icon} width={46} height={46} />
    <Text bind={f.title} tone="white" grow={1} wrap={false} />
    <Title bind={f.count} tone="light" wrap={false} />
  </Row>
));

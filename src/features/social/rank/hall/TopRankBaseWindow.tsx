import { color } from '#art/theme';
import { dal } from '#core/dal';
import { topRankBaseConfigDatas } from '#core/opening/rankHall';
import { LocaleFormat } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, type Label, Nested, type Node, prefab, Sprite } from '#engine';
import { Text } from '#ui/kit/look';
import { type PlayerFigure, playerFigure } from '#ui/people/PlayerFigure';
import { art } from '../art';
import { ownPlaceIn } from '../box/boxes';
import { HallLayout, HallWindow } from './HallWindow';
import { Turning } from './Halo';
import { boxItem, TopRankBoxItem } from './TopRankBoxItem';

/** The player in the ring of the hall's boxes. */
export class TopRankBaseWindow extends HallWindow {
  boxes!: Node;
  figure!: PlayerFigure;
  firsts!: Label;

  protected override start(): void {
    this.figure.show(dal.session.playerInfo);
  }

  protected override showScene(): void {
    UpdateLayoutItemList(this.boxes, boxItem, topRankBaseConfigDatas, (node, box) =>
      node.getComponent(TopRankBoxItem)!.updateView(box),
    );
    const led = topRankBaseConfigDatas.filter(({ rankType }) => ownPlaceIn(rankType) === 1);
    this.firsts.text = LocaleFormat('rank.firsts', led.length, topRankBaseConfigDatas.length);
  }
}

export default prefab(TopRankBaseWindow, f => (
  <HallLayout f={f} title="#rank.formation" background={art.hallFloor()}>
    <Sprite picture={art.cauldron()} y={20} />
    <Sprite picture={art.ring()} y={20} scale={0.92} add={<Turning degreesPerSecond={3} />} />
    <Box bindNode={f.boxes} width={0} height={0} y={20} />
    <Nested of={playerFigure} bind={f.figure} scale={0.72} y={-66} />
    <Text bind={f.firsts} tone="light" bold={true} outlineColor={color.nightDeep} outlineWidth={4} y={-312} />
  </HallLayout>
));

import { Locale } from '#core/text/Locale';
import { Box, Button, Component, type Label, Nested, prefab, Sprite } from '#engine';
import { EWindowType } from '#enums';
import type { HeavenEarthSeat } from '#protocol/heavenEarth';
import { Text, Title } from '#ui/kit/look';
import { WindowKit } from '#ui/kit/WindowKit';
import { NamePlate } from '#ui/people/NamePlate';
import { type PlayerFigure, playerFigure } from '#ui/people/PlayerFigure';
import { art } from './art';
import { seatName, showTitleIcon } from './seatRows';

/** The row of the pyramid for each seat, from the top. */
const ROWS = [1, 2, 2, 3, 3, 3];
/** By the row of the pyramid. */
const FIGURE_SCALES = [0.6, 0.55, 0.5];

/** A seat on its dais: its holder, or the empty throne. */
export class HeavenEarthMainItem extends Component {
  button!: Button;
  dais!: Sprite;
  throne!: Sprite;
  figure!: PlayerFigure;
  icon!: Sprite;
  title!: Label;
  nameLabel!: Label;
  levelLabel!: Label;

  updateView(seat: HeavenEarthSeat | undefined, id: number): void {
    const holder = seat?.player;
    const row = ROWS[id - 1];
    this.dais.picture = art.dais(row);
    this.throne.picture = art.throne(row);
    this.throne.node.active = !holder;
    this.icon.node.y = holder ? 116 : 68;
    this.figure.node.scale = FIGURE_SCALES[row - 1];
    this.figure.show(holder);
    showTitleIcon(this.icon, id);
    this.title.text = seatName(id);
    this.nameLabel.text = holder?.name ?? Locale('seats.empty');
    this.levelLabel.node.active = holder != null;
    this.levelLabel.text = holder ? `${Locale('common_role_level')}: ${holder.level}` : '';
    this.button.onClick = () => WindowKit.instance.OpenWindow(EWindowType.HEAVEN_EARTH_INFO, { id });
  }
}

export const seatItem = prefab(HeavenEarthMainItem, f => (
  <Box width={190} height={220}>
    <Sprite bind={f.dais} width={200} height={140} y={-22} />
    <Sprite name="Throne" bind={f.throne} width={96} height={96} y={4} />
    <Nested of={playerFigure} bind={f.figure} y={-40} />
    <Sprite bind={f.icon} width={116} />
    <NamePlate top={156}>
      <Title bind={f.title} size="body" tone="light" wrap={false} />
      <Text bind={f.nameLabel} size="small" tone="white" bold={true} wrap={false} />
      <Text bind={f.levelLabel} size="tiny" tone="light" wrap={false} />
    </NamePlate>
    <Button name="BtnInfo" bind={f.button} width={170} height={210} />
  </Box>
));

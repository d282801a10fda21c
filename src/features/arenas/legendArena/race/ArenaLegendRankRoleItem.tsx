import { Locale } from '#core/text/Locale';
import { Box, Button, Column, Component, type Label, Nested, prefab, Sprite } from '#engine';
import type { RankV2Entry } from '#protocol/rankV2';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { oneLine, Text } from '#ui/kit/look';
import { NamePlate } from '#ui/people/NamePlate';
import { openPlayerCard } from '#ui/people/openPlayerCard';
import { type PlaceMark, placeMark } from '#ui/people/PlaceMark';
import { type PlayerFigure, playerFigure } from '#ui/people/PlayerFigure';
import { shownName } from '#ui/people/shownName';
import { art } from '../art';
import { prizeOfPlace } from './prizeOfPlace';

const FIRST_PODIUM_ROBOT = 1_000_000_000;

/** One of the first three. */
export class ArenaLegendRankRoleItem extends Component {
  podium!: Sprite;
  figure!: PlayerFigure;
  touch!: Button;
  mark!: PlaceMark;
  nameLabel!: Label;
  pointLabel!: Label;
  rewards!: RewardRow;
  private _shownIcon: number | undefined;

  /** Without an entry the place stands empty. */
  init(place: number, entry: RankV2Entry | undefined): void {
    const player = entry?.info?.player;
    this.podium.picture = art.podium(place);
    this.mark.show(place);
    if (player?.useIcon !== this._shownIcon) this.figure.show(player);
    this._shownIcon = player?.useIcon;
    this.nameLabel.text = shownName(player, FIRST_PODIUM_ROBOT);
    this.pointLabel.text = entry ? `${Locale('arenaLegend_point')} ${entry.value}` : '';
    this.rewards.show(entry ? prizeOfPlace(place) : []);
    this.touch.onClick = () => entry && openPlayerCard(entry.id);
  }
}

export const rankRoleItem = prefab(ArenaLegendRankRoleItem, f => (
  <Box width={184} height={320}>
    <Sprite bind={f.podium} width={170} height={80} y={-14} />
    <Nested of={playerFigure} bind={f.figure} y={0} scale={0.62} />
    <Button name="BtnHead" bind={f.touch} width={130} height={150} y={76} />
    <Nested of={placeMark} bind={f.mark} y={-30} scale={0.6} />
    <Column top={204} gap={3} align="center">
      <NamePlate>
        <Text bind={f.nameLabel} size="small" tone="white" bold={true} width={150} align="center" {...oneLine} />
        <Text bind={f.pointLabel} size="tiny" tone="light" />
      </NamePlate>
      <Rewards bind={f.rewards} scale={0.5} />
    </Column>
  </Box>
));

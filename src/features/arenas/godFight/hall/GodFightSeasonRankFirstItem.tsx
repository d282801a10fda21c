import { Box, Button, Column, Component, type Label, Nested, prefab } from '#engine';
import type { GodFightPlayerInfo } from '#protocol/godFightV1';
import { narrowName, oneLine, Text } from '#ui/kit/look';
import { type PlayerFigure, playerFigure } from '#ui/people/PlayerFigure';
import { guildText, openEntrantCard } from '../Entrant';

/** One of the first three, in front of the stone with their fights. A tap opens the card. */
export class GodFightSeasonRankFirstItem extends Component {
  figure!: PlayerFigure;
  touch!: Button;
  nickName!: Label;
  zongName!: Label;
  private _shownIcon: number | undefined;

  /** Without a player the stone stands alone. */
  setData(player: GodFightPlayerInfo | null | undefined): void {
    if (player?.useIcon !== this._shownIcon) this.figure.show(player);
    this._shownIcon = player?.useIcon;
    this.touch.node.active = Boolean(player);
    this.touch.onClick = () => player && openEntrantCard(player.playerId, this);
    this.nickName.text = player?.name ?? '';
    this.zongName.text = guildText(player);
    this.zongName.node.active = Boolean(player?.guildName);
  }
}

interface Plate {
  readonly width: number;
  readonly height: number;
  /** How far the middle of the plate is below the feet. */
  readonly below: number;
  readonly size: 'body' | 'small';
}

/** The feet are at the node, the names on the plate below it. */
export const laureate = ({ width, height, below, size }: Plate, scale = 1) =>
  prefab(GodFightSeasonRankFirstItem, f => (
    <Box width={0} height={0}>
      <Nested of={playerFigure} bind={f.figure} scale={scale} />
      <Button name="BtnHead" bind={f.touch} width={140} height={230} y={115} />
      <Column width={width} height={height} y={-below} align="center" justify="center">
        <Text bind={f.nickName} size={size} tone="white" bold={true} width={width} align="center" {...narrowName} />
        <Text bind={f.zongName} size="tiny" tone="light" width={width} height={20} align="center" {...oneLine} />
      </Column>
    </Box>
  ));

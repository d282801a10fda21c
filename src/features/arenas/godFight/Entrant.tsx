import { space } from '#art/theme';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { Column, Component, type Label, Nested, prefab, Row } from '#engine';
import { EViewOthersType } from '#enums';
import type { GodFightPlayerInfo } from '#protocol/godFightV1';
import { oneLine, outlined, Text } from '#ui/kit/look';
import { openPlayerCard } from '#ui/people/openPlayerCard';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { withLineUpOf } from '../shared/withLineUpOf';
import { teamTypes } from './rules';

/** Opens the card of a player of the tournament: with the teams set for it or, if there are none, the campaign's. */
export function openEntrantCard(playerId: number, asker: Component): void {
  const types = teamTypes(dal.godFight.godFightInfo?.cross ?? false);
  withLineUpOf(playerId, types, asker, ({ formations }) => {
    const hasTeams = formations.some(({ roles }) => roles.length > 0);
    return hasTeams ? openPlayerCard(playerId, EViewOthersType.GodFight, formations) : openPlayerCard(playerId);
  });
}

export const guildText = (player: GodFightPlayerInfo | null | undefined): string =>
  player?.guildName ? LocaleFormat('godFight.guild', player.guildName) : '';

/** Head, name and guild of a player of the tournament. A tap on the head opens the card. */
export class Entrant extends Component {
  head!: PlayerHead;
  nickName!: Label;
  zongName!: Label;

  /** Without a player the frame stands empty. */
  setData(player: GodFightPlayerInfo | null | undefined): void {
    this.head.showWithCard(player, id => openEntrantCard(id, this));
    this.nickName.text = player?.name ?? '';
    this.zongName.text = guildText(player);
  }
}

/** The names beside the head, on paper. */
export const entrantRow = prefab(Entrant, f => (
  <Row gap={space.tight}>
    <Nested of={playerHead} name="BtnHead" bind={f.head} />
    <Column grow={1} gap={2}>
      <Text bind={f.nickName} bold={true} height={30} {...oneLine} />
      <Text bind={f.zongName} size="tiny" tone="soft" height={22} {...oneLine} />
    </Column>
  </Row>
));

/** The names below the head, on a picture. */
export const entrantColumn = prefab(Entrant, f => (
  <Column width={170} align="center" gap={2}>
    <Nested of={playerHead} name="BtnHead" bind={f.head} />
    <Text
      bind={f.nickName}
      tone="white"
      bold={true}
      width={170}
      height={30}
      align="center"
      {...outlined}
      {...oneLine}
    />
    <Text
      bind={f.zongName}
      size="tiny"
      tone="light"
      width={170}
      height={22}
      align="center"
      {...outlined}
      {...oneLine}
    />
  </Column>
));

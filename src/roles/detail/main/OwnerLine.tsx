import { space } from '#art/theme';
import { FormatPower } from '#core/text/FormatCommonNum';
import { Locale } from '#core/text/Locale';
import { Column, Component, type Label, Nested, prefab, Row } from '#engine';
import { Text, Title } from '#ui/kit/look';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { shownName } from '#ui/people/shownName';
import type { RoleOwner } from '../RoleInfoWindow';

/** The player whose role is shown. */
export class OwnerLine extends Component {
  head!: PlayerHead;
  nameLabel!: Label;
  powerLabel!: Label;

  updateView(owner: RoleOwner): void {
    this.head.init(owner);
    this.nameLabel.text = shownName(owner);
    this.powerLabel.text = `${Locale('common.power')} ${FormatPower(owner.power)}`;
  }
}

export const ownerLine = prefab(OwnerLine, f => (
  <Row width={572} height={124} gap={space.medium} justify="center">
    <Nested of={playerHead} bind={f.head} />
    <Column gap={space.tight}>
      <Title bind={f.nameLabel} size="heading" wrap={false} />
      <Text bind={f.powerLabel} tone="gold" bold={true} wrap={false} />
    </Column>
  </Row>
));

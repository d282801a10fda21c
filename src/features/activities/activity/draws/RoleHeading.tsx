import { space } from '#art/theme';
import type { tpl } from '#config/schema';
import { PathConfig } from '#core/PathConfig';
import { LocaleDesc } from '#core/text/Locale';
import { Column, Component, type Label, prefab, Row, Sprite } from '#engine';
import { outlined, Text, Title } from '#ui/kit/look';

/** Names the role that a draw calls for, on a scene. */
export class RoleHeading extends Component {
  nameText!: Label;
  geniusIcon!: Sprite;
  campIcon!: Sprite;

  show(role: tpl.RoleTpl): void {
    this.nameText.text = LocaleDesc(role.name());
    this.geniusIcon.path = PathConfig.Img_geniusIcon.setValues(role.genius());
    this.campIcon.path = PathConfig.Img_campIcon.setValues(role.camp());
  }
}

export const roleHeading = (caption: string) =>
  prefab(RoleHeading, f => (
    <Column gap={space.tight} align="start">
      <Text text={caption} size="small" tone="white" bold={true} {...outlined} />
      <Title name="RoleName" bind={f.nameText} fontSize={52} tone="light" {...outlined} />
      <Row gap={space.tight}>
        <Sprite bind={f.geniusIcon} height={40} />
        <Sprite bind={f.campIcon} width={44} height={44} />
      </Row>
    </Column>
  ));

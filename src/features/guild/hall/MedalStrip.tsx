import { color } from '#art/theme';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { Column, Component, type Label, Nested, type NodeProps, prefab, type Ref, Row, Sprite } from '#engine';
import { Text } from '#ui/kit/look';
import { medalArt } from './art/medals';
import { MEDAL_TYPES, type MedalProgress } from './rules/medals';

/** The five medals of a guild, lit or dark, each with its level. */
export class MedalStrip extends Component {
  icons: Sprite[] = [];
  levels: Label[] = [];

  /** `wording` is the key of a level's text. */
  updateView(progress: readonly MedalProgress[], wording: string): void {
    for (const [index, type] of MEDAL_TYPES.entries()) {
      const { state, level } = dal.guild.checkGuildMadalActive(type, progress);
      this.icons[index].picture = medalArt.medal(type, state);
      this.levels[index].text = LocaleFormat(wording, level);
    }
  }
}

export const Medals = ({ size, ...props }: NodeProps & { size: number; bind?: Ref<MedalStrip> }) => {
  const layout = prefab(MedalStrip, f => (
    <Row name="Medals" gap={2} justify="between">
      {MEDAL_TYPES.map(() => (
        <Column gap={-10} align="center">
          <Sprite bind={f.icons.each} width={size} height={size} />
          <Text bind={f.levels.each} size="tiny" tone="white" bold={true} outlineColor={color.ink} outlineWidth={3} />
        </Column>
      ))}
    </Row>
  ));
  return <Nested of={layout} {...props} />;
};

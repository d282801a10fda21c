import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { Column, Component, type Label, prefab, Sprite } from '#engine';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { Title } from '#ui/kit/look';

const titleColors = { due: 0xaa5b2b, other: 0x3d3c6a };

/** A day of the first week. */
export class NoviceSignItem extends Component {
  bg!: Sprite;
  title!: Label;
  rewards!: RewardRow;

  updateView(row: tpl.NoviceSignTpl): void {
    const status = dal.noviceSign.statusOfDay(row);
    this.bg.path = status.canDraw ? piece.row.selected : piece.row.shade;
    this.title.text = LocaleFormat('novice_sign_4', row.day());
    this.title.color = status.canDraw ? titleColors.due : titleColors.other;
    this.rewards.show(elements(row, 'reward'), status);
  }
}

export const dayCard = (width: number) =>
  prefab(NoviceSignItem, f => (
    <Column add={<Sprite bind={f.bg} />} width={width} height={136} gap={space.tight} justify="center" align="center">
      <Title bind={f.title} size="small" wrap={false} />
      <Rewards bind={f.rewards} gap={4} width={width - 28} justify="center" />
    </Column>
  ));

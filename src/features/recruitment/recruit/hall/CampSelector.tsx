import { materials } from '#art/emboss';
import { color } from '#art/theme';
import { I18nSprite } from '#core/assets/i18nSprite';
import { PathConfig } from '#core/PathConfig';
import { Box, Button, Component, type Node, prefab, Shapes } from '#engine';
import { ECampType } from '#enums';
import { askForCamp, shownCampOf } from './camps';

/** The seal of a camp: a tap asks the server for that camp. */
export class CampSelector extends Component {
  index = ECampType.NONE;
  button!: Button;
  seal!: I18nSprite;
  selectedNode!: Node;

  updateSelected(isSelected: boolean): void {
    this.selectedNode.active = isSelected;
    this.seal.node.scale = isSelected ? 1 : 0.85;
  }

  protected override onLoad(): void {
    this.seal.pathKey = PathConfig.Img_campIcon.setValues(shownCampOf(this.index));
    this.button.onClick = () => askForCamp(this.index);
  }
}

const RING = [
  { kind: 'oval', fill: materials.gold.base, fillOpacity: 0.5, stroke: color.goldLight, strokeWidth: 4 },
] as const;

export const campSelector = prefab(CampSelector, f => (
  <Box width={96} height={96} add={<Button bind={f.button} taps="choice" />}>
    <Shapes bindNode={f.selectedNode} shapes={RING} width={94} height={94} active={false} />
    <I18nSprite bind={f.seal} width={80} height={80} />
  </Box>
));

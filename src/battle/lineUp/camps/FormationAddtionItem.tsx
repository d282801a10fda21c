import { piece } from '#art/pieces';
import { color, space } from '#art/theme';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { AttrInfo } from '#config/values';
import { I18nSprite } from '#core/assets/i18nSprite';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Locale, LocaleDesc, LocaleFormat } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Column, Component, Grid, Label, type Node, prefab, Row, Shapes, Sprite } from '#engine';
import { ECampAttributeType, ECampType } from '#enums';
import { Text } from '#ui/kit/look';

const ACTIVE = 0x66c366;
const INACTIVE = 0x817d86;

interface Line {
  readonly text: string;
  readonly isActive: boolean;
}

const attrLine = prefab(Label, () => (
  <Text size="small" bold={true} width={196} wrap={false} overflow="shrink" height={26} />
));

function gainOf(attribute: tpl.AttributeInfo): string {
  const { name, valueStr } = new AttrInfo(attribute.id(), attribute.value());
  return `${name}+${valueStr}`;
}

/** One camp bonus, or what one of the two high camps does. */
export class FormationAddtionItem extends Component {
  campIcon!: I18nSprite;
  campDes!: Label;
  attrPar!: Node;
  activeMark!: Node;
  line!: Node;

  updateView(row: tpl.CampAttributeTpl, isActive: boolean): void {
    const counts = [row.samecamp(), row.othercamp()];
    this.campIcon.path = PathConfig.Img_Formation_Addtion.setValues(...counts);
    this.campIcon.grayscale = !isActive;
    this.campDes.text = LocaleDesc(row.details()).setValues(...counts);
    this.showLines(elements(row, 'attribute').map(attribute => ({ text: gainOf(attribute), isActive })));
  }

  updateFairyView(): void {
    this.campIcon.pathKey = PathConfig.Img_campIcon.setValues(ECampType.FAIRY);
    this.campDes.text = Locale('formation_addtion_2');
    this.showLines([]);
  }

  updateEmperorView(emperors: number): void {
    const rows = dal.tploader.campAttributeTpl.getListByType(ECampAttributeType.EMPEROR) ?? [];
    this.campIcon.pathKey = PathConfig.Img_campIcon.setValues(ECampType.EMPEROR);
    this.campDes.text = LocaleDesc(rows.at(0)?.details());
    this.line.active = false;
    this.showLines(
      rows.map(row => {
        const [gain = ''] = elements(row, 'attribute').map(gainOf);
        const text = `${LocaleFormat('formation_addtion_1', row.samecamp())}:${gain}`;
        return { text, isActive: emperors >= row.samecamp() };
      }),
    );
  }

  private showLines(lines: readonly Line[]): void {
    this.activeMark.active = lines.some(({ isActive }) => isActive);
    this.attrPar.active = lines.length > 0;
    UpdateLayoutItemList(this.attrPar, attrLine, lines, (node, { text, isActive }) => {
      const label = node.getComponent(Label)!;
      label.text = text;
      label.color = isActive ? ACTIVE : INACTIVE;
    });
  }
}

export const formationAddtionItem = prefab(FormationAddtionItem, f => (
  <Row width={490} gap={space.small} padding={[7, 8, 9, 8]}>
    <Shapes
      name="activeMark"
      bindNode={f.activeMark}
      shapes={[{ kind: 'box', radius: 10, fill: color.jadeDeep, fillOpacity: 0.45, stroke: ACTIVE, strokeWidth: 2 }]}
      left={0}
      right={0}
      top={2}
      bottom={4}
    />
    <I18nSprite bind={f.campIcon} width={60} height={60} />
    <Column grow={1} gap={2}>
      <Text bind={f.campDes} size="small" tone="light" width={400} />
      <Grid bindNode={f.attrPar} columns={2} gap={4} />
    </Column>
    <Sprite bindNode={f.line} path={piece.control.divider} height={6} opacity={90} left={0} right={0} bottom={-2} />
  </Row>
));

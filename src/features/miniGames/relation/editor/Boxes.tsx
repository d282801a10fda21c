import { space } from '#art/theme';
import { Column, Component, EditBox, prefab, Row } from '#engine';
import { InputField, Text } from '#ui/kit/look';

/** A row of named boxes to type into. */
export class Boxes extends Component {
  box(name: string): EditBox {
    return this.all.find(({ node }) => node.name === name)!;
  }

  read(): Record<string, string> {
    return Object.fromEntries(this.all.map(({ node, text }) => [node.name, text]));
  }

  /** Those without a value are emptied. */
  fill(values: object = {}): void {
    const texts = new Map(Object.entries(values));
    for (const box of this.all) box.text = texts.get(box.node.name) ?? '';
  }

  private get all(): EditBox[] {
    return this.node.getComponentsInChildren(EditBox);
  }
}

const WIDTH = 596;

export const boxesOf = (names: readonly string[]) =>
  prefab(Boxes, () => (
    <Row gap={space.tight}>
      {names.map(name => (
        <Column gap={2}>
          <Text text={`#relation.editor.${name}`} size="tiny" tone="soft" align="center" />
          <InputField name={name} width={WIDTH / names.length - space.tight} height={44} fontSize={17} />
        </Column>
      ))}
    </Row>
  ));

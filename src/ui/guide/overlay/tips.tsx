import { piece } from '#art/pieces';
import { color } from '#art/theme';
import { Box, Column, Component, type Label, type Prefab, prefab, Row, Sprite } from '#engine';
import { EGuideTipsType } from '#enums';
import { bob } from '#ui/kit/effect/bob';
import { Text, Title } from '#ui/kit/look';
import { art } from './art';

const BUBBLE_INK = 0x495379;
const FLOAT = { seconds: 1.1, height: 8 } as const;

/** What the guide says. The overlay places it. */
export class GuideTipsNode extends Component {
  tipsLabel!: Label;
}

/** Lets its node rise and sink. */
class Hovering extends Component {
  protected override start(): void {
    bob(this.node, FLOAT.height, FLOAT.seconds);
  }
}

const box = prefab(GuideTipsNode, f => (
  <Column name="GuideTips" add={<Sprite path={piece.panel.card} />} width={584} padding={[18, 26, 24, 150]} gap={4}>
    <Title text="#guide.name" size="small" tone="cinnabar" />
    <Text bind={f.tipsLabel} />
    <Box floating={true} left={10} bottom={0} width={132} height={176}>
      <Sprite add={<Hovering />} picture={art.spirit()} width={132} height={176} />
    </Box>
  </Column>
));

const bubble = prefab(GuideTipsNode, f => (
  <Row name="GuideTips" add={<Sprite path={piece.panel.card} />} padding={[12, 22, 15, 22]}>
    <Text bind={f.tipsLabel} size="small" color={BUBBLE_INK} wrap={false} />
  </Row>
));

const figure = prefab(GuideTipsNode, f => (
  <Column name="GuideTips" width={592} gap={-24}>
    <Box height={400}>
      <Box left={0} bottom={0} width={300} height={400}>
        <Sprite add={<Hovering />} picture={art.spirit()} width={300} height={400} />
      </Box>
    </Box>
    <Column add={<Sprite path={piece.panel.card} />} padding={[38, 32, 20, 32]} gap={12}>
      <Row
        add={<Sprite path={piece.title.board} />}
        floating={true}
        right={28}
        top={-24}
        height={50}
        padding={[0, 40, 4, 40]}
      >
        <Title text="#guide.name" size="heading" color={color.goldLight} wrap={false} />
      </Row>
      <Text bind={f.tipsLabel} size="heading" />
      <Text text="#guide.touchToGoOn" size="tiny" tone="faint" align="right" />
    </Column>
  </Column>
));

export const tipPrefabs: { readonly [Type in EGuideTipsType]?: Prefab<GuideTipsNode> } = {
  [EGuideTipsType.TIPS_BOX]: box,
  [EGuideTipsType.TIPS_POPUP]: bubble,
  [EGuideTipsType.TIPS_SPINE]: figure,
};

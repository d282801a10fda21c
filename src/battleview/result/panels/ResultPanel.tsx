import { color, radius, space } from '#art/theme';
import { Column, type Label, type NodeProps, type Ref, Row, Shapes, Sprite } from '#engine';
import { Title } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { art } from '../art';
import type { ShownResult } from '../ShownResult';

/** A part of the result window. It is filled again whenever another wave is shown. */
export abstract class ResultPanel extends UIBasePanel {
  abstract updateView(result: ShownResult): void;
}

export const PANEL_WIDTH = 560;

type TitleProps = { title?: string; bindTitle?: Ref<Label> };

export const PanelTitle = ({ title, bindTitle }: TitleProps) => (
  <Row gap={space.small} justify="center">
    <Sprite picture={art.flourish()} width={88} />
    <Title bind={bindTitle} text={title} size="heading" tone="light" wrap={false} />
    <Sprite picture={art.flourish()} width={88} scaleX={-1} />
  </Row>
);

/** A column below a title. */
export const Panel = ({ title, bindTitle, children, ...props }: NodeProps & TitleProps) => (
  <Column gap={space.small} align="center" {...props}>
    {(title !== undefined || bindTitle) && <PanelTitle title={title} bindTitle={bindTitle} />}
    {children}
  </Column>
);

/** A lighter patch on the board, to be added to what lies on it. */
export const Patch = () => (
  <Shapes shapes={[{ kind: 'box', radius: radius.medium, fill: color.white, fillOpacity: 0.08 }]} />
);

import { space } from '#art/theme';
import { type Children, Column, Nested, type Ref, Row } from '#engine';
import { type DrawCost, drawCost } from '#features/recruitment/recruit/views/DrawCost';
import { PrimaryButton, SecondaryButton } from '#ui/kit/look';

interface Draw {
  readonly name: string;
  readonly text: string;
  readonly cost: Ref<DrawCost>;
  readonly dot?: Children;
}

const column = (DrawButton: typeof PrimaryButton, costName: string, { name, text, cost, dot }: Draw) => (
  <Column gap={space.tight} align="center">
    <Nested of={drawCost} name={costName} bind={cost} />
    <DrawButton name={name} text={text}>
      {dot}
    </DrawButton>
  </Column>
);

/** The buttons for one card and for ten, each below what it costs. */
export const DrawButtons = ({ one, ten }: Record<'one' | 'ten', Draw>) => (
  <Row justify="center" gap={2 * space.large} padding={[0, 0, space.tight, 0]}>
    {column(SecondaryButton, 'CostOne', one)}
    {column(PrimaryButton, 'CostTen', ten)}
  </Row>
);

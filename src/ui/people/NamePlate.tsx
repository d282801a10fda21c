import { color } from '#art/theme';
import { Column, type Layout, type Props, Shapes } from '#engine';

const PLATE = { kind: 'box', radius: 10, fill: color.nightDeep, fillOpacity: 0.78 } as const;

/** Dark ground for what is said of a figure on its podium: its name, and what it has reached. */
export const NamePlate = ({ add, ...props }: Omit<Props<Layout>, 'direction'>) => (
  <Column padding={[3, 10, 5, 10]} align="center" add={[<Shapes shapes={[PLATE]} />, add]} {...props} />
);

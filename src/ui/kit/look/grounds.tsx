import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { Column, type Layout, type Props, type Ref, Row, Sprite } from '#engine';
import { FillsColumn } from '../adapt/FillsColumn';
import { RowGround } from './Dressed';

type GroundProps = Omit<Props<Layout>, 'direction'> & { bindGround?: Ref<Sprite> };

const ground =
  (path: string, padding: number) =>
  ({ add, bindGround, ...props }: GroundProps) => (
    <Column add={[<Sprite path={path} bind={bindGround} />, add]} gap={space.small} padding={padding} {...props} />
  );

/** Light paper that holds what belongs together. */
export const Card = ground(piece.panel.card, 22);
/** A hollow in paper: a list, a text to read, items to choose from. */
export const Inset = ground(piece.panel.inset, 14);
/** Dark silk that floats over everything; its texts are light. */
export const TipsCard = ground(piece.panel.tips, 30);

/** How far the ground at the foot of the screen goes on below the safe area. */
const BEYOND = 120;

/** Paper that fills the foot of the screen, below a scene. */
export const FootCard = ({ children, ...props }: Omit<GroundProps, 'bindGround'>) => (
  <Column {...props}>
    <Sprite path={piece.panel.card} left={0} right={0} top={0} bottom={-BEYOND} />
    {children}
  </Column>
);

/** Dark silk at the foot of the screen, with buttons side by side. */
export const Dock = ({ children, ...props }: Omit<GroundProps, 'bindGround'>) => (
  <Row {...props}>
    <Sprite path={piece.row.dark} left={-10} right={-10} top={0} bottom={-BEYOND} />
    {children}
  </Row>
);

/** Faint mountains behind the content of a high `FootCard`, for the room that it leaves. Their feet lie below the screen. */
export const FootHills = () => (
  <Sprite path={piece.panel.hills} left={8} right={8} bottom={-BEYOND} height={400} opacity={150} />
);

type RowProps = GroundProps & { kind?: keyof typeof piece.row };

/** The ground of a list's cell, with its parts side by side. */
export const ListRow = ({ kind = 'plain', add, bindGround, ...props }: RowProps) => (
  <Row
    add={[<RowGround path={piece.row[kind]} bind={bindGround} />, <FillsColumn />, add]}
    width={584}
    height={116}
    gap={space.medium}
    padding={[0, 22, 4, 22]}
    {...props}
  />
);

/** A dark strip for what something costs, or what the player owns. */
export const CostRow = ({ add, bindGround, ...props }: GroundProps) => (
  <Row
    add={[<Sprite path={piece.mark.time} bind={bindGround} />, add]}
    height={40}
    gap={space.tight}
    padding={[0, 18, 0, 8]}
    {...props}
  />
);

import { piece } from '#art/pieces';
import { space } from '#art/theme';
import {
  Backdrop,
  Box,
  type Children,
  Column,
  Fill,
  type Label,
  type Node,
  type NodeProps,
  type Picture,
  type Ref,
  Row,
  Sprite,
  whole,
} from '#engine';
import { SafeArea } from '../adapt/SafeArea';
import { OnGround } from './OnGround';
import { Scenery } from './Scenery';
import { SignButton } from './SignButton';
import { Title } from './Text';
import { TouchWall } from './TouchWall';

const BAR = 92;
/** How far the title bar's silk goes on above the safe area, behind the notch. */
const BEYOND = 200;

export interface FullWindowProps extends NodeProps {
  title?: string;
  /** The label, where code writes the title. */
  bindTitle?: Ref<Label>;
  /** An opaque picture, or its path, that covers the screen in place of plain paper. */
  background?: string | Picture;
  /** Its sprite, where code changes the picture. */
  bindBackground?: Ref<Sprite>;
  /** What moves on the background, below everything else. `pieceAt` says where each part lies. */
  life?: Children;
  /** The way back, where code hides it. */
  bindClose?: Ref<Node>;
  /** What stands at the right end of the title bar. */
  corner?: Children;
  /** Between the children, which stand in a column. */
  gap?: number;
  padding?: number | readonly [top: number, right: number, bottom: number, left: number];
}

/** A window that fills the screen: title bar with a way back, and a column below it for the content. */
export const FullWindow = ({
  title,
  bindTitle,
  background,
  bindBackground,
  life,
  bindClose,
  corner,
  gap,
  padding,
  children,
  add,
  ...props
}: FullWindowProps) => (
  <Fill add={[<TouchWall />, add]} {...props}>
    {background ? (
      <Fill add={<SafeArea onlyTop={true} />}>
        <Scenery
          bind={bindBackground}
          centerY={undefined}
          top={0}
          {...(typeof background === 'string' ? { path: background } : { picture: background })}
        >
          {life && <Box add={<OnGround />}>{life}</Box>}
        </Scenery>
      </Fill>
    ) : (
      <Sprite path={piece.panel.window} {...whole} add={<Backdrop />}>
        <Sprite path={piece.panel.hills} left={12} right={12} bottom={12} />
      </Sprite>
    )}
    <Fill add={<SafeArea />}>
      <Column
        left={0}
        right={0}
        top={BAR}
        bottom={0}
        gap={gap ?? space.small}
        padding={padding ?? [space.medium, 28, 28, 28]}
      >
        {children}
      </Column>
      <Fill bottom={undefined} height={BAR}>
        <Sprite path={piece.title.bar} left={0} right={0} top={-BEYOND} bottom={0} />
        <Title
          bind={bindTitle}
          text={title}
          tone="light"
          wrap={false}
          overflow="shrink"
          align="center"
          left={150}
          right={150}
          top={8}
          bottom={16}
        />
        <SignButton sign="back" name="BtnClose" bindNode={bindClose} left={18} top={8} />
        <Row gap={space.small} right={18} top={8} height={68}>
          {corner}
        </Row>
      </Fill>
    </Fill>
  </Fill>
);

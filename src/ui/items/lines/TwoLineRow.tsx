import { piece } from '#art/pieces';
import { color, space } from '#art/theme';
import type { IconStatus } from '#config/values';
import { PathConfig } from '#core/PathConfig';
import { Locale } from '#core/text/Locale';
import { Box, clamp, type Label, type Node, prefab, Row, Shapes, Sprite } from '#engine';
import type { MeskButton } from '#ui/kit/button/MeskButton';
import { ESoundType } from '#ui/kit/ESoundType';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, RedDot, RowGround, SmallPrimaryButton, Text, Title } from '#ui/kit/look';
import { playSound } from '#ui/kit/playSound';
import type { RedPointComponent } from '#ui/kit/RedPointComponent';
import type { Thing } from '../icon';
import { type RewardRow, Rewards } from '../RewardRow';

const HEIGHT = 104;
const COLUMNS = { mark: 76, free: 112, paid: 204, button: 128 };
/** For lines that hold about as much as each other. */
const EVEN_COLUMNS = { ...COLUMNS, free: 158, paid: 158 };
const PADDING = [0, 22, 4, 22] as const;
const RAIL_WIDTH = 10;

export interface RewardLine {
  readonly things: readonly Thing[];
  readonly isClaimed: boolean;
}

const NO_LINE: RewardLine = { things: [], isClaimed: true };

/** A level or a day that pays a free and a bought reward. */
export interface TwoLineStep {
  /** A few characters: its points, level or day. */
  readonly label: string;
  readonly isReached: boolean;
  /** How much of the rail through this row is filled, from 0 to 1. Without it, all of a reached step's. */
  readonly share?: number;
  readonly free: RewardLine;
  /** Without it the step has one reward. */
  readonly paid?: RewardLine;
  readonly isBought: boolean;
  /** Called by the button while something of the step can be claimed. */
  claim(): void;
  /** Called by the button when only the paid line is left, and it is not bought. */
  offer(): void;
  /** If set, a step that is not reached has a grey button that calls this. Otherwise it has a word there. */
  tooEarly?(): void;
  readonly redPointKey?: string;
}

/** A cell for a `ListView<TwoLineStep>`. Without spacing between the cells their rails join. */
export class TwoLineRow extends ListViewItem<TwoLineStep> {
  ground!: Sprite;
  rail!: Node;
  mark!: Sprite;
  label!: Label;
  free!: RewardRow;
  paid!: RewardRow;
  claimBtn!: MeskButton;
  drawFlag!: Node;
  lockFlag!: Node;
  redPoint!: RedPointComponent;

  override OnInitItem(steps: readonly TwoLineStep[]): void {
    this.show(steps[this._index]);
  }

  show(step: TwoLineStep): void {
    const { isReached, free, paid = NO_LINE, tooEarly, share = isReached ? 1 : 0 } = step;
    const freeStatus = statusOf(free, isReached, true);
    const paidStatus = statusOf(paid, isReached, step.isBought);
    const canClaim = Boolean(freeStatus.canDraw || paidStatus.canDraw);
    const isDone = free.isClaimed && paid.isClaimed;
    this.ground.path = canClaim ? piece.row.selected : isDone ? piece.row.shade : piece.row.plain;
    this.rail.height = HEIGHT * clamp(share, 0, 1);
    this.rail.active = share > 0;
    this.mark.grayscale = !isReached;
    this.label.text = step.label;
    this.free.show(free.things, freeStatus);
    this.paid.show(paid.things, paidStatus);
    this.lockFlag.active = !isReached && !tooEarly;
    this.drawFlag.active = isDone;
    this.claimBtn.node.active = !this.lockFlag.active && !isDone;
    this.claimBtn.grayscale = !isReached;
    this.redPoint.updateTypeList(step.redPointKey ? [step.redPointKey] : []);
    this.claimBtn.buttonText!.text = Locale(free.isClaimed ? 'reward.base.gotodraw' : 'common.btn.draw');
    this.claimBtn.button.onClick = () => {
      playSound(ESoundType.DRAW);
      if (!isReached) tooEarly?.();
      else if (canClaim) step.claim();
      else step.offer();
    };
  }
}

const statusOf = ({ isClaimed }: RewardLine, isReached: boolean, isActive: boolean): IconStatus => ({
  hadDraw: isClaimed,
  canDraw: isReached && isActive && !isClaimed,
  locked: !isActive,
});

const rail = (fill: number) => ({ shapes: [{ kind: 'box', fill } as const], width: RAIL_WIDTH, top: 0 });

const rowWith = (columns: typeof COLUMNS) =>
  prefab(TwoLineRow, f => (
    <ListRow bindGround={f.ground} height={HEIGHT} gap={space.tight} justify="between" padding={[0, 22, 0, 22]}>
      <Box width={COLUMNS.mark} height={HEIGHT}>
        <Shapes {...rail(color.paperEdge)} height={HEIGHT} />
        <Shapes bindNode={f.rail} {...rail(color.gold)} height={HEIGHT} />
        <Sprite bind={f.mark} path={piece.button.primary} width={2 * COLUMNS.mark} height={76} scale={0.5} />
        <Text name="Step" bind={f.label} size="small" bold={true} wrap={false} />
      </Box>
      <Rewards name="Free" bind={f.free} scale={0.64} width={columns.free} justify="center" />
      <Rewards name="Paid" bind={f.paid} scale={0.64} gap={space.small} width={columns.paid} justify="center" />
      <Box width={COLUMNS.button} height={56}>
        <SmallPrimaryButton name="LingQu" bind={f.claimBtn} grayscaleCanClick={true} />
        <Sprite name="HasGet" bindNode={f.drawFlag} path={PathConfig.Img_Common.setValues('ty_txt_ylq')} height={56} />
        <Text name="Locked" bindNode={f.lockFlag} text="#lines.ahead" size="small" tone="faint" bold={true} />
        <RedDot bind={f.redPoint} />
      </Box>
    </ListRow>
  ));

export const twoLineRow = rowWith(COLUMNS);
export const evenTwoLineRow = rowWith(EVEN_COLUMNS);

/** Names the columns, above a list of such rows. */
export const TwoLineHead = ({
  step,
  paid = '#lines.paid',
  isEven,
}: {
  step: string;
  paid?: string;
  isEven?: boolean;
}) => (
  <Row add={<RowGround path={piece.row.dark} />} height={48} gap={space.tight} justify="between" padding={PADDING}>
    <Title text={step} size="small" tone="white" align="center" width={COLUMNS.mark} />
    <Title text="#lines.free" size="small" tone="white" align="center" width={(isEven ? EVEN_COLUMNS : COLUMNS).free} />
    <Title text={paid} size="small" tone="light" align="center" width={(isEven ? EVEN_COLUMNS : COLUMNS).paid} />
    <Box width={COLUMNS.button} />
  </Row>
);

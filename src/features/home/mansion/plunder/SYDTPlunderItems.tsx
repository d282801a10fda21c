import { piece } from '#art/pieces';
import { color, radius, space } from '#art/theme';
import { Locale } from '#core/text/Locale';
import { parseRewardItem } from '#core/text/rewards';
import {
  Box,
  Button,
  Column,
  Component,
  type Label,
  Mask,
  Nested,
  type Node,
  prefab,
  Row,
  Shapes,
  Sprite,
  tween,
} from '#engine';
import type { HomePlunderInfo, HomePlunderReward } from '#protocol/home';
import { type ResourceSmallIcon, SmallIcon } from '#ui/items/counters';
import { narrowName, Tag, Text } from '#ui/kit/look';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { scenes } from '../art/scenes';

export const ROLL_SECONDS = 1;
const DIGIT = { width: 17, height: 36 } as const;
const KNOWN_COLOR = 0x32c8f9;
const UNKNOWN_COLOR = 0xff5a5d;
const PLATE = { kind: 'box', radius: radius.medium, fill: color.nightDeep, fillOpacity: 0.82 } as const;

/** One digit of an amount, which rolls up from 0. */
class SYDTJumpNumItems extends Component {
  strip!: Node;

  roll(digit: number): void {
    tween(this.strip)
      .to(ROLL_SECONDS, { y: DIGIT.height * digit }, 'quadOut')
      .start();
  }
}

const jumpNum = prefab(SYDTJumpNumItems, f => (
  <Box {...DIGIT} add={<Mask />}>
    <Box bindNode={f.strip}>
      {Array.from({ length: 10 }, (_, digit) => (
        <Text text={String(digit)} size="heading" tone="light" bold={true} y={-DIGIT.height * digit} />
      ))}
    </Box>
  </Box>
));

/** One of the three homes under the thunder. Only the first shows its amount beforehand. */
export class SYDTPlunderItems extends Component {
  button!: Button;
  home!: Sprite;
  selectMark!: Node;
  playerHead!: PlayerHead;
  playerName!: Label;
  playerType!: Label;
  res!: ResourceSmallIcon;
  initNum!: Label;
  numPar!: Node;
  costRate!: Node;
  costRateText!: Label;
  private _record!: HomePlunderReward;

  get amount(): number {
    return parseRewardItem(this._record.reward).number;
  }

  updateView({ rewards, costNum }: HomePlunderInfo, place: number, onPick: (place: number) => void): void {
    const record = rewards[place];
    const isKnown = place === 0;
    this._record = record;
    this.home.picture = scenes.homeOnIsle(place);
    this.playerHead.updateView({ playerId: 0, ...record });
    this.playerName.text = record.name;
    this.playerType.text = Locale(isKnown ? 'SYDT_Raffle_5' : 'SYDT_Raffle_6');
    this.playerType.color = isKnown ? KNOWN_COLOR : UNKNOWN_COLOR;
    this.initNum.text = isKnown ? String(this.amount) : '????';
    this.costRateText.text = `X${costNum}`;
    this.button.onClick = () => onPick(place);
  }

  playNumAni(isChosen: boolean, isLargest: boolean): void {
    const { type, itemId } = parseRewardItem(this._record.reward);
    this.selectMark.active = isChosen;
    this.res.node.active = isLargest;
    this.res.showView(type, itemId);
    this.costRate.active = true;
    if (this._record.index === 0) return;
    this.initNum.node.active = false;
    for (const digit of String(this.amount)) {
      const column = jumpNum.make();
      this.numPar.addChild(column.node);
      column.roll(Number(digit));
    }
  }
}

export const plunderCard = prefab(SYDTPlunderItems, f => (
  <Button bind={f.button} width={270} height={290}>
    <Sprite bind={f.home} top={-16} centerX={0} />
    <Column
      bottom={0}
      centerX={0}
      width={232}
      gap={2}
      padding={[6, 8, 8, 8]}
      align="center"
      add={<Shapes shapes={[PLATE]} />}
    >
      <Row gap={space.tight}>
        <Box width={58} height={58}>
          <Nested of={playerHead} bind={f.playerHead} scale={0.6} />
        </Box>
        <Column gap={0}>
          <Text bind={f.playerName} tone="white" bold={true} width={146} {...narrowName} />
          <Text bind={f.playerType} size="small" wrap={false} />
        </Column>
      </Row>
      <Row height={36} gap={4} justify="center">
        <SmallIcon bind={f.res} size={34} active={false} />
        <Text name="Amount" bind={f.initNum} size="heading" tone="light" bold={true} wrap={false} />
        <Row bindNode={f.numPar} />
      </Row>
    </Column>
    <Sprite bindNode={f.selectMark} path={piece.mark.check} width={56} left={8} top={8} active={false} />
    <Tag bindNode={f.costRate} bindText={f.costRateText} right={10} top={10} active={false} />
  </Button>
));

import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { FormatResourceAmount } from '#core/text/FormatCommonNum';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { parseRewardItem } from '#core/text/rewards';
import { Box, Column, Fill, type Label, Nested, type Node, prefab, Row, Sprite, tween } from '#engine';
import { EHomeRafflePlunderType } from '#enums';
import type { HomePlunderInfo, HomePlunderReward } from '#protocol/home';
import { resAni } from '#ui/items/fly/resAni';
import { iconOf } from '#ui/items/icon';
import { SafeArea } from '#ui/kit/adapt/SafeArea';
import { SpineKit } from '#ui/kit/effect';
import { Card, CostRow, outlined, PrimaryButton, Scenery, Text, Title } from '#ui/kit/look';
import { OnGround, pieceAt } from '#ui/kit/look/OnGround';
import { TouchWall } from '#ui/kit/look/TouchWall';
import { HomeEffect } from '../art/effects';
import { PLUME, SCORCH, scenes } from '../art/scenes';
import { NORMAL_PICKS } from '../rules';
import { PlunderWindow } from './PlunderWindow';
import { gainTip, rewardMark, type SYDTPlunerRewardItems, type SYDTRaffleGetTips } from './SYDTPlunerRewardItems';

/** On the picture of the yard, from its middle: in the loft's window, on the kennel, on the jar and in the bed. */
// biome-ignore format: points read better in one line
const MARKS = [{ x: 0, y: 272 }, { x: 206, y: -10 }, { x: -210, y: 16 }, { x: 0, y: -190 }];

const THUNDER_DELAY = 0.5;
const FADE_SECONDS = 0.5;
const SLIDE_SECONDS = 0.4;
const FLYING_ICONS = 10;

function summaryOf(picked: readonly HomePlunderReward[]): string {
  const parts = picked.map(({ reward }) => {
    const thing = parseRewardItem(reward);
    return LocaleFormat('SYDT_Raffle_10', iconOf(thing).name, FormatResourceAmount(thing.number));
  });
  return LocaleFormat('SYDT_Raffle_9', picked[0].name) + parts.join(Locale('SYDT_Raffle_11'));
}

/** The raided home. After a high plunder it is opened with the index of the chosen one. */
export class SYDTPlunderHomeWindow extends PlunderWindow<number | undefined> {
  title!: Label;
  /** Says how many picks are left. */
  plunderPar!: Node;
  picksLeft!: Node;
  tip1!: SYDTRaffleGetTips;
  tip2!: SYDTRaffleGetTips;
  rewardPar!: Node;
  smoke!: Node;
  spKit!: Node;
  getNode!: Node;
  getDesc!: Label;
  private _marks: readonly SYDTPlunerRewardItems[] = [];
  private readonly _picked: HomePlunderReward[] = [];

  private get pickedIndexes(): number[] {
    return this._picked.map(({ index }) => index);
  }

  protected showPlunder(plunder: HomePlunderInfo): void {
    const isNormal = plunder.type === EHomeRafflePlunderType.NORMAL_PLUNDER;
    const owner = plunder.rewards[this.initData ?? 0];
    this.title.text = owner.name + Locale('SYDT_Raffle_12');
    this.plunderPar.active = isNormal;
    if (isNormal) this.layOutMarks(plunder.rewards);
    else this.after(THUNDER_DELAY, () => this.strike(owner));
  }

  onClick_BtnGet(): void {
    // No plunder means that the connection is lost: the window stays until the state is back.
    if (!dal.home.getCacheRaffleInfo()) return;
    dal.home.HomeSelectRafflePlunderReward(this.pickedIndexes);
    dal.home.clearCacheRaffleInfo();
    this.leave();
  }

  private layOutMarks(records: readonly HomePlunderReward[]): void {
    this._marks = records.map((record, place) => {
      const mark = rewardMark.make();
      this.rewardPar.addChild(Object.assign(mark.node, MARKS[place]));
      mark.setUp(record, picked => this.pick(picked));
      return mark;
    });
  }

  private pick(record: HomePlunderReward): void {
    if (this._picked.length === NORMAL_PICKS) return;
    const turn = this._picked.push(record) - 1;
    const isOver = this._picked.length === NORMAL_PICKS;
    const tip = [this.tip1, this.tip2][turn];
    const { type, itemId, number } = parseRewardItem(record.reward);
    this.picksLeft.children[turn].active = false;
    tip.updateView(record.reward);
    resAni(Array(FLYING_ICONS).fill({ type, id: itemId, num: number }), tip.node.worldPosition, true);
    for (const mark of this._marks) mark.updateView(this.pickedIndexes, isOver);
    if (isOver) this.showSummary();
  }

  private strike(home: HomePlunderReward): void {
    const completeCallback = () => {
      this.spKit.active = false;
      tween(this.smoke).to(FADE_SECONDS, { opacity: 255 }).start();
      this._picked.push(home);
      this.tip2.updateView(home.reward);
      this.showSummary();
    };
    SpineKit.createOrUpdate({ item: this.spKit, path: HomeEffect.THUNDER, animation: 'tianlei', completeCallback });
  }

  private showSummary(): void {
    this.getDesc.text = summaryOf(this._picked);
    this.getNode.active = true;
    tween(this.getNode).to(SLIDE_SECONDS, { y: 0 }, 'quadOut').start();
  }
}

export default prefab(SYDTPlunderHomeWindow, f => (
  <Fill add={<TouchWall />}>
    <Scenery picture={scenes.raidedHome()} />
    <Box name="Yard" add={<OnGround />}>
      <Box bindNode={f.smoke} opacity={0}>
        <Sprite picture={scenes.scorched()} {...pieceAt(SCORCH)} />
        <Sprite picture={scenes.plume()} {...pieceAt(PLUME)} />
      </Box>
      <Box bindNode={f.spKit} scale={1.5} y={-80} />
      <Box bindNode={f.rewardPar} />
    </Box>
    <Fill add={<SafeArea />}>
      <Column top={space.large} centerX={0} align="center" gap={space.small}>
        <Title name="Owner" bind={f.title} tone="light" {...outlined} />
        <CostRow name="plunderItem" bindNode={f.plunderPar} padding={[0, 18, 0, 18]}>
          <Text text="#home.plunder.pick" tone="light" wrap={false} />
          <Row bindNode={f.picksLeft}>
            {Array.from({ length: NORMAL_PICKS }, () => (
              <Sprite path={piece.mark.star} width={28} height={28} />
            ))}
          </Row>
        </CostRow>
        <Row height={40} gap={space.medium}>
          <Nested of={gainTip} bind={f.tip1} active={false} />
          <Nested of={gainTip} bind={f.tip2} active={false} />
        </Row>
      </Column>
      <Box bottom={150} centerX={0}>
        <Card bindNode={f.getNode} width={580} align="center" y={-300} active={false}>
          <Text name="Summary" bind={f.getDesc} width={520} align="center" />
          <PrimaryButton name="BtnGet" text="#home.plunder.take" />
        </Card>
      </Box>
    </Fill>
  </Fill>
));

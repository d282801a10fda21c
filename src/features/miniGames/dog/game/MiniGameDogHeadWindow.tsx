import { BundleDefine } from '#core/assets/BundleDefine';
import { dal } from '#core/dal';
import { LocaleDesc } from '#core/text/Locale';
import { Box, Column, Fill, inRect, type Label, type Node, prefab, Row, type Sprite, type Vec2 } from '#engine';
import { PhysicsWorld } from '#engine/physics';
import { SafeArea } from '#ui/kit/adapt/SafeArea';
import { CostRow, Progress, Scenery, SignButton, Text, TipsCard, Title } from '#ui/kit/look';
import type { ProgressBarComp } from '#ui/kit/widgets/ProgressBarComp';
import { MiniGameWindow } from '../../visit/MiniGameWindow';
import { dogArt } from '../art';
import { AREA, DOG, type DogLevel, dogLevelPath, HIVE, type MiniGameDogHeadGrid } from '../level';
import { Brush } from './Brush';
import { dogePrefab, MiniGameDogHeadDoge } from './MiniGameDogHeadDoge';
import { enemyPrefab, type MiniGameDogHeadEnemy } from './MiniGameDogHeadEnemy';
import { MiniGameDogHeadMgr, MiniGameDogHeadMgrStatus } from './MiniGameDogHeadMgr';
import type { Piece } from './Piece';
import { unitPrefab } from './Unit';

/** Seconds from one bee to the next. */
const BEES_APART = 0.15;
/** Where the bees of a level without a hive come from. */
const SKY: Vec2 = { x: AREA.width / 2, y: AREA.height };

/** Draw one line that keeps the dogs from harm until the time is up. */
export class MiniGameDogHeadWindow extends MiniGameWindow {
  bg!: Sprite;
  world!: PhysicsWorld;
  unitNode!: Node;
  dogeNode!: Node;
  enemyNode!: Node;
  line!: Brush;
  loop!: MiniGameDogHeadMgr;
  stageName!: Label;
  timeLabel!: Label;
  ink!: ProgressBarComp;
  hint!: Node;
  private _pieces: readonly Piece[] = [];
  private readonly _bees: MiniGameDogHeadEnemy[] = [];

  protected override onLoad(): void {
    super.onLoad();
    const { node, line } = this;
    node.on('touchStart', line.begin, line);
    node.on('touchMove', line.move, line);
    node.on('touchEnd', line.lift, line);
    node.on('touchCancel', line.drop, line);
    line.onInk = left => this.ink.showShare(left, 1);
    line.onLine = () => this.letGo();
    this.world.events.on('step', this.steerBees, this);
    this.listen(dal.miniGameDogHead.evtTimeUpdate, () => (this.timeLabel.text = String(this.loop.nowTime)));
    this.stageName.text = LocaleDesc(dal.tploader.miniGameStageTpl.getTpl(this.stageId).name());
    this.ink.showShare(1, 1);
    this.loadLevel<DogLevel>(BundleDefine.MiniGame, dogLevelPath(this.stageId)).then(
      level => level && this.layOut(level),
    );
  }

  private get dogs(): MiniGameDogHeadDoge[] {
    return this.dogeNode.getComponentsInChildren(MiniGameDogHeadDoge);
  }

  private layOut({ bgIndex, beeCount, time, unitInfos }: DogLevel): void {
    const { grid, evtStartAtkUpdate } = dal.miniGameDogHead;
    grid.initGridInfo(AREA);
    grid.clearBarriers();
    this.bg.picture = dogArt.bg(bgIndex);
    this._pieces = unitInfos.map(info => this.addPiece(info));
    this.loop.init(this.dogs, time);
    this.listen(evtStartAtkUpdate, () => this.swarm(beeCount));
    this.line.isFree = point =>
      inRect({ x: 0, y: 0, ...AREA }, point) && !this._pieces.some(piece => piece.covers(point));
  }

  private addPiece(info: MiniGameDogHeadGrid): Piece {
    const isDog = info.id === DOG;
    const piece = isDog ? dogePrefab.make() : unitPrefab.make();
    piece.init(info);
    (isDog ? this.dogeNode : this.unitNode).addChild(piece.node);
    return piece;
  }

  private letGo(): void {
    this.hint.active = false;
    this.loop.status = MiniGameDogHeadMgrStatus.line;
  }

  /** The hives take turns, and so do the dogs as targets. */
  private swarm(count: number): void {
    const { dogs } = this;
    if (dogs.length === 0) return;
    const hives = this._pieces.filter(({ info }) => info.id === HIVE);
    for (let place = 0; place < count; place++) {
      this.after(place * BEES_APART, () => {
        const bee = enemyPrefab.make();
        bee.init(hives[place % hives.length]?.center ?? SKY, dogs[place % dogs.length], place);
        this.enemyNode.addChild(bee.node);
        this._bees.push(bee);
      });
    }
  }

  private steerBees(seconds: number): void {
    for (const bee of this._bees) bee.fly(seconds);
  }
}

export default prefab(MiniGameDogHeadWindow, f => (
  <Fill add={<MiniGameDogHeadMgr bind={f.loop} />}>
    <Scenery bind={f.bg} picture={dogArt.bg(1)} />
    <PhysicsWorld name="Area" bind={f.world} anchorX={0} anchorY={0} centerX={0} centerY={0} {...AREA}>
      <Box bindNode={f.unitNode} width={0} height={0} />
      <Box bindNode={f.dogeNode} width={0} height={0} />
      <Brush name="Line" bind={f.line} width={0} height={0} />
      <Box bindNode={f.enemyNode} width={0} height={0} />
    </PhysicsWorld>
    <Fill add={<SafeArea />}>
      <SignButton sign="back" name="BtnClose" left={18} top={8} />
      <TipsCard top={8} centerX={0} width={380} padding={[12, 20, 16, 20]}>
        <Column gap={6} align="center">
          <Text bind={f.stageName} size="heading" tone="light" />
          <Row gap={10} align="center">
            <Text text="#miniGame.ink" size="small" tone="white" />
            <Progress name="Ink" bind={f.ink} width={270} height={18} color="gold" />
          </Row>
        </Column>
      </TipsCard>
      <TipsCard top={8} right={14} width={100} padding={[12, 8, 8, 8]} gap={0} align="center">
        <Text text="#miniGame.holdOut" size="small" tone="white" />
        <Title name="Time" bind={f.timeLabel} tone="light" />
      </TipsCard>
      <CostRow name="Hint" bindNode={f.hint} bottom={40} centerX={0} height={52} padding={[0, 28, 0, 28]}>
        <Text text="#miniGame.dogHint" tone="white" />
      </CostRow>
    </Fill>
  </Fill>
));

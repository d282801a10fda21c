import { space } from '#art/theme';
import { ArrayUtil } from '#core/util/ArrayUtil';
import { Box, Component, Nested, type Node, prefab, Row, stopTweens, type Touch, tween, type Vec2 } from '#engine';
import { ESoundType } from '#ui/kit/ESoundType';
import { playSound } from '#ui/kit/playSound';
import { HEAD_SIZE, type RelationHead, relationHead } from './RelationHead';

/** The slot that takes a dropped head, and what follows once it has settled there. */
export interface Landing {
  readonly slot: RelationHead;
  readonly settle: () => void;
}

/** What a puzzle decides about its tray. Heads are known by their icons. */
export interface TrayRules {
  dress(head: RelationHead, icon: number): void;
  onPickUp?(): void;
  /** `at` is a point of the world. Without a landing the head returns. */
  onDrop(icon: number, at: Vec2): Landing | undefined;
}

const MOST_AT_FULL_SIZE = 4;
/** The opacity of a head in the list while its copy is dragged or flies. */
const FADED = 70;
const [FLIGHT_SECONDS, SWELL_SECONDS] = [0.2, 0.1];

/** The heads that are still to be placed, in random order. One at a time is dragged, as a floating copy. */
export class HeadTray extends Component {
  chooseContent!: Node;
  moveItem!: RelationHead;
  private _rules!: TrayRules;
  /** The finger that holds the copy. */
  private _finger: Touch | undefined;

  /** No head is in the air. */
  get canTouch(): boolean {
    return !this.moveItem.node.active;
  }

  show(icons: readonly number[], rules: TrayRules): void {
    this.stop();
    this._rules = rules;
    for (const node of this.chooseContent.children) node.destroy();
    for (const icon of ArrayUtil.fisherYatesShuffle([...icons])) this.addHead(icon);
    this.chooseContent.scale = Math.min(1, MOST_AT_FULL_SIZE / icons.length);
  }

  /** Removes the copy that is dragged or flies, without an answer. */
  stop(): void {
    stopTweens(this.moveItem.node);
    this.moveItem.node.active = false;
    this._finger = undefined;
  }

  private addHead(icon: number): void {
    const head = relationHead.make();
    const { node } = head;
    node.name = `Head${icon}`;
    this.chooseContent.addChild(node);
    this._rules.dress(head, icon);
    node.on('touchStart', touch => this.pickUp(node, icon, touch));
    node.on('touchMove', touch => this.follow(touch));
    node.on('touchEnd', touch => this.letGo(node, touch, at => this._rules.onDrop(icon, at)));
    // The finger was taken away from the game: wherever the head is by then, that is no answer.
    node.on('touchCancel', touch => this.letGo(node, touch));
  }

  private pickUp(head: Node, icon: number, touch: Touch): void {
    if (!this.canTouch) return;
    playSound(ESoundType.AUDIO_CLICK);
    this._finger = touch;
    head.opacity = FADED;
    this._rules.dress(this.moveItem, icon);
    Object.assign(this.moveItem.node, { active: true, scale: 1, worldPosition: head.worldPosition });
    this._rules.onPickUp?.();
  }

  private follow(touch: Touch): void {
    if (touch === this._finger) this.moveItem.node.worldPosition = touch;
  }

  private letGo(head: Node, touch: Touch, drop?: (at: Vec2) => Landing | undefined): void {
    if (touch !== this._finger) return;
    this._finger = undefined;
    const landing = drop?.(this.moveItem.node.worldPosition);
    if (landing) this.land(head, landing);
    else this.flyBack(head);
  }

  private land(head: Node, { slot, settle }: Landing): void {
    this.flightTo(slot.node)
      .to(SWELL_SECONDS, { scale: 1.1 })
      .call(() => {
        this.moveItem.node.active = false;
        head.destroy();
        playSound(ESoundType.AUDIO_SUCCESS);
        settle();
      })
      .start();
  }

  private flyBack(head: Node): void {
    this.flightTo(head)
      .call(() => {
        this.moveItem.node.active = false;
        head.opacity = 255;
      })
      .start();
  }

  private flightTo({ worldPosition }: Node) {
    const { x, y } = this.node.toLocal(worldPosition);
    return tween(this.moveItem.node).to(FLIGHT_SECONDS, { x, y });
  }
}

export const headTray = prefab(HeadTray, f => (
  <Box height={HEAD_SIZE + space.medium}>
    <Row name="Heads" bindNode={f.chooseContent} gap={space.large} y={6} />
    <Nested of={relationHead} name="MoveItem" bind={f.moveItem} active={false} />
  </Box>
));

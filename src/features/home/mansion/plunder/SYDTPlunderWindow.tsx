import { Box, Fill, Nested, type Node, prefab, Sprite, tween } from '#engine';
import { EWindowType } from '#enums';
import type { HomePlunderInfo } from '#protocol/home';
import { outlined, Scenery, Title } from '#ui/kit/look';
import { TouchWall } from '#ui/kit/look/TouchWall';
import { WindowKit } from '#ui/kit/WindowKit';
import { scenes } from '../art/scenes';
import { PlunderWindow } from './PlunderWindow';
import { plunderCard, ROLL_SECONDS, SYDTPlunderItems } from './SYDTPlunderItems';

/** Where each card comes from, and where it comes to rest. */
const WAYS = [
  [
    { x: 0, y: 420 },
    { x: 0, y: 140 },
  ],
  [
    { x: -500, y: -150 },
    { x: -150, y: -150 },
  ],
  [
    { x: 500, y: -150 },
    { x: 150, y: -150 },
  ],
];
const ENTRY_SECONDS = 0.8;
/** Seconds for each step: the cards gather, wait and vanish. */
const END_BEAT = 0.5;

/** A high plunder: three homes, of which the thunder strikes one. */
export class SYDTPlunderWindow extends PlunderWindow {
  enemyPar!: Node;
  private _selectIndex: number | undefined;
  private _leadsOn = false;

  private get cards(): SYDTPlunderItems[] {
    return this.enemyPar.getComponentsInChildren(SYDTPlunderItems);
  }

  /** Where it leads on to the raided home, that one frees the reels. */
  override onClose(): void {
    if (!this._leadsOn) super.onClose();
  }

  protected showPlunder(plunder: HomePlunderInfo): void {
    for (const [place, card] of this.cards.entries()) {
      const [from, to] = WAYS[place];
      card.updateView(plunder, place, index => this.choose(index));
      tween(Object.assign(card.node, from)).to(ENTRY_SECONDS, to, 'quadOut').start();
    }
  }

  private choose(index: number): void {
    if (this._selectIndex !== undefined) return;
    this._selectIndex = index;
    const largest = Math.max(...this.cards.map(({ amount }) => amount));
    for (const [place, card] of this.cards.entries()) card.playNumAni(place === index, card.amount === largest);
    this.after(ROLL_SECONDS, this.endAni);
  }

  private endAni(): void {
    for (const [place, { node }] of this.cards.entries()) {
      // They gather under the chosen one.
      node.priority = Number(place === this._selectIndex);
      tween(node).to(END_BEAT, { x: 0, y: 0 }).delay(END_BEAT).to(END_BEAT, { scale: 0 }).start();
    }
    this.after(3 * END_BEAT, () => {
      this._leadsOn = true;
      WindowKit.instance
        .OpenWindow(EWindowType.DONG_FU_PLUNDER_HOME, this._selectIndex)
        .then(window => window || super.onClose());
      this.leave();
    });
  }
}

export default prefab(SYDTPlunderWindow, f => (
  <Fill add={<TouchWall />}>
    <Scenery picture={scenes.storm()} />
    <Sprite picture={scenes.thunderer()} y={452} />
    <Title text="#home.plunder.choose" tone="light" y={320} {...outlined} />
    <Box bindNode={f.enemyPar}>
      {WAYS.map((_, place) => (
        <Nested of={plunderCard} name={`Card${place}`} />
      ))}
    </Box>
  </Fill>
));

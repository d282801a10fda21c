import type { Dress } from '#art/dress/Dress';
import { piece } from '#art/pieces';
import { Component, type Node, Sprite } from '#engine';

/** Gives the list rows within its node a shape that suits the place: `add={<Dressed dress={wishSlip} />}`. */
export class Dressed extends Component {
  /** Without one its rows are the usual ones. */
  dress: Dress | undefined;
}

function dressAround(node: Node): Dress | undefined {
  for (let place: Node | null | undefined = node; place; place = place.parent) {
    const dressed = place.getComponent(Dressed);
    if (dressed) return dressed.dress;
  }
  return undefined;
}

const kinds = new Map(Object.entries(piece.row).map(([kind, path]) => [path, kind as keyof typeof piece.row]));

class Ground extends Sprite {
  private asked = '';

  override get path(): string {
    return super.path;
  }
  override set path(value: string) {
    this.asked = value;
    this.dress();
  }

  protected override onEnable(): void {
    super.onEnable();
    this.dress();
  }

  private dress(): void {
    const kind = kinds.get(this.asked);
    const dress = kind && this.node && dressAround(this.node);
    // A dark row is a strip above a list, and looks like a tab, which is as high.
    if (dress) this.picture = kind === 'dark' ? dress.tab(kind) : dress.row(kind);
    else super.path = this.asked;
  }
}

/** The background of a row, by the path of a `piece.row`. Within a `Dressed` it is the picture of that dress. */
export const RowGround: typeof Sprite = Ground;

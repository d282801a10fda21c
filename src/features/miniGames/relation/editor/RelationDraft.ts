import type { Vec2 } from '#engine';
import { isBetween } from '../board/lines';
import type { RelationLineConfig, RelationPoint } from '../level';

/** What is typed for a head. Each is the text of a box. */
export interface HeadValues {
  /** "1,2" */
  readonly links: string;
  /** "0,100|50,-20"; a link without one ends at its head. */
  readonly ends: string;
  /** "1" for a head that is given. */
  readonly main: string;
  readonly icon: string;
  readonly buffId: string;
  readonly buffIdex: string;
  readonly scale: string;
}

export interface DraftHead {
  readonly index: number;
  position: Vec2;
  /** Nothing until they have been saved. */
  values?: HeadValues;
}

export interface DraftLine {
  readonly from: DraftHead;
  readonly to: DraftHead;
  readonly isArrow: boolean;
  text: string;
}

export const NO_VALUES: HeadValues = { links: '', ends: '', main: '', icon: '', buffId: '', buffIdex: '', scale: '' };

/** What is no number counts as 0. */
export const wholeNumber = (text = ''): number => Math.trunc(Number(text)) || 0;

const partsOf = (text: string, separator: string): string[] => text.split(separator).filter(part => part.trim());

function positionOf(text: string): Vec2 {
  const [x, y] = text.split(',');
  return { x: wholeNumber(x), y: wholeNumber(y) };
}

/** A level while it is being made. */
export class RelationDraft {
  /** On the board, in the order in which they were picked. */
  readonly heads: DraftHead[] = [];
  lines: DraftLine[] = [];

  addHead(index: number, position: Vec2): DraftHead {
    const head = { index, position };
    this.heads.push(head);
    return head;
  }

  /** A pair has one line: a new one takes the place of the old. */
  addLine(from: DraftHead, to: DraftHead, isArrow: boolean): void {
    if (from === to) return;
    const others = this.lines.filter(
      line => !isBetween({ x: line.from.index, y: line.to.index }, from.index, to.index),
    );
    this.lines = [...others, { from, to, isArrow, text: '' }];
  }

  /** The saved heads, each as `complete` makes it of its point and what was typed. */
  pointData<Point>(complete: (point: RelationPoint, values: HeadValues) => Point): Point[] {
    return this.heads.flatMap(head => (head.values ? [complete(this.pointOf(head, head.values), head.values)] : []));
  }

  get lineConfigDatas(): RelationLineConfig[] {
    return this.lines
      .filter(({ text }) => text)
      .map(({ from, to, text }) => ({ between: { x: from.index, y: to.index, z: 0 }, str: text }));
  }

  /** Its links are those that were typed, and the lines that were drawn from it. */
  private pointOf(head: DraftHead, { links, ends, main, icon }: HeadValues): RelationPoint {
    const drawn = this.lines.filter(({ from }) => from === head).map(({ to }) => to.index);
    const linePoint = [...new Set([...partsOf(links, ',').map(wholeNumber), ...drawn])];
    const typedEnds = partsOf(ends, '|').map(positionOf);
    const placeOf = (link: number) => this.heads.find(({ index }) => index === link)?.position ?? head.position;
    return {
      index: head.index,
      currentPos: head.position,
      linePoint,
      targetPos: linePoint.map((link, place) => typedEnds[place] ?? placeOf(link)),
      main: wholeNumber(main) === 1,
      icon: wholeNumber(icon),
    };
  }
}

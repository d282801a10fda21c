import { clamp, type ScrollView } from '#engine';

interface Scrolled {
  readonly m_ScrollRect: ScrollView;
  readonly isVertical: boolean;
}

/** A list's scroll view, measured in pixels along the way that the list runs. */
export class ScrollAxis {
  constructor(private readonly list: Scrolled) {}

  get viewLength(): number {
    const { view } = this.list.m_ScrollRect;
    return this.list.isVertical ? view.height : view.width;
  }

  get viewBreadth(): number {
    const { view } = this.list.m_ScrollRect;
    return this.list.isVertical ? view.width : view.height;
  }

  get offset(): number {
    const { offset } = this.list.m_ScrollRect;
    return this.list.isVertical ? offset.y : offset.x;
  }

  /** The furthest that the list can stand from its start. */
  get range(): number {
    const { maxOffset } = this.list.m_ScrollRect;
    return this.list.isVertical ? maxOffset.y : maxOffset.x;
  }

  /** Where the list stands between its start (0) and its end (1). */
  get progress(): number {
    return this.range > 0 ? clamp(this.offset / this.range, 0, 1) : 0;
  }

  goTo(offset: number, seconds: number): void {
    const { isVertical, m_ScrollRect } = this.list;
    m_ScrollRect.scrollTo(isVertical ? 0 : offset, isVertical ? offset : 0, seconds);
  }

  /** At once, even from under a finger. */
  returnToStart(): void {
    const { m_ScrollRect } = this.list;
    m_ScrollRect.stop();
    m_ScrollRect.content.position = { x: 0, y: 0 };
  }

  /** The content fills the view, however short it is. */
  setContentLength(length: number): void {
    const { isVertical, m_ScrollRect: scroll } = this.list;
    const filled = Math.max(length, this.viewLength);
    scroll.vertical = isVertical;
    scroll.horizontal = !isVertical;
    scroll.content.setSize(isVertical ? this.viewBreadth : filled, isVertical ? filled : this.viewBreadth);
  }
}

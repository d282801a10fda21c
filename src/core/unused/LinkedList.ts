/**
 * Holds values in a chain reached from the head, with a count kept beside it. Insertion and
 * removal both look up the node before the place, then relink through one shared step that moves
 * the head when there is no such node. No tail is stored, so reaching the end walks the chain.
 */
export interface LinkedNode<T> {
  readonly value: T;
  next: LinkedNode<T> | undefined;
}

/** A singly linked list. */
export class LinkedList<T> {
  head: LinkedNode<T> | undefined;
  private _count = 0;

  get count(): number {
    return this._count;
  }

  get last(): LinkedNode<T> | undefined {
    return this.before(undefined);
  }

  addLast(value: T): void {
    this.insert(value, this._count);
  }

  /** Puts the value at that position, or at the end of a shorter list. */
  insert(value: T, index: number): void {
    let previous: LinkedNode<T> | undefined;
    // With a and b in the list, index 1 stops at a, 99 stops at b, and 0 leaves no previous node,
    // so the value becomes the head.
    for (let i = 0; i < index && (previous ? previous.next : this.head); i++) previous = previous?.next ?? this.head;
    this.link(previous, { value, next: previous ? previous.next : this.head });
    this._count++;
  }

  remove(value: T): void {
    const node = this.find(value);
    if (node) this.drop(node);
  }

  removeLast(): void {
    if (this.last) this.drop(this.last);
  }

  find(value: T): LinkedNode<T> | undefined {
    for (let node = this.head; node; node = node.next) if (node.value === value) return node;
    return undefined;
  }

  print(): void {
    const values: T[] = [];
    for (let node = this.head; node; node = node.next) values.push(node.value);
    console.log(values.join(' -> '));
  }

  private before(next: LinkedNode<T> | undefined): LinkedNode<T> | undefined {
    for (let node = this.head; node; node = node.next) if (node.next === next) return node;
    return undefined;
  }

  private drop(node: LinkedNode<T>): void {
    // The node must belong to this list, since finding nothing before it is taken to mean that it
    // is the head.
    this.link(this.before(node), node.next);
    this._count--;
  }

  private link(previous: LinkedNode<T> | undefined, next: LinkedNode<T> | undefined): void {
    if (previous) previous.next = next;
    else this.head = next;
  }
}

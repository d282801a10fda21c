import type { Component, Node } from '#engine';

/** What tabs ask of the component that lights a red dot. */
export interface RedDot {
  /** Any of the keys lights it. */
  updateTypeList(keys: readonly string[]): void;
}

export const redDotOn = (node: Node | undefined): (Component & RedDot) | undefined =>
  node?.components.find((component): component is Component & RedDot => 'updateTypeList' in component);

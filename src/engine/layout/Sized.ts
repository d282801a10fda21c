import type { Component } from '../scene/Component';

/** A component whose content asks for a size. The width is settled first, so that a text can break its lines. */
export interface Sized {
  naturalWidth(): number;
  naturalHeight(width: number): number;
  /** Keeps its natural size where a text or a panel would be stretched: a picture that must not be distorted. */
  readonly isRigid?: boolean;
}

export const isSized = (component: Component): component is Component & Sized => 'naturalWidth' in component;

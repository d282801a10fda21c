import type { Component } from '../scene/Component';

/** A component whose content asks for a size. The width is settled first, so that a text can break its lines. */
export interface Sized {
  naturalWidth(): number;
  naturalHeight(width: number): number;
}

export const isSized = (component: Component): component is Component & Sized => 'naturalWidth' in component;

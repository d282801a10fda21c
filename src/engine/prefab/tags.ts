import type { Component } from '../scene/Component';
import type { Element, NodeProps, Ref } from './Element';
import type { Prefab } from './Prefab';

/** A node without a component: a free container. */
export const Box = (props: NodeProps): Element => ({ type: undefined, props: { ...props } });

/** An instance of another prefab. Its inner fields are its own; buttons in it still reach outer handlers. */
export const Nested = <C extends Component>({
  of,
  set,
  ...props
}: NodeProps & { of: Prefab<C>; bind?: Ref<C>; set?: Partial<C> }): Element => ({
  type: undefined,
  nested: of as unknown as Prefab,
  props: { ...set, ...props },
});

/** Makes any tag as large as its parent: `<ListView {...whole} />`. */
export const whole = { left: 0, right: 0, top: 0, bottom: 0 } as const;

/** A container as large as its parent, and still so when the screen changes. */
export const Fill = (props: NodeProps): Element => Box({ ...whole, ...props });

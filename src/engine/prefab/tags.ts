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

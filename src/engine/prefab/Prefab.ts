import { Layouts } from '../layout/Layouts';
import type { Component, ComponentClass } from '../scene/Component';
import type { Size } from '../scene/geometry';
import { assign, type Binding, type Element, makeNode, type Ref } from './Element';

/** The fields of a class as a layout names them; `f.icons.each` appends to a list. */
export type Fields<C> = {
  readonly [K in keyof C]-?: Ref<NonNullable<C[K]>> &
    (NonNullable<C[K]> extends readonly (infer One)[] ? { readonly each: Ref<One> } : unknown);
};

const fields = new Proxy(
  {},
  {
    get: (_, field: string) => ({ field, isList: false, each: { field, isList: true } }),
  },
);

/** A class with its layout: the description is built once, and every instance is made anew from it. */
export class Prefab<C extends Component = Component> {
  /** Whether an instance was made already. The first takes several times as long, since its code has never run. */
  wasMade = false;
  private element: Element | undefined;
  private ownSize: Size | undefined;

  constructor(
    readonly of: ComponentClass<C>,
    private readonly build: (fields: Fields<C>) => Element,
    private readonly settings: Partial<C> = {},
  ) {}

  /** The layout's outermost element, read without making anything. */
  get root(): Element {
    this.element ??= this.build(fields as Fields<C>);
    return this.element;
  }

  get name(): string {
    return (this.root.props.name as string | undefined) ?? this.of.name;
  }

  /** The size of a fresh instance. */
  get size(): Size {
    if (!this.ownSize) {
      const { node } = this.make();
      Layouts.apply(node);
      this.ownSize = node.size;
      node.destroy();
    }
    return this.ownSize;
  }

  /** Everything is constructed first and bound afterwards, so that no initial value wipes out a bound field. */
  make(): C {
    this.wasMade = true;
    const bindings: Binding[] = [];
    const node = makeNode(this.root, bindings);
    if (!node.name) node.name = this.of.name;
    const component = node.getComponent(this.of) ?? node.addComponent(this.of);
    assign(component, this.settings as Record<string, unknown>);
    const target = component as unknown as Record<string, unknown>;
    for (const { ref, value } of bindings) {
      if (ref.isList) target[ref.field] = [...((target[ref.field] as unknown[] | undefined) ?? []), value];
      else target[ref.field] = value;
    }
    node.source = () => this.make().node;
    return component;
  }
}

export const prefab = <C extends Component>(
  of: ComponentClass<C>,
  build: (fields: Fields<C>) => Element,
  settings?: Partial<C>,
) => new Prefab(of, build, settings);

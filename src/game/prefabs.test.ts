/// <reference types="vite/types/importMeta.d.ts" />
import { expect, test } from 'vitest';
import { Component, engine, type Node, Prefab } from '#engine';
import { openGallery } from '#gallery/openGallery';
import { startEngine } from '#testing';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';

const modules = import.meta.glob<object>(['/src/**/*.tsx', '!/src/**/*.test.tsx'], { eager: true });
const sources = import.meta.glob<string>(['/src/**/*.tsx', '!/src/**/*.test.tsx'], {
  eager: true,
  query: '?raw',
  import: 'default',
});

const HANDLER = /^on(?:Click|LongTouch)_(.+)/;
/** A lookup that takes the child for granted. */
const WANTED = /getChildBy(?:Name|Path)\('([^']+)'\)!/g;
/** Other texts stand for themselves, as in the gallery. */
const KEY = /^[\w.]+$/;

const nodesOf = (node: Node): Node[] => [node, ...node.children.flatMap(nodesOf)];
const prefabsIn = (holder: object) => Object.values(holder).filter(value => value instanceof Prefab);

/** Makes all prefabs of a module, with the cells and panels that its lists and tabs would make. */
function makeAll(module: object): Component[] {
  const prefabs = new Set([module, ...Object.values(module)].flatMap(prefabsIn));
  const made: Component[] = [];
  for (const prefab of prefabs) {
    const component = prefab.make();
    made.push(component);
    const inner = component.node.getComponentsInChildren(Component);
    for (const held of inner.flatMap(prefabsIn)) prefabs.add(held);
  }
  return made;
}

/** What is to be bound has neither a value nor an underscore. */
const unbound = (component: Component) =>
  Object.entries(component)
    .filter(([field, value]) => value === undefined && !field.startsWith('_'))
    .map(([field]) => `${component.constructor.name}.${field} is bound to nothing`);

/** Of the handlers that a class adds to those of every window, the ones that no node calls. */
function uncalled(component: Component): string[] {
  const names = new Set(nodesOf(component.node).map(node => node.name));
  const found: string[] = [];
  for (let type = Object.getPrototypeOf(component); type && type !== UIBaseWindow.prototype; ) {
    for (const handler of Object.getOwnPropertyNames(type)) {
      const node = HANDLER.exec(handler)?.[1];
      if (node && !names.has(node)) found.push(`${component.constructor.name}.${handler} has no node`);
    }
    type = Object.getPrototypeOf(type);
  }
  return found;
}

function missing(file: string, made: readonly Component[]): string[] {
  const nodes = made.flatMap(component => nodesOf(component.node));
  return Array.from(sources[file].matchAll(WANTED), ([, path]) => path)
    .filter(path => !nodes.some(node => node.getChildByPath(path)))
    .map(path => `${file} has no child "${path}"`);
}

test('every layout has the fields, nodes, children and texts that are counted on', async () => {
  startEngine();
  await openGallery();
  const faults = new Set<string>();
  const { translate } = engine;
  engine.translate = key => {
    const text = translate(key);
    if (text === key && KEY.test(key)) faults.add(`"#${key}" has no text`);
    return text;
  };
  for (const [file, module] of Object.entries(modules)) {
    const made = makeAll(module);
    for (const fault of [...made.flatMap(unbound), ...made.flatMap(uncalled), ...missing(file, made)]) {
      faults.add(fault);
    }
  }
  expect([...faults]).toEqual([]);
});

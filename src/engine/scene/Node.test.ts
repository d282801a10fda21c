import { expect, test, vi } from 'vitest';
import { Component, engine, Node } from '#engine';
import { expectError, startEngine } from '#testing';

const log: string[] = [];
const take = () => log.splice(0);

class Watched extends Component {
  protected override onLoad() {
    this.write('load');
  }
  protected override onEnable() {
    this.write('enable');
  }
  protected override start() {
    this.write('start');
  }
  protected override update() {
    this.write('update');
  }
  protected override lateUpdate() {
    this.write('late');
  }
  protected override onDisable() {
    this.write('disable');
  }
  protected override onDestroy() {
    this.write('destroy');
  }
  private write(hook: string) {
    log.push(`${this.node.name} ${hook}`);
  }
}

function make(name: string, parent: Node, type = Watched): Node {
  const node = new Node(name);
  node.addComponent(type);
  parent.addChild(node);
  return node;
}

test('hooks run in their order, outer nodes before inner ones', () => {
  const { stage } = startEngine();
  const outer = make('outer', new Node());
  make('inner', outer);
  const hidden = make('hidden', outer);
  hidden.active = false;
  stage.root.addChild(outer);
  expect(take()).toEqual(['outer load', 'inner load', 'outer enable', 'inner enable']);
  engine.frame(0.1);
  expect(take()).toEqual(['outer start', 'inner start', 'outer update', 'inner update', 'outer late', 'inner late']);
  outer.active = false;
  hidden.active = true;
  expect(take()).toEqual(['outer disable', 'inner disable']);
  outer.active = true;
  expect(take()).toEqual(['hidden load', 'outer enable', 'inner enable', 'hidden enable']);
  outer.destroy();
  engine.frame(0.1);
  const ends = ['outer', 'inner', 'hidden'].map(name => `${name} disable`);
  expect(take()).toEqual([...ends, 'outer destroy', 'inner destroy', 'hidden destroy']);
});

test('what an update makes starts before its own first update', () => {
  const { stage } = startEngine();
  class Maker extends Watched {
    protected override update() {
      if (this.node.children.length === 0) make('made', this.node);
    }
  }
  make('maker', stage.root, Maker);
  engine.frame(0.1);
  take();
  engine.frame(0.1);
  expect(take()).toEqual(['made start', 'made update', 'maker late', 'made late']);
});

test('a listener that another one has detached hears no more; one that fails is logged and harms nobody', () => {
  startEngine();
  const errors = expectError('A listener of "sizeChange" on panel failed:');
  const node = new Node('panel');
  const [detached, last] = [vi.fn(), vi.fn()];
  node.on('sizeChange', () => node.off('sizeChange', detached));
  node.on('sizeChange', detached);
  node.on('sizeChange', () => {
    throw new Error('broken');
  });
  node.on('sizeChange', last);
  node.setSize(1, 2);
  expect([detached.mock.calls.length, last.mock.calls.length]).toEqual([0, 1]);
  expect(errors).toHaveLength(1);
});

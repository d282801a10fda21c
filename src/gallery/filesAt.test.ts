import { expect, test } from 'vitest';
import { Backdrop, engine, Node, Skeleton, Sprite } from '#engine';
import { startEngine, turn } from '#testing';
import { filesAt } from './filesAt';

test('what lies below a tap is named by the files that would replace it', async () => {
  const { assets, stage } = startEngine();
  const svg = '<svg/>';
  const border = { left: 9, right: 9, top: 9, bottom: 9 };
  assets.draw = path => ({ width: 80, height: 60, svg, ...(path === 'panel' && { border }) });
  assets.puppet = () => ({ parts: [{ name: 'arm', picture: { width: 40, height: 40, svg } }], animations: {} });
  const show = (path: string) => {
    const sprite = new Node(path).addComponent(Sprite);
    sprite.path = path;
    stage.root.addChild(sprite.node);
    return sprite;
  };
  show('covered');
  show('panel').node.addComponent(Backdrop);
  show('icon').picture = assets.picture('icon').scaled(0.5);
  const hero = new Node('hero').addComponent(Skeleton);
  stage.root.addChild(hero.node);
  await hero.load('spine/role/1');
  await turn(0.1);
  const { x, y, width, height } = engine.stage.root.getChildByName('panel')!.worldBox;
  expect(filesAt({ x: x + width / 2, y: y + height / 2 })).toEqual([
    'spine/role/1.json',
    'icon  80×60',
    'panel  80×60  border 9',
  ]);
  expect(filesAt({ x: x + 1, y: y + 1 })).toEqual(['panel  80×60  border 9']);
});

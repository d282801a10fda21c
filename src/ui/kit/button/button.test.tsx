import { beforeEach, expect, test, vi } from 'vitest';
import { dal } from '#core/dal';
import { UIRoot, uiRoot } from '#core/UIRoot';
import { Button, engine, Fill, Label, prefab, Sprite } from '#engine';
import { EUILayers } from '#enums';
import { startEngine, tap, turn } from '#testing';
import { UIBasePanel } from '../UIBasePanel';
import { allClickView, ButtonClickTime, MeskButton } from '.';

beforeEach(() => {
  startEngine();
  UIRoot.instance = uiRoot.make();
  engine.stage.root.addChild(UIRoot.instance.node);
});

const button = prefab(MeskButton, f => (
  <Sprite name="Buy" path="usual" width={100} height={50} scale={2} add={<MeskButton normalLabelColor={0x112233} />}>
    <Label bind={f.buttonText} text="x" width={40} height={20} />
  </Sprite>
));

function show(): { made: MeskButton; clicked: ReturnType<typeof vi.fn> } {
  const made = button.make();
  const clicked = vi.fn();
  made.button.onClick = clicked;
  UIRoot.instance.normalUILayer.addChild(made.node);
  return { made, clicked };
}

const touchStart = () => engine.input.touchStart(1, 320, 568);
const touchEnd = () => engine.input.touchEnd(1);

test('a grey button is unavailable, unless it is to explain itself', () => {
  const { made, clicked } = show();
  const sprite = made.getComponent(Sprite)!;
  expect(made.buttonText!.color).toBe(0x112233);
  made.grayscale = true;
  expect([made.button.interactable, sprite.grayscale, made.buttonText!.color]).toEqual([false, true, 0x505050]);
  tap('Buy');
  expect(clicked).not.toHaveBeenCalled();
  made.grayscaleCanClick = true;
  expect(made.button.interactable).toBe(false);
  made.grayscale = false;
  made.grayscale = true;
  tap('Buy');
  expect(clicked).toHaveBeenCalledTimes(1);
  expect(made.buttonText!.color).toBe(0x505050);
});

test('a grey button may show another picture instead of its own in grey', () => {
  const { made } = show();
  const sprite = made.getComponent(Sprite)!;
  made.buttonSpriteFrame = 'grey';
  made.grayscale = true;
  expect([sprite.path, sprite.grayscale]).toEqual(['grey', false]);
  made.grayscale = false;
  expect(sprite.path).toBe('');
});

test('it shrinks under a finger on any of its parts, and comes back to its size', async () => {
  const { made } = show();
  await turn();
  touchStart();
  expect(made.node.scale).toBeCloseTo(1.9);
  touchEnd();
  expect(made.node.scale).toBe(2);
  touchStart();
  made.grayscale = true;
  touchEnd();
  expect(made.node.scale).toBeCloseTo(1.9);
  made.grayscale = false;
  tap('Buy');
  expect(made.node.scale).toBe(2);
  made.grayscale = true;
  touchStart();
  expect(made.node.scale).toBe(2);
});

test('a throttled button drops taps for 0.7 s, others never', async () => {
  const clicked = vi.fn();
  class Panel extends UIBasePanel {
    onClick_Slow = () => clicked('slow');
    onClick_Fast = () => clicked('fast');
  }
  const panel = prefab(Panel, () => (
    <Fill>
      <Button name="Slow" width={50} height={50} x={-100} add={<ButtonClickTime />} />
      <Button name="Fast" width={50} height={50} x={100} />
    </Fill>
  ));
  UIRoot.instance.normalUILayer.addChild(panel.make().node);
  const tapAfter = async (seconds: number) => {
    await turn(seconds);
    tap('Slow');
    tap('Fast');
  };
  for (const seconds of [0, 0.5, 0.3]) await tapAfter(seconds);
  expect(clicked.mock.calls.flat()).toEqual(['slow', 'fast', 'fast', 'slow', 'fast']);
});

test('a button that is wired by hand is throttled too', async () => {
  const { made, clicked } = show();
  made.node.addComponent(ButtonClickTime);
  for (const seconds of [0, 0.5, 0.3]) {
    await turn(seconds);
    tap('Buy');
  }
  expect(clicked).toHaveBeenCalledTimes(2);
});

test('the touch trail follows every finger and keeps no touch from the game', async () => {
  const { clicked } = show();
  const ended = vi.fn();
  dal.evtAllClickEnd.attach(ended);
  const view = allClickView.make();
  UIRoot.instance.getLayerNode(EUILayers.SYSTEM_TIPS).addChild(view.node);
  await turn();
  touchStart();
  engine.input.touchMove(1, 322, 570);
  await turn(0.1);
  expect(view.particle.node.worldPosition).toEqual({ x: 322, y: 570 });
  expect(view.particle.flying.length).toBeGreaterThan(0);
  expect(ended).not.toHaveBeenCalled();
  touchEnd();
  expect([ended.mock.calls.length, clicked.mock.calls.length]).toEqual([1, 1]);
  UIRoot.instance.enableClickFlower(false);
  expect(view.particle.node.active).toBe(false);
});

import { beforeEach, expect, test, vi } from 'vitest';
import { dal } from '#core/dal';
import { UIRoot, uiRoot } from '#core/UIRoot';
import { Button, engine, Fill, prefab } from '#engine';
import { EWindowType } from '#enums';
import { find, isVisible, startEngine, tap, text, touch, turn } from '#testing';
import { UIBaseWindow } from '../UIBaseWindow';
import { WindowKit } from '../WindowKit';
import { fullWindow, popup, windowTable } from '../WindowTable';
import { EmptyState, FullWindow, Popup, PrimaryButton, Scenery, Text } from '.';

class Whole extends UIBaseWindow {
  onClick_BtnOK() {}
}
class Small extends UIBaseWindow {}
class Question extends UIBaseWindow {}

const prefabs = {
  Whole: prefab(Whole, () => (
    <FullWindow title="whole">
      <Text name="first" text="text" />
      <PrimaryButton name="BtnOK" text="ok" />
    </FullWindow>
  )),
  Small: prefab(Small, () => (
    <Popup title="small">
      <Text text="text" />
    </Popup>
  )),
  Question: prefab(Question, () => (
    <Popup modal={true} height={400}>
      <Text name="first" text="text" />
    </Popup>
  )),
};
const table = windowTable('test', {
  [EWindowType.BAG]: fullWindow(async () => ({ default: prefabs.Whole })),
  [EWindowType.MAIL]: popup(async () => ({ default: prefabs.Small })),
  [EWindowType.SHOP]: popup(async () => ({ default: prefabs.Question })),
});

beforeEach(() => {
  startEngine();
  UIRoot.instance = uiRoot.make();
  engine.stage.root.addChild(UIRoot.instance.node);
  WindowKit.instance = new WindowKit([table], { restart: () => {}, end: () => {} });
});

async function open(type: EWindowType): Promise<UIBaseWindow> {
  const opened = WindowKit.instance.OpenWindow(type);
  await turn(0.6);
  return (await opened)!;
}

test.each([EWindowType.BAG, EWindowType.MAIL, EWindowType.SHOP])('window %i closes by its button', async type => {
  const window = await open(type);
  tap('BtnClose');
  expect(window.isValid).toBe(false);
});

test('a tap beside a popup closes it, unless it must be answered; a tap on it does not', async () => {
  const small = await open(EWindowType.MAIL);
  touch(320, 568);
  expect(small.isValid).toBe(true);
  touch(320, 1100);
  expect(small.isValid).toBe(false);
  const question = await open(EWindowType.SHOP);
  touch(320, 1100);
  expect(question.isValid).toBe(true);
});

test.each([EWindowType.BAG, EWindowType.MAIL, EWindowType.SHOP])('no touch goes through window %i', async type => {
  const clicked = vi.fn();
  const below = prefab(Button, () => <Fill />, { onClick: clicked });
  UIRoot.instance.hub.addChild(below.make().node);
  await open(type);
  for (const y of [568, 20]) touch(320, y);
  expect(clicked).not.toHaveBeenCalled();
});

test('the content of a window stands below its title bar, and that below the notch', async () => {
  const top = () => {
    const { y, height } = find('first').worldBox;
    return engine.stage.root.height - y - height;
  };
  await open(EWindowType.BAG);
  const usual = top();
  expect(usual).toBeGreaterThan(92);
  (engine as ReturnType<typeof startEngine>).platform.resize(640, 1386, 76, 56);
  await turn();
  expect(top()).toBe(usual + 76);
});

test('a popup unrolls with its pictures, and after a moment without them', async () => {
  engine.assets.makeReady = () => false;
  WindowKit.instance.OpenWindow(EWindowType.MAIL);
  while (!isVisible('Sheet')) await turn();
  await turn(1);
  expect([find('Sheet').opacity, UIRoot.instance.isLoading], 'what is not seen takes no taps').toEqual([0, true]);
  await turn(1);
  expect([find('Sheet').opacity, UIRoot.instance.isLoading]).toEqual([255, false]);
});

test('nobody says that there is nothing while something that was asked has no answer', async () => {
  const isAsking = vi.spyOn(dal, 'isAsking', 'get').mockReturnValue(true);
  const page = prefab(Button, () => (
    <Fill>
      <EmptyState name="Empty" text="nobody" />
    </Fill>
  )).make().node;
  UIRoot.instance.hub.addChild(page);
  const opacity = () => find('Empty').opacity;
  const seen = [opacity()];
  const lookOn = async (seconds: number) => {
    await turn(seconds);
    seen.push(opacity());
  };
  await lookOn(1);
  isAsking.mockReturnValue(false);
  await lookOn(0.1);
  // A short question does not let it flicker.
  isAsking.mockReturnValue(true);
  await lookOn(0.3);
  await lookOn(0.3);
  expect(seen).toEqual([0, 0, 255, 255, 0]);
});

test('a popup is as high as its content', async () => {
  await open(EWindowType.MAIL);
  const sheet = find('Sheet');
  expect([sheet.width, sheet.scale, sheet.opacity]).toEqual([580, 1, 255]);
  expect(sheet.height).toBeGreaterThan(150);
  expect(sheet.height).toBeLessThan(220);
  expect(text(sheet)).toBe('text small');
});

test.each([
  { name: 'a short phone', screen: [640, 1136], place: [720, 1386], other: [640, 1280] },
  { name: 'a long phone', screen: [640, 1386], place: [720, 1386], other: [693, 1386] },
  { name: 'a tablet', screen: [852, 1136], place: [852, 1386], other: [852, 1704] },
  { name: 'a wide window', screen: [1800, 1136], place: [1800, 2887.5], other: [1800, 3600] },
])('on $name, a place keeps its heights and any other picture its shape', async ({ screen, place, other }) => {
  const [width, height] = screen;
  (engine as ReturnType<typeof startEngine>).platform.resize(width, height);
  const sizeOf = async (path: string, size: { width: number; height: number; phoneWidth?: number }) => {
    const picture = engine.assets.drawing(path, { svg: '', ...size });
    const { node } = prefab(Button, () => (
      <Fill>
        <Scenery name={path} picture={picture} />
      </Fill>
    )).make();
    UIRoot.instance.hub.addChild(node);
    await turn();
    const { width, height } = find(path);
    return [width, height];
  };
  expect(await sizeOf('place', { width: 720, height: 1386, phoneWidth: 640 })).toEqual(place);
  expect(await sizeOf('other', { width: 640, height: 1280 })).toEqual(other);
});

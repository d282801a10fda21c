import { expect, test } from 'vitest';
import { document } from '#art/svg';
import { UIRoot, uiRoot } from '#core/UIRoot';
import { Box, type Children, Component, engine, Fill, prefab, Row, Scroll, Sprite } from '#engine';
import { MemoryPlatform, startEngine, turn } from '#testing';
import { Card, ListRow, Popup, PrimaryButton, Text } from '#ui/kit/look';
import { asPhone, PHONES } from '../phones';
import { layoutFaults } from './layoutFaults';

class Screen extends Component {}

const LONG = '山高水深'.repeat(12);
const many = (count: number, make: () => Children) => Array.from({ length: count }, make);

async function faultsOf(layout: () => Children): Promise<string[]> {
  startEngine(asPhone(new MemoryPlatform(), PHONES[1]));
  UIRoot.instance = uiRoot.make();
  engine.stage.root.addChild(UIRoot.instance.node);
  UIRoot.instance.normalUILayer.addChild(prefab(Screen, () => <Fill>{layout()}</Fill>).make().node);
  await turn(1);
  return layoutFaults();
}

/** A picture that keeps its corners. */
const paper = () => engine.assets.drawing('paper', document(40, 40, '', 9));

const inPopup = (content: () => Children) => () => <Popup title="告示">{content()}</Popup>;

// biome-ignore format: one case a line
test.each<[string, () => Children]>([
  ['runs out of its ground', inPopup(() => <Text text={LONG} wrap={false} />)],
  ['runs out of its ground', () => <Card width={200} height={60}><Text text={LONG} /></Card>],
  ['runs out of its ground', () => <Card width={200}><Box height={40}><Text text="山高水深" left={120} /></Box></Card>],
  ['runs out of its ground', () => <Box><Sprite picture={paper()} width={186} height={90} /><Text text={LONG.slice(0, 12)} wrap={false} /></Box>],
  ['MeskButton.buttonText) runs out of its ground', () => <Card width={200}><PrimaryButton text="山高水深山高水深山高" width={300} /></Card>],
  ['runs out of its window', inPopup(() => <Text text="山高水深" right={-20} top={100} />)],
  ['runs out of the screen', () => <Text text="山高水深" left={-30} top={200} />],
  ['runs out of its list', () => <Scroll width={300} height={300}><Text text={LONG} wrap={false} /></Scroll>],
  ['is a key without a text', () => <Text text="sign.tody" />],
  ['counts from 0', () => <Text text="第0名" />],
  ['is in simplified script', () => <Text text="万里长城" />],
  ['is cut off', () => <Text text={LONG} width={200} height={40} overflow="clamp" />],
  ['is cut off', () => <Text text={LONG} width={200} height={40} wrap={false} overflow="shrink" />],
  ['Lower is covered by', () => [<PrimaryButton name="Lower" />, <PrimaryButton x={60} />]],
  ['lies off the screen', () => <PrimaryButton right={-120} />],
  ['lies off the screen', () => <PrimaryButton top={0} />],
  ['is cut by its list by 30', () => <Scroll width={300} height={300}><ListRow width={360} /></Scroll>],
  ['lies outside its list', () => <Scroll width={300} height={300}><Row><Box width={180} /><PrimaryButton width={150} /></Row></Scroll>],
  ['lies outside its list', () => <Scroll width={300} height={300}><Row>{many(2, () => <PrimaryButton />)}</Row></Scroll>],
])('case %#: finds what %s', async (fault, layout) => {
  expect(await faultsOf(layout)).toEqual([expect.stringContaining(fault)]);
});

// biome-ignore format: one case a line
test.each<[string, () => Children]>([
  ['a text that wraps', inPopup(() => <Text text={LONG} />)],
  ['a hint below a popup', inPopup(() => <Text text="回去" centerX={0} bottom={-60} />)],
  ['what hangs over an edge on purpose', () => <Card width={200} height={100}><Text text="新" right={-30} top={0} /><Text text="山高水深" x={90} floating={true} /></Card>],
  ['rows scrolled out of sight', inPopup(() => [<Scroll height={200}>{many(30, () => <PrimaryButton text="同意" />)}</Scroll>, <PrimaryButton />])],
  ['what lies below a popup', () => [<PrimaryButton right={-120} />, <PrimaryButton />, inPopup(() => <PrimaryButton />)()]],
  ['what is hidden', () => [<PrimaryButton />, <PrimaryButton active={false} />, <Box opacity={0}><Text text={LONG} wrap={false} /></Box>]],
  ['a button within another', () => <PrimaryButton><PrimaryButton width={120} /></PrimaryButton>],
  ['dots that belong to the text', () => <Text text="且慢…" width={200} height={40} overflow="clamp" />],
])('has nothing against %s', async (_, layout) => {
  expect(await faultsOf(layout)).toEqual([]);
});

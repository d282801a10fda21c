import { expect, test, vi } from 'vitest';
import { PacketOut } from '#core/net/packets';
import { Requests } from '#core/net/Requests';
import { Component, engine, prefab, Row, Sprite } from '#engine';
import { startEngine, tap, turn } from '#testing';
import { StripTab, Tabs, type ToggelComp, toggelComp } from '.';

const put = <C extends Component>(component: C, y = 300): C => {
  component.node.position = { x: 300, y };
  engine.stage.root.addChild(component.node);
  return component;
};

class Strip extends Component {
  tabs!: Tabs;
}
const strip = prefab(Strip, f => (
  <Row add={<Tabs bind={f.tabs} />}>
    {['info', 'rank'].map(name => (
      <StripTab name={name} width={60} height={40} add={<Sprite />} />
    ))}
  </Row>
));

test('a strip reports taps on other tabs, and shows what its owner selects', async () => {
  startEngine();
  const { tabs } = put(strip.make());
  const clicked = vi.fn();
  tabs.clickEvents = [clicked];
  await turn();
  const tints = () => [...tabs.allTab.values()].map(tab => tab.background!.tint);
  tap(tabs.getTab('info')!.node);
  tap(tabs.getTab('rank')!.node);
  expect([clicked.mock.calls, tabs.selectedKey, tints()]).toEqual([[['rank']], 'info', [0x787878, 0xffffff]]);
  tabs.selectedKey = 'rank';
  expect(tints()).toEqual([0xffffff, 0x787878]);
});

test('a tab or a toggle takes the tap that comes back to it while its last one is unanswered', async () => {
  startEngine();
  const requests = new Requests();
  engine.input.onTap = (...tapped) => requests.onTap(...tapped);
  let sent = 0;
  const send = () => requests.admits(new PacketOut(1, Uint8Array.of(sent++)));
  const { tabs } = put(strip.make());
  const toggle: ToggelComp = put(toggelComp.make(), 500);
  await turn();
  tabs.clickEvents = [send];
  toggle.setState('跳过战斗', true, send);
  const taps = [tabs.getTab('rank')!, tabs.getTab('rank')!, toggle, toggle];
  for (const { node } of taps) tap(node);
  expect(sent).toBe(taps.length);
});

test('a toggle calls back when the player flips it, not when code does', async () => {
  startEngine();
  const toggle: ToggelComp = put(toggelComp.make());
  const flipped = vi.fn(() => toggle.selectedState);
  toggle.setState('跳过战斗', true, flipped);
  await turn();
  expect([toggle.title.text, toggle.selected.active]).toEqual(['跳过战斗', true]);
  toggle.selectedState = false;
  expect(flipped).not.toHaveBeenCalled();
  tap(toggle.node);
  expect([flipped.mock.results, toggle.selected.active]).toEqual([[{ type: 'return', value: true }], true]);
});

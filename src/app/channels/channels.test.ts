import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { GlobalEvent } from '#core/events/GlobalEvent';
import { Configure } from '#core/settings/Configure';
import { EChannelCode } from '#core/settings/EChannelCode';
import { engine, Node } from '#engine';
import { startEngine } from '#testing';
import { ChannelControl } from '../unused/ChannelControl';
import { DeferPromise } from './DeferPromise';
import { DevSDK, HISTORY_ACCOUNT } from './DevSDK';

beforeEach(() => void startEngine());

function build(settings: Partial<typeof Configure>): void {
  const own = { ...Configure };
  Object.assign(Configure, settings);
  onTestFinished(() => void Object.assign(Configure, { channel: own.channel, autoLogin: own.autoLogin }));
}

test('with automatic login, the development adapter asks nobody', async () => {
  build({ autoLogin: true });
  const events = vi.fn();
  GlobalEvent.instance.on(GlobalEvent.SDK_EVENT, events);
  const adapter = new DevSDK();
  expect([await adapter.initSDK(), await adapter.login(), adapter.getUser()]).toEqual([true, undefined, undefined]);
  expect(events).toHaveBeenCalledWith({ eventName: 'init', eventData: true });
  engine.platform.storage.set(HISTORY_ACCOUNT, '云中君');
  const user = await adapter.login();
  expect(user).toEqual({ account: '云中君', channel: 'dk', validateCode: Configure.developmentCode });
  expect(adapter.getUser()).toBe(user);
});

test.each([
  [EChannelCode.DEV, [true, true, true, true]],
  [EChannelCode.OV, [true, false, true, false]],
  [EChannelCode.OV_AI, [true, true, false, false]],
  [EChannelCode.YQ, [true, false, false, false]],
  [EChannelCode.KX, [true, true, false, true]],
])('channel %d shows its groups of nodes', (channel, shown) => {
  build({ channel });
  const nodes = shown.map((_, group) => {
    const node = new Node();
    node.addComponent(ChannelControl).channel = group;
    engine.stage.root.addChild(node);
    return node;
  });
  expect(nodes.map(node => node.active)).toEqual(shown);
});

test('a deferred completion is settled once, from outside', async () => {
  const deferred = new DeferPromise<number>();
  const { promise } = deferred;
  deferred.resolve(1);
  deferred.reject(new Error('too late'));
  expect([await promise, deferred.promise]).toEqual([1, undefined]);
});

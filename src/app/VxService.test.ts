import { expect, test } from 'vitest';
import { PacketHandlers } from '#core/net/PacketHandlers';
import type { PacketOut } from '#core/net/packets';
import type { Server } from '#core/net/Server';
import { serverSide } from '#protocol/wire';
import { WXService } from '#protocol/wx';
import { VxService } from './VxService';

const key = [1, 2, 3, 4, 5, 6, 7, 8];

/** One end of a connection without a socket. */
class End extends PacketHandlers {
  far!: End;

  send(packet: PacketOut) {
    this.far.receive(packet.bytes(key), key);
  }
}

test('the reward for collecting the game is asked for, and told by the server on its own', () => {
  const [near, far] = [new End(), new End()];
  near.far = far;
  far.far = near;
  const side = new (serverSide(WXService))(far);
  side.on('GetWXCollectibleReward', () => side.WXCollectibleRewardResponse({ collectibleReward: true }));
  const model = new VxService();
  const heard: boolean[] = [];
  model.evtVXupdateEvent.attach(() => heard.push(model.drawState));
  model.onServerConnect(near as unknown as Server);

  expect(model.drawState).toBe(false);
  side.WXPlayerRecord({ collectibleReward: true });
  expect(model.drawState).toBe(true);
  side.WXPlayerRecord({ collectibleReward: false });
  expect([model.drawState, heard]).toEqual([false, []]);
  model.applyDarwVx();
  expect(heard).toEqual([true]);
});

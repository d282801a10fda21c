import { PacketHandlers } from '#core/net/PacketHandlers';
import type { PacketOut } from '#core/net/packets';
import { Server } from '#core/net/Server';
import { timestampMs } from '#core/time/serverTime';
import { socketPair } from '#engine/platform/memory/socketPair';
import type { Socket } from '#engine/platform/Platform';
import { EWindowType } from '#enums';
import { WindowKit } from '#ui/kit/WindowKit';
import { fullWindow, windowTable } from '#ui/kit/WindowTable';
import { dal } from './dal';
import { Ledger } from './Ledger';
import { serveLedger } from './server';

const windows = windowTable('ledger', {
  [EWindowType.SAMPLE_LEDGER]: fullWindow(() => import('./LedgerWindow')),
});

const key = [3, 1, 4, 1, 5, 9, 2, 6];

class Line extends PacketHandlers {
  constructor(private readonly socket: Socket) {
    super();
    socket.onMessage = frame => this.receive(frame, key);
  }

  send(packet: PacketOut): void {
    this.socket.send(packet.bytes(key));
  }
}

/**
 * The ledger tests the kit as a whole, and is no part of the game: no feature is wired like this. Gives the running hub
 * its model, joined to a server of its own, and opens its window.
 */
export async function openLedger(count = 5000): Promise<void> {
  WindowKit.instance.addTables([windows]);
  const [near, far] = socketPair();
  const server = new Server(() => near, { request: key, response: key });
  await server.connect('sample');
  dal.addModel('ledger', Ledger)._serviceConnect(server);
  serveLedger(new Line(far), timestampMs(), count);
  await WindowKit.instance.OpenWindow(EWindowType.SAMPLE_LEDGER);
}

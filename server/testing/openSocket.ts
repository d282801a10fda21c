import type { WebSocket } from 'ws';
import type { Socket } from '#engine/platform/Platform';

/** A real socket as the game's client wants it. */
export function openSocket(socket: WebSocket): Socket {
  const own: Socket = {
    onOpen: undefined,
    onMessage: undefined,
    onClose: undefined,
    send: bytes => socket.send(bytes),
    close: () => socket.close(),
  };
  socket.binaryType = 'arraybuffer';
  socket.on('open', () => own.onOpen?.());
  socket.on('message', data => own.onMessage?.(new Uint8Array(data as ArrayBuffer)));
  socket.on('close', (code, reason) => own.onClose?.({ code, reason: String(reason) }));
  socket.on('error', () => {});
  return own;
}

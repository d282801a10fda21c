import type { IncomingMessage, Server, ServerResponse } from 'node:http';
import { type WebSocket, WebSocketServer } from 'ws';
import type { GameServer, ServerSocket } from '../frame/GameServer';
import { answer, SOCKET_PATH } from './answer';
import { isNear } from './ownNetwork';
import { pageFile } from './page';

const LARGEST_MESSAGE = 1_000_000;
const LOST_LINE = 1006;
/** Milliseconds after which a silent line is asked whether anybody is there. */
const SILENCE = 60_000;

function toServerSocket(socket: WebSocket): ServerSocket {
  const own: ServerSocket = {
    onMessage: undefined,
    onClose: undefined,
    send: bytes => socket.send(bytes),
    close: code => (code === LOST_LINE ? socket.terminate() : socket.close()),
  };
  socket.binaryType = 'arraybuffer';
  socket.on('message', (data, isBinary) => isBinary && own.onMessage?.(new Uint8Array(data as ArrayBuffer)));
  socket.on('close', (code, reason) => own.onClose?.({ code, reason: String(reason) }));
  // A broken frame closes the line, which is all there is to do.
  socket.on('error', () => {});
  return own;
}

async function read(request: IncomingMessage): Promise<string> {
  let body = '';
  for await (const part of request.setEncoding('utf8')) {
    body += part;
    if (body.length > LARGEST_MESSAGE) throw new Error('too long');
  }
  return body;
}

async function respond(server: GameServer, page: string, request: IncomingMessage, response: ServerResponse) {
  const { method = '', url = '/', headers } = request;
  const said = answer(server, { method, path: url, body: await read(request), host: headers.host ?? 'localhost' });
  const file = said
    ? { type: 'application/json', body: JSON.stringify(said) }
    : await pageFile(page, decodeURIComponent(url.replace(/\?.*/s, '')));
  response.writeHead(file ? 200 : 404, { 'content-type': file?.type ?? 'text/plain', 'cache-control': 'no-cache' });
  response.end(file?.body ?? 'Not found');
}

/** Lets a game server answer on an open port: its services, the built page and the players' connections. */
export function serve(http: Server, server: GameServer, page: string): void {
  http.on('request', (request, response) => {
    if (!isNear(request.socket.remoteAddress)) response.writeHead(403).end();
    else {
      respond(server, page, request, response).catch(fault => {
        console.error(`${request.method} ${request.url} could not be answered:`, fault);
        response.writeHead(400).end();
      });
    }
  });
  // A phone that lost its network says no goodbye.
  http.on('connection', socket => socket.setKeepAlive(true, SILENCE));
  const sockets = new WebSocketServer({
    server: http,
    path: SOCKET_PATH,
    maxPayload: LARGEST_MESSAGE,
    // Whoever knows an account's name can log in with it, so strangers stay out.
    verifyClient: ({ req }: { req: IncomingMessage }) => isNear(req.socket.remoteAddress),
  });
  sockets.on('connection', socket => server.accept(toServerSocket(socket)));
}

import { once } from 'node:events';
import { type AddressInfo, createServer } from 'node:net';
import type { Remote } from './RemoteTab';
import { runBeside } from './runBeside';

async function freePort(): Promise<number> {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const { port } = server.address() as AddressInfo;
  server.close();
  await once(server, 'close');
  return port;
}

/** Runs WebKit until the test has finished, and speaks WebDriver with it. */
export async function openWebKit(command: string, env: NodeJS.ProcessEnv): Promise<Remote> {
  const port = await freePort();
  const driver = `http://127.0.0.1:${port}`;
  await runBeside([command, `--port=${port}`], () => fetch(`${driver}/status`).catch(() => undefined), env);

  async function ask(path: string, body: object) {
    const response = await fetch(`${driver}/session${path}`, { method: 'POST', body: JSON.stringify(body) });
    // biome-ignore lint/suspicious/noExplicitAny: each command has its own
    const { value } = (await response.json()) as { value: any };
    if (value?.error) throw new Error(`${path}: ${value.message}`);
    return value;
  }

  const { sessionId } = await ask('', { capabilities: {} });
  return {
    open: url => ask(`/${sessionId}/url`, { url }),
    run: expression => ask(`/${sessionId}/execute/async`, { script: `${expression}.then(arguments[0])`, args: [] }),
    act: source => ask(`/${sessionId}/actions`, { actions: [source] }),
  };
}

import { once } from 'node:events';
import { WebSocket } from 'ws';
import type { Remote } from './RemoteTab';
import { runBeside } from './runBeside';

interface Answer {
  readonly id: number;
  /** The code of a refusal, which `message` explains. */
  readonly error?: string;
  readonly message?: string;
  // biome-ignore lint/suspicious/noExplicitAny: each command has its own
  readonly result: any;
}

/** Runs Firefox until the test has finished, and speaks WebDriver BiDi with it. */
export async function openFirefox(command: string, env: NodeJS.ProcessEnv): Promise<Remote> {
  const start = [command, '--headless', '--remote-debugging-port=0', '--profile', env.HOME!];
  const address = await runBeside(start, output => /BiDi listening on (ws:\S+)/.exec(output)?.[1], env);
  const socket = new WebSocket(`${address}/session`);
  await once(socket, 'open');

  const waiting: ((answer: Answer) => void)[] = [];
  socket.on('message', data => {
    const answer: Answer = JSON.parse(String(data));
    waiting[answer.id]?.(answer);
  });
  async function ask(method: string, params: object) {
    const answer = await new Promise<Answer>(resolve => {
      const id = waiting.push(resolve) - 1;
      socket.send(JSON.stringify({ id, method, params }));
    });
    if (answer.error) throw new Error(`${method}: ${answer.message}`);
    return answer.result;
  }

  await ask('session.new', { capabilities: {} });
  const [{ context }] = (await ask('browsingContext.getTree', {})).contexts;
  return {
    open: url => ask('browsingContext.navigate', { context, url, wait: 'complete' }),
    run: async expression => {
      const order = { expression, target: { context }, awaitPromise: true };
      const { result, exceptionDetails } = await ask('script.evaluate', order);
      if (exceptionDetails) throw new Error(exceptionDetails.text);
      return result.value;
    },
    act: source => ask('input.performActions', { context, actions: [source] }),
  };
}

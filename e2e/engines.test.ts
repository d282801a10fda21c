import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { openFirefox } from './engines/firefox';
import { folderForTest } from './engines/folderForTest';
import { preparedPage } from './engines/preparedPage';
import { RemoteTab } from './engines/RemoteTab';
import { runBeside } from './engines/runBeside';
import { openWebKit } from './engines/webkit';
import { GameHost } from './GameHost';
import { GamePage } from './GamePage';
import { winFirstFight } from './winFirstFight';

/** The path of an installed program, by any of its names. */
function findProgram(...names: readonly string[]): string | undefined {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return folders.flatMap(folder => names.map(name => join(folder, name))).find(existsSync);
}

/** Both browsers draw only where there is a screen. This one is seen by nobody. */
const xvfb = findProgram('Xvfb');

async function openScreen(): Promise<string> {
  const start = [xvfb!, '-displayfd', '1', '-screen', '0', '1024x768x24', '-nolisten', 'tcp'];
  return `:${await runBeside(start, output => /^(\d+)\n/m.exec(output)?.[1])}`;
}

const engines = [
  { name: 'Firefox', program: findProgram('firefox', 'firefox-esr'), open: openFirefox },
  { name: 'WebKit', program: findProgram('WebKitWebDriver'), open: openWebKit },
];

for (const { name, program, open } of engines) {
  test.skipIf(!program || !xvfb)(`a first fight in ${name}`, async () => {
    const host = new GameHost(preparedPage());
    await host.start();
    onTestFinished(() => host.stop());
    const env = { DISPLAY: await openScreen(), GDK_BACKEND: 'x11', LIBGL_ALWAYS_SOFTWARE: '1', HOME: folderForTest() };
    const tab = new RemoteTab(await open(program!, env));
    const game = new GamePage(tab);

    await tab.goto(host.address);
    await winFirstFight(game);
    expect(await tab.evaluate('errors')).toEqual([]);

    // Now the scripts come from the browser's cache, and so in another order.
    await tab.goto(host.address);
    await game.tap('LoginButton');
    await game.tap('BtnStart');
    await game.read('MenuFrame', '历练');
    expect(await tab.evaluate('errors')).toEqual([]);
  });
}

import configTable from 'virtual:config-table';
import { ErrorLog } from '#app/http/ErrorLog';
import { start } from '#app/start';
import { configBundle } from '#config/configBundle';
import { TelvorConfigure } from '#core/settings/TelvorConfigure';
import { Engine, runEngine } from '#engine';
import { BrowserPlatform } from '#engine/platform/browser/BrowserPlatform';
import { Renderer } from '#engine/render/Renderer';
import { listen } from './listen';

window.addEventListener('error', ({ filename, lineno, message, error }) =>
  ErrorLog.handle(`${filename}:${lineno}`, message, error?.stack ?? ''),
);
window.addEventListener('unhandledrejection', ({ reason }) => ErrorLog.handle('', String(reason), reason?.stack ?? ''));

const host = document.getElementById('game')!;
const canvas = host.querySelector('canvas')!;
const platform = new BrowserPlatform(host);
const engine = new Engine(platform);
runEngine(engine);
if (TelvorConfigure.Debug.framework) Object.assign(window, { engine });

const renderer = await Renderer.start(engine, canvas);
const fitScreen = () => renderer.fit(platform.screen.density);
platform.screen.onResize = fitScreen;
fitScreen();
listen(engine, platform.screen, canvas);

let last = performance.now();
const frame = (now: number) => {
  engine.frame(Math.max(now - last, 0) / 1000);
  last = now;
  renderer.draw();
  requestAnimationFrame(frame);
};
requestAnimationFrame(frame);

start(configBundle(configTable));

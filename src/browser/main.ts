import configTable from 'virtual:config-table';
import { ErrorLog } from '#app/http/ErrorLog';
import { configBundle } from '#config/configBundle';
import { Configure } from '#core/settings/Configure';
import { EChannelCode } from '#core/settings/EChannelCode';
import { editionOf } from '#core/settings/editions';
import { TelvorConfigure } from '#core/settings/TelvorConfigure';
import { Engine, runEngine } from '#engine';
import { BrowserPlatform } from '#engine/platform/browser/BrowserPlatform';
import { start } from '#game/start';
import { display, run } from './display';

window.addEventListener('error', ({ filename, lineno, message, error }) =>
  ErrorLog.handle(`${filename}:${lineno}`, message, error?.stack ?? ''),
);
window.addEventListener('unhandledrejection', ({ reason }) => ErrorLog.handle('', String(reason), reason?.stack ?? ''));

const edition = new URLSearchParams(location.search).get('edition');
if (edition && Configure.channel === EChannelCode.DEV) Object.assign(Configure, editionOf(edition));

const platform = new BrowserPlatform(document.getElementById('game')!);
await platform.loadFonts();
const engine = new Engine(platform);
runEngine(engine);
if (TelvorConfigure.Debug.framework) Object.assign(window, { engine });
run(engine, await display(engine, platform));
start(configBundle(configTable));

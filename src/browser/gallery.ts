import { Engine, runEngine } from '#engine';
import { BrowserPlatform } from '#engine/platform/browser/BrowserPlatform';
import { MemoryStorage } from '#engine/platform/memory/MemoryPlatform';
import { ELangType } from '#enums';
import { type Entry, loadCatalogue, select } from '#gallery/catalogue';
import { chooseLanguage } from '#gallery/phones';
import { show } from '#gallery/show';
import { display, run } from './display';
import { onTestsDay } from './gallery/onTestsDay';
import type { Order } from './gallery/shoot';
import { tellPaths } from './gallery/tellPaths';
import { turn } from './gallery/turn';

/**
 * gallery.html lists everything; gallery.html?show=SETTING plays one exhibit, with &lang=TW in traditional script. With
 * &paths it tells the paths of what lies below a tap, for files that shall replace it.
 */
const address = new URLSearchParams(location.search);
const { entries, faults } = await loadCatalogue();
for (const fault of faults) console.warn(fault);

function entryOf(name: string): Entry {
  const entry = entries.find(one => one.name === name);
  if (!entry) throw new Error(`The gallery has no "${name}"`);
  return entry;
}

async function play(entry: Entry): Promise<void> {
  const platform = onTestsDay(new BrowserPlatform(document.getElementById('game')!));
  await platform.loadFonts();
  // A storage of its own: the gallery must not change what the game has stored in this browser.
  const storage = new MemoryStorage();
  if (address.get('lang') === 'TW') chooseLanguage(storage, ELangType.TW);
  Object.assign(platform, { storage });
  const engine = new Engine(platform);
  runEngine(engine);
  const renderer = await display(engine, platform);
  if (address.has('paths')) tellPaths(platform.screen);
  await show(entry, turn);
  Object.assign(window, { engine });
  run(engine, renderer, platform.screen);
}

function list(): void {
  const links = entries.map(({ name }) => {
    const link = document.createElement('a');
    link.href = `?show=${name}`;
    link.textContent = name;
    return link;
  });
  const nav = document.createElement('nav');
  nav.append(...links);
  document.body.replaceChildren(nav);
}

/** What `npm run shots` asks of this page. */
const gallery = {
  faults,
  namesIn: (name: string) => select(entries, name).map(entry => entry.name),
  shoot: async (names: readonly string[], order: Order) =>
    (await import('./gallery/shoot')).shoot(names.map(entryOf), order),
};

const name = address.get('show');
if (name) await play(entryOf(name));
else list();
Object.assign(window, { gallery });

import { Engine, runEngine } from '#engine';
import { BrowserPlatform } from '#engine/platform/browser/BrowserPlatform';
import { MemoryStorage } from '#engine/platform/memory/MemoryPlatform';
import { ELangType } from '#enums';
import { names, openGallery, show } from '#gallery/openGallery';
import { display, run } from './display';

/**
 * Shows one thing by itself: gallery.html?show=Popup, with &lang=TW in traditional script. With &at=1 time stands still
 * one second after its opening, so that its pictures come out alike.
 */
const address = new URLSearchParams(location.search);
const FRAME = 1 / 60;

/** Waits for files and scripts without letting time pass. */
async function settle({ pending }: Engine): Promise<void> {
  do {
    await pending.settle();
    await new Promise(resolve => setTimeout(resolve));
  } while (pending.count > 0);
}

async function open(name: string): Promise<void> {
  const platform = new BrowserPlatform(document.getElementById('game')!);
  // What the game itself has stored stays as it is.
  const storage = new MemoryStorage();
  if (address.get('lang') === 'TW') storage.set('langType', String(ELangType.TW));
  Object.assign(platform, { storage });
  const engine = new Engine(platform);
  runEngine(engine);
  Object.assign(window, { engine });
  const renderer = await display(engine, platform);

  await openGallery();
  const shown = show(name);
  const at = Number(address.get('at'));
  for (let time = 0; time < at; time += FRAME) {
    await settle(engine);
    engine.frame(FRAME);
  }
  if (at > 0) {
    // The first drawing sends for the pictures, the second one shows them.
    renderer.draw();
    await settle(engine);
    renderer.draw();
  } else {
    run(engine, renderer);
  }
  await shown;
}

function list(): void {
  const links = names.map(name => {
    const link = document.createElement('a');
    link.href = `?show=${name}`;
    link.textContent = name;
    return link;
  });
  const nav = document.createElement('nav');
  nav.append(...links);
  document.body.replaceChildren(nav);
}

const name = address.get('show');
if (name && !names.includes(name)) throw new Error(`The gallery has no "${name}"`);
if (name) await open(name);
else list();
Object.assign(window, { names, isReady: true });

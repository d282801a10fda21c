import { sep } from 'node:path';

/** Has Vite make a module anew, and its pages load again, when anything in a folder changes. */
export function renewModule({ moduleGraph, watcher, ws }, id, folder) {
  watcher.add(folder);
  watcher.on('all', (_event, file) => {
    const module = moduleGraph.getModuleById(id);
    if (!module || !file.startsWith(folder + sep)) return;
    moduleGraph.invalidateModule(module);
    ws.send({ type: 'full-reload' });
  });
}

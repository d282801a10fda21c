import { Store } from './frame/Store';
import { stop } from './stop';
import { Database } from './store/Database';

/** Opens the world in a folder, and closes it when the process is told to end. */
export function openStore(folder: string): Store {
  const database = new Database(folder, stop);
  const end = () => {
    database.close();
    process.exit();
  };
  // `on`, not `once`: npm may pass on a Ctrl+C that the terminal has already sent to this process, and without a
  // listener the second one would kill it while the world is being closed. `disconnect` comes from `npm run dev` when a
  // new server takes the place of this one.
  for (const event of ['SIGINT', 'SIGTERM', 'disconnect']) process.on(event, end);
  return new Store(database);
}

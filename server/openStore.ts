import { Store } from './frame/Store';
import { stop } from './stop';
import { Database } from './store/Database';

/** The world in a folder, which is closed when the process is told to end. */
export function openStore(folder: string): Store {
  const database = new Database(folder, stop);
  const end = () => {
    database.close();
    process.exit();
  };
  // npm may hand on a Ctrl+C that the terminal has sent here already: whoever hears only the first is killed while it
  // closes. `npm run dev` lets go of the process when another one takes its place.
  for (const event of ['SIGINT', 'SIGTERM', 'disconnect']) process.on(event, end);
  return new Store(database);
}

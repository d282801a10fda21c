import { Database } from '../store/Database';

/** Throws the line with which a server would stop. */
export const openDatabase = (folder: string, atHand?: number): Database =>
  new Database(
    folder,
    line => {
      throw new Error(line);
    },
    atHand,
  );

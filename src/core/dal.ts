import { Dal, type Hub } from './Hub';

/** The data hub: every model by its name. */
export const dal = new Dal() as Hub;

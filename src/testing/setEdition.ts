import { Configure } from '#core/settings/Configure';
import { editionOf } from '#core/settings/editions';

/** The settings that the last edition has replaced. */
let replaced = {};

/** Sets the edition of all runs of the game that begin from now on. Without a name, the ordinary one comes back. */
export function setEdition(name?: string): void {
  Object.assign(Configure, replaced);
  const edition = name ? editionOf(name) : {};
  replaced = Object.fromEntries(Object.keys(edition).map(key => [key, Reflect.get(Configure, key)]));
  Object.assign(Configure, edition);
}

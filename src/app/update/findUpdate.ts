import { compareVersions } from './compareVersions';
import { download } from './download';
import { EUpdateEvent } from './EUpdateEvent';
import { type Manifest, readManifest, readVersion } from './Manifest';
import { UpdateFault } from './UpdateFault';

/** Seconds: a host that does not answer must not keep the player from the game. */
const TIMEOUT = 15;

async function ask<T>(url: string, read: (text: string) => T): Promise<T> {
  const answer = await download(url, TIMEOUT).catch(error => {
    throw new UpdateFault(EUpdateEvent.ERROR_DOWNLOAD_MANIFEST, String(error));
  });
  try {
    return read(new TextDecoder().decode(answer));
  } catch (error) {
    throw new UpdateFault(EUpdateEvent.ERROR_PARSE_MANIFEST, `${url}: ${error}`);
  }
}

/** The host's manifest when it is newer than `version`. Only the manifest that ships with the app says who is asked. */
export async function findUpdate(shipped: Manifest, version: string): Promise<Manifest | undefined> {
  const offered = await ask(shipped.remoteVersionUrl, readVersion);
  if (compareVersions(version, offered) >= 0) return undefined;
  const remote = await ask(shipped.remoteManifestUrl, readManifest);
  // The host's mirrors may not have both files of the new version yet.
  return compareVersions(version, remote.version) < 0 ? remote : undefined;
}

/** One file of an update. */
export interface ManifestFile {
  /** In the update's folder, and below `packageUrl`. */
  readonly path: string;
  /** Checksum of the file as it is downloaded, which may be compressed. `size` holds the bytes of the same. */
  readonly md5: string;
  readonly size: number;
  /** Whether the file is downloaded as a zlib stream. */
  readonly compressed?: boolean;
}

/** What an update consists of: a JSON file that ships with the app, and a newer one on the update host. */
export interface Manifest {
  /** Numbers with dots between them. */
  readonly version: string;
  readonly packageUrl: string;
  readonly remoteManifestUrl: string;
  /** A file with nothing but the `version`, for those who are up to date. */
  readonly remoteVersionUrl: string;
  /** Folders of the update in which files are looked up, beside its own one. */
  readonly searchPaths?: readonly string[];
  readonly assets: readonly ManifestFile[];
}

/** Stays in its folder: no way up, no absolute path, no drive. */
const isInside = (path: unknown): path is string =>
  typeof path === 'string' && path !== '' && !/^[/]|[\\:]|(^|[/])[.][.]?([/]|$)/.test(path);

const isFile = ({ path, md5, size }: ManifestFile) =>
  isInside(path) && /^[0-9a-f]{32}$/i.test(md5) && Number.isSafeInteger(size) && size >= 0;

export function readVersion(text: string): string {
  const { version } = JSON.parse(text) as Partial<Manifest>;
  if (typeof version !== 'string' || !/^\d+([.]\d+)*$/.test(version)) throw new Error(`The version is "${version}"`);
  return version;
}

/** Fails with the fault of a manifest that cannot be followed. */
export function readManifest(text: string): Manifest {
  readVersion(text);
  const manifest: Manifest = JSON.parse(text);
  const { packageUrl, remoteManifestUrl, remoteVersionUrl, searchPaths = [], assets } = manifest;
  for (const [name, url] of Object.entries({ packageUrl, remoteManifestUrl, remoteVersionUrl })) {
    if (typeof url !== 'string' || !url.startsWith('https://'))
      throw new Error(`${name} is no address with TLS: ${url}`);
  }
  const lost = assets.find(file => !isFile(file)) ?? searchPaths.find(path => !isInside(path));
  if (lost) throw new Error(`The manifest holds ${JSON.stringify(lost)}`);
  return manifest;
}

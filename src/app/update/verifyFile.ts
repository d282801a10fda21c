import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex } from '@noble/hashes/utils.js';
import type { ManifestFile } from './Manifest';

/** Whether a download is what the manifest promises. */
export const verifyFile = (file: ManifestFile, bytes: Uint8Array): boolean =>
  bytesToHex(md5(bytes)) === file.md5.toLowerCase();

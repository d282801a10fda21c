import { base64Decode, base64Encode } from '@bufbuild/protobuf/wire';
import { cbc } from '@noble/ciphers/aes.js';
import { randomBytes } from '@noble/ciphers/utils.js';
import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, concatBytes, hexToBytes, utf8ToBytes } from '@noble/hashes/utils.js';

/** An enciphered text: Base64 for the cipher itself, hexadecimal for the vector and the salt of a pass phrase. */
interface CipherText {
  readonly ct: string;
  readonly iv?: string;
  readonly s?: string;
}

const SALT_LENGTH = 8;
const KEY_LENGTH = 32;
const VECTOR_LENGTH = 16;

/** The key and vector that OpenSSL makes of a pass phrase. */
function derive(passPhrase: string, salt: Uint8Array): { key: Uint8Array; iv: Uint8Array } {
  let last: Uint8Array = new Uint8Array();
  let made: Uint8Array = last;
  while (made.length < KEY_LENGTH + VECTOR_LENGTH) {
    last = md5(concatBytes(last, utf8ToBytes(passPhrase), salt));
    made = concatBytes(made, last);
  }
  return { key: made.subarray(0, KEY_LENGTH), iv: made.subarray(KEY_LENGTH, KEY_LENGTH + VECTOR_LENGTH) };
}

/** Digests, and texts enciphered with AES in CBC mode. */
export class EncryptUtil {
  private static key: string | Uint8Array = '';
  private static iv: Uint8Array = new Uint8Array(VECTOR_LENGTH);

  /** A key given as text is a pass phrase, which makes its own vector. */
  static init(key: string | Uint8Array, iv: string): void {
    EncryptUtil.key = key;
    EncryptUtil.iv = hexToBytes(iv);
  }

  static md5(text: string): string {
    return bytesToHex(md5(utf8ToBytes(text)));
  }

  static aesEncrypt(text: string): string {
    const salt = typeof EncryptUtil.key === 'string' ? randomBytes(SALT_LENGTH) : undefined;
    const { key, iv } = EncryptUtil.secret(salt);
    const ct = base64Encode(cbc(key, iv).encrypt(utf8ToBytes(text)));
    return JSON.stringify({ ct, iv: bytesToHex(iv), s: salt && bytesToHex(salt) } satisfies CipherText);
  }

  static aesDecrypt(json: string): string {
    const { ct, s }: CipherText = JSON.parse(json);
    const { key, iv } = EncryptUtil.secret(s === undefined ? undefined : hexToBytes(s));
    return new TextDecoder().decode(cbc(key, iv).decrypt(base64Decode(ct)));
  }

  private static secret(salt: Uint8Array | undefined): { key: Uint8Array; iv: Uint8Array } {
    const { key } = EncryptUtil;
    if (key.length === 0) throw new Error('EncryptUtil has no key yet');
    return typeof key === 'string' ? derive(key, salt ?? new Uint8Array()) : { key, iv: EncryptUtil.iv };
  }
}

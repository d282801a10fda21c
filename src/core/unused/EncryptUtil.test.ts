/*
 * Checks the digests and AES texts against Node's own crypto, so both sides have to agree byte for
 * byte. The key and vector are static state that init sets, which is why each cipher test calls it
 * before enciphering.
 */
import { createCipheriv, createDecipheriv, createHash } from 'node:crypto';
import { expect, test } from 'vitest';
import { EncryptUtil } from './EncryptUtil';

const text = '道友，请留步 🗡️';
const vector = '000102030405060708090a0b0c0d0e0f';

test('digests are those of other tools', () => {
  expect(EncryptUtil.md5(text)).toBe(createHash('md5').update(text).digest('hex'));
  expect(EncryptUtil.md5('')).toBe('d41d8cd98f00b204e9800998ecf8427e');
});

test('a key of bytes enciphers under the given vector', () => {
  const key = Uint8Array.from({ length: 16 }, (_, i) => i * 7);
  EncryptUtil.init(key, vector);
  const cipher = createCipheriv('aes-128-cbc', key, Buffer.from(vector, 'hex'));
  const ct = Buffer.concat([cipher.update(text), cipher.final()]).toString('base64');
  expect(JSON.parse(EncryptUtil.aesEncrypt(text))).toEqual({ ct, iv: vector });
  // Only ct is handed back: with a key of bytes the vector comes from init, not from the message.
  expect(EncryptUtil.aesDecrypt(JSON.stringify({ ct }))).toBe(text);
});

test('a pass phrase makes a new key and vector for each text', () => {
  EncryptUtil.init('芝麻开门', vector);
  const [first, second] = [EncryptUtil.aesEncrypt(text), EncryptUtil.aesEncrypt(text)];
  expect(first).not.toBe(second);
  expect([first, second].map(EncryptUtil.aesDecrypt)).toEqual([text, text]);

  const { ct, iv, s } = JSON.parse(first);
  const blocks: Buffer[] = [];
  for (let i = 0; i < 3; i++) {
    // Each digest hashes the one before it, the phrase and the salt. Three of 16 bytes make 48:
    // the first two are the 32-byte key, the third is the vector.
    const seed = Buffer.concat([blocks[i - 1] ?? Buffer.alloc(0), Buffer.from('芝麻开门'), Buffer.from(s, 'hex')]);
    blocks.push(createHash('md5').update(seed).digest());
  }
  expect(iv).toBe(blocks[2].toString('hex'));
  const decipher = createDecipheriv('aes-256-cbc', Buffer.concat(blocks.slice(0, 2)), blocks[2]);
  expect(decipher.update(ct, 'base64', 'utf8') + decipher.final('utf8')).toBe(text);
});

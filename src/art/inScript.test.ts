import { expect, test } from 'vitest';
import { PathConfig } from '#core/PathConfig';
import { UserDefault } from '#core/storage/UserDefault';
import { Node, Sprite } from '#engine';
import { ECampType, ELangType } from '#enums';
import { play } from '#testing/play';
import { piece } from './pieces';

function shown(path: string): Sprite {
  return Object.assign(new Node().addComponent(Sprite), { path });
}

test("a plain sprite's seal follows the script there and back, and what has no writing is not drawn twice", async () => {
  await play();
  const seal = PathConfig.Img_campIcon.setValues(ECampType.ZEN);
  for (const [language, sign] of [
    [ELangType.CN, '禅'],
    [ELangType.TW, '禪'],
    [ELangType.CN, '禅'],
  ] as const) {
    UserDefault.setNumberForKey('langType', language);
    expect(shown(seal).picture?.source).toEqual({ svg: expect.stringContaining(sign) });
    expect(shown(piece.panel.card).path).toBe(piece.panel.card);
  }
});

import { expect, test } from 'vitest';
import { traditional } from './traditional';

test('signing in and drawing lots share a character in simplified script only', () => {
  expect(traditional(['补签', '已签{0}天', '签到', '问命签'])).toEqual(['補簽', '已簽{0}天', '簽到', '問命籤']);
});

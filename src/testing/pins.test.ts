import { expect, test } from 'vitest';
import { movedFields } from './pins';

test.each([
  ['id:int32 title:text read:bool', []],
  ['id:int32', ['Mail: field 2 was title:text and is gone']],
  ['title:text id:int32', ['Mail: field 1 was id:int32 and is title:text']],
  ['id:int32 read:bool title:text', ['Mail: field 2 was title:text and is read:bool']],
  ['id:text title:text', ['Mail: field 1 was id:int32 and is id:text']],
])('a record pinned as "id title" and declared as "%s"', (fields, faults) => {
  const pinned = new Map([['Mail', ['id:int32', 'title:text']]]);
  expect(movedFields(pinned, new Map([['Mail', fields.split(' ')]]))).toEqual(faults);
});

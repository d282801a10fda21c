import type { Exhibits } from '#gallery/Exhibit';
import { atRole } from '../equip/testing';
import { reading } from './testing';

const atBook = (level: number, ...taps: string[]) => atRole(reading(level), 'BtnSkyBook', ...taps);
const atList = (...taps: string[]) => atBook(9, 'BtnChange', ...taps);

export const exhibits: Exhibits = {
  SKY_BOOK_TIPS: atBook(12),
  SKY_BOOK_LIST: atList(),
  BooksNotFound: atList('SkyBookShowWindow Tabs TabItem2'),
  SKY_BOOK_STORY: atList('SkyBookShowWindow Tabs TabItem3', 'BtnStory'),
  SKY_BOOK_MAIN: atBook(9, 'BtnLevelUp'),
  BookWithSeals: atBook(9, 'BtnLevelUp', 'strengthBtn'),
  SKY_BOOK_LEVEL_UP_RESULT: { ...atBook(9, 'BtnLevelUp', 'strengthBtn', 'BtnUse'), at: 2.5 },
  BookReadToEnd: atBook(40, 'BtnLevelUp'),
};

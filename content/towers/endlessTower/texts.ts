import { gradeTexts } from './grades';

export const texts = {
  ...gradeTexts,
  'endlessTower.layer': '第{0}层',
  'endlessTower.layer2': '第{0}层',
  'endlessTower.layer.type.3': '塔中灵气',
  'endlessTower.layer.type.4': '时来运转',
  'endlessTower.layer.type.5': '同路人',
  'endlessTower.layer.type.6': '守塔人的荐书',
  'endlessTower.operationType.1': '+',
  'endlessTower.operationType.2': '-',
  'endlessTower.operationType.3': '×',
  'endlessTower.operationType.4': '÷',
};

import { EHeadResType as Res } from '#enums';
import { ETopicType } from '#features/welfare/survey/rules';
import type { SurveyInfo, SurveyTopic } from '#protocol/survey';
import type { Feature } from '../compiler/Feature';
import { Item } from '../ids';
import { goods, resource, type Thing } from '../write';

type Option =
  string | { readonly text: string /** Questions that this answer brings up. */; readonly shows: readonly number[] };

interface Question {
  readonly id: number;
  readonly name: string;
  /** Without options, the player writes the answer. */
  readonly options?: readonly Option[];
  readonly many?: boolean;
  readonly isRequired?: boolean;
  /** Only asked when an answer brings it up. */
  readonly isHidden?: boolean;
}

interface Survey {
  readonly id: number;
  readonly name: string;
  readonly rewards: readonly Thing[];
  readonly questions: readonly Question[];
}

/** What the mountain would like to know. The server hands each out once. */
const surveys: readonly Survey[] = [
  {
    id: 1,
    name: '青云峰来客簿',
    rewards: [resource(Res.LING_SHI, 100), goods(Item.RECRUIT_TICKET, 2)],
    questions: [
      {
        id: 1,
        name: '您是怎么找到青云峰的？',
        isRequired: true,
        options: ['沿着灯走来的', '迷路了', { text: '朋友带来的', shows: [2] }, '我以为这里是客栈'],
      },
      { id: 2, name: '那位朋友现在还是朋友吗？', isHidden: true, options: ['是', '还欠我一顿饭'] },
      {
        id: 3,
        name: '山上哪些地方最该先修？（可多选）',
        many: true,
        options: ['屋顶', '台阶', '厨房', '掌柜的态度', '都好，别修了'],
      },
      { id: 4, name: '有什么话要对灯芯儿说？她会看，但不一定回。' },
    ],
  },
  {
    id: 2,
    name: '守灯人常识小考',
    rewards: [resource(Res.LING_SHI, 100), goods(Item.BREAKTHROUGH_PILL, 10)],
    questions: [
      { id: 1, name: '长明灯烧的是什么？', isRequired: true, options: ['油', '蜡', '时间', '厨房的预算'] },
      { id: 2, name: '四派之中，兵家克制谁？', isRequired: true, options: ['禅门', '道门', '儒门', '自己的膝盖'] },
      {
        id: 3,
        name: '灯灭的那天夜里，您在哪里？',
        isRequired: true,
        options: ['还没出生', { text: '不便透露', shows: [4] }, '在家，有狗作证'],
      },
      { id: 4, name: '请把不便透露的事写在下面。', isHidden: true, isRequired: true },
    ],
  },
];

const texts: Record<string, string> = {
  'survey.intro': '掌柜想听几句实话。答完一份，有一份谢礼。',
  'survey.begin': '作答',
  'survey.write': '写在这里',
  'survey.thanks': '掌柜的谢礼',
  'survey.submit': '提交',
  'survey.unanswered': '第{0}题还没有回答',
};

/** A survey travels with its texts. Ours name keys, so that each player reads them in their own script. */
function keyed(key: string, text: string): string {
  texts[key] = text;
  return `#${key}`;
}

function topicOf(surveyId: number, { id, name, options, many, isRequired, isHidden }: Question): SurveyTopic {
  const textKey = `survey.${surveyId}.${id}`;
  const choices = (options ?? []).map((option, i) => ({
    key: i + 1,
    ...(typeof option === 'string' ? { text: option, shows: [] } : option),
  }));
  const choiceType = many ? ETopicType.MULTIPLE : ETopicType.SINGLE;
  return {
    id,
    name: keyed(textKey, name),
    type: options ? choiceType : ETopicType.TEXT,
    reply: isRequired ?? false,
    hide: isHidden ?? false,
    answer: choices.map(({ key, text }) => ({ key, value: keyed(`${textKey}.${key}`, text) })),
    triggerTopic: choices.filter(({ shows }) => shows.length > 0).map(({ key, shows }) => ({ key, value: [...shows] })),
  };
}

export const surveyInfos: readonly SurveyInfo[] = surveys.map(({ id, name, rewards, questions }) => ({
  surveyId: id,
  name: keyed(`survey.${id}`, name),
  items: rewards.map(({ type, id: itemId = 0, num }) => ({ type, itemId, number: num, quality: 0 })),
  topic: questions.map(question => topicOf(id, question)),
}));

export const survey: Feature = { texts };

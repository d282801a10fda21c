import { type Cast, stagedFight } from '../activities/guests';
import type { Npc } from '../bosses/foes';
import type { Rows } from '../compiler/Feature';
import { campTicket, firstId, Item, stageId } from '../ids';
import { goods, stones, type Thing } from '../write';

const Wick = 2000;
const Page = 1039;
const names = new Map([
  [Wick, '灯芯儿'],
  [Page, '书童阿砚'],
]);

/** A page of the scroll on which old fights go on happening. Each teaches one thing. */
interface Memory extends Cast {
  readonly name: string;
  readonly about: string;
  readonly enemy: string;
  /** Whoever follows it wins, however the others stand; whoever does not mostly loses. */
  readonly advice: string;
  /** What is said when it is over. */
  readonly talk: readonly (readonly [who: number, words: string])[];
  readonly prize: Thing;
  /** The stage of the road where the page turns up. */
  readonly from: number;
}

const memories: readonly Memory[] = [
  {
    name: '残卷一·钉子',
    about: '一群山魈围着一个铁匠的儿子。他没有还手，他们却越来越疼。',
    enemy: '对方个个都是急性子，打得又快又多，从不看自己打在什么上面。',
    advice: '让身上有钉子的铁无衣站到前排，别的位置也要站满。他们打得越勤，自己倒得越快。',
    lent: [1010, 1006, 1005, 1020],
    places: [1, 2, 4, 5],
    foes: [2102, 2102, 2102, 0, 0, 0],
    strength: 1.15,
    talk: [
      [Page, '卷上说，这一仗打完，山魈凑钱请他喝了顿酒。'],
      [Wick, '打人打到请客，我还是头一回见。'],
    ],
    prize: stones(100),
    from: stageId(2, 8),
  },
  {
    name: '残卷二·先射那个煮汤的',
    about: '前面的打不倒，因为后面有人在煮汤。',
    enemy: '竹夫人躲在后排，汤一勺一勺往前递。前排喝了汤，又能再站半天。',
    advice: '别跟前排讲道理。请夜里看得清的萧夜行来，他站哪儿都行，先让后排安静下来。',
    lent: [1026, 1007, 1009, 1006, 1039, 1019, 1040],
    places: [1, 2, 5, 6],
    foes: [2103, 2103, 0, 2108, 2108, 0],
    strength: 0.91,
    talk: [
      [Page, '汤洒了，真可惜。闻着是冬瓜。'],
      [Wick, '我煮过粥。后排的辛苦，我懂。'],
    ],
    prize: goods(Item.RECRUIT_TICKET, 2),
    from: stageId(3, 6),
  },
  {
    name: '残卷三·满身纸条',
    about: '狐狸往每个人背上贴了一张纸条，写着“欠我钱”。',
    enemy: '赤尾狐的火沾上就烧两回合，水鬼缠住人便不许出声。',
    advice: '让石破军挡在前排，木鱼儿和苏红药都站后排。木鱼敲得散减益，纸条贴一张掉一张。',
    lent: [1010, 1019, 1002, 1005],
    places: [1, 2, 4, 5],
    foes: [2102, 2104, 0, 2104, 2105, 0],
    strength: 1.01,
    talk: [[Page, '我数了数，一共三十七张纸条。有一张是真的。']],
    prize: goods(Item.TALENT_DEW, 20),
    from: stageId(4, 5),
  },
  {
    name: '残卷四·还没开始',
    about: '空甲正在列队。队列得很齐，就是有点慢。',
    enemy: '空甲皮厚，身法却慢。等它们列完队，就不好办了。',
    advice: '石破军在前排顶住，雷万钧在后排擂鼓。鼓声一响，前排先晕，它们又得从头列队。',
    lent: [1023, 1004, 1002, 1005],
    places: [1, 2, 4, 5],
    foes: [2109, 2109, 2109, 0, 0, 0],
    strength: 1.13,
    talk: [
      [Page, '盔甲里没有人，晕的是谁？'],
      [Wick, '别问。问了它们会开始想的。'],
    ],
    prize: stones(200),
    from: stageId(5, 5),
  },
  {
    name: '残卷五·一口气',
    about: '吹灯客的徒弟攒着一口气。很有礼貌，先请你们站好。',
    enemy: '灭灯人怒气一满，扇子专找气息最弱的那一位。',
    advice: '不让他攒满。请言出法随的方正言站到前排，当面说一句“且慢”，气就泄了。',
    lent: [1012, 1032, 1009, 1010],
    places: [1, 2, 4, 5],
    foes: [2114, 2114, 0, 2114, 0, 2108],
    strength: 0.76,
    talk: [
      [Wick, '这扇子我认得。灭灯那晚，也是这么一阵风。'],
      [Page, '客气的风。'],
    ],
    prize: goods(campTicket(5), 2),
    from: stageId(6, 5),
  },
  {
    name: '残卷六·四家茶楼',
    about: '兵、禅、道、儒各占一桌，谁都说自己的茶钱别人付过了。',
    enemy: '对面坐的全是道门的东西，来去都轻。',
    advice: '禅克道。这一桌只请禅门的人，坐满为止。茶还没凉，事情就了了。',
    lent: [1011, 1012, 1018, 1015, 1013, 1010, 1033, 1030],
    places: [1, 2, 3, 4, 5],
    foes: [2104, 2113, 2101, 2108, 2104, 0],
    strength: 1.15,
    talk: [[Page, '账单在这里。四家都付过了，所以掌柜的跑了。']],
    prize: goods(Item.WEAPON_SOUL, 5),
    from: stageId(7, 5),
  },
  {
    name: '残卷七·比谁坐得久',
    about: '白螭盘在灯上不走。她说暖和，这倒是实话。',
    enemy: '寒气一层接一层，急着打的人先冻住。',
    advice: '不急。让裴守拙坐在前排，他坐得住；砚秋在后排，每回合都比上一回合强。坐着坐着，冰就化了。',
    lent: [1017, 1036, 1010, 1035],
    places: [1, 2, 4, 5],
    foes: [2110, 2006, 0, 2110, 0, 2105],
    strength: 0.79,
    talk: [
      [Wick, '她不坏，她只是冷。三百年了，谁不冷。'],
      [Page, '我给她留了条毯子。她说太热，没有还。'],
    ],
    prize: stones(300),
    from: stageId(8, 5),
  },
  {
    name: '残卷八·灭灯那一夜',
    about: '最后一页没有写完。墨迹是新的。',
    enemy: '吹灯客，第一个守灯人。他打得很累，也很准。',
    advice: '无垢尊者站前排，会把人叫回来的药长生站后排。他等的可能就是一支站得住的队伍。',
    lent: [1015, 1024, 1012, 1031, 1011, 1001],
    places: [1, 2, 4, 5, 6],
    foes: [2114, 2010, 2114, 2108, 2114, 0],
    strength: 0.95,
    talk: [
      [Wick, '原来那天晚上，他也点过一次灯。点了又吹的。'],
      [Page, '为什么？'],
      [Wick, '下一页是空的。要你们去写。'],
    ],
    prize: goods(Item.RECRUIT_TICKET, 10),
    from: stageId(9, 5),
  },
];

const numbersOf = (place: number) => firstId.miniGame + 10_000 + 100 * place;

const fights = memories.map((memory, i) => ({ ...memory, ...stagedFight(numbersOf(i), memory.from, memory) }));

export const memoryPeople: Npc[] = fights.flatMap(({ people }) => people);

export const dialog: Rows<'dialog'> = memories.flatMap(({ talk }, i) =>
  talk.map(([who, content], line) => ({
    id: numbersOf(i) + line,
    dialogName: names.get(who),
    image: who,
    position: 1,
    content,
  })),
);

export const mystical: Rows<'mystical'> = fights.map(
  ({ name, about, enemy, advice, talk, prize, from, places, foes, choice, fixed }, i) => ({
    stageId: i + 1,
    stageName: name,
    desc: about,
    enemyAnalysis: enemy,
    copingStrategy: advice,
    postwarDialog: talk.map((_, line) => numbersOf(i) + line).join(),
    npcList: foes,
    locakPos: [...places],
    myNpc: choice,
    fixFormation: fixed,
    reward: [prize],
    condition: `1_${from}`,
  }),
);

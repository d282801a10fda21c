/** What the first person has to do with the second, as it is read along the line between them. */
type Tie = readonly [from: number, to: number, words: string];

export interface Puzzle {
  /** Stands above it on the wall. */
  readonly caption: string;
  /** Who stands there from the start. */
  readonly known: readonly number[];
  /** Who has to be found. */
  readonly hidden: readonly number[];
  readonly ties: readonly Tie[];
}

/** Who has to do with whom in this world; the stories of the roles tell the rest. */
export const puzzles: readonly (readonly Puzzle[])[] = [
  [
    {
      caption: '书童阿砚的早晨',
      known: [1039],
      hidden: [1010, 1019],
      ties: [
        [1039, 1010, '买他的豆腐'],
        [1039, 1019, '听她敲木鱼'],
      ],
    },
    {
      caption: '木鱼儿记着的两份情',
      known: [1019],
      hidden: [1015, 1011],
      ties: [
        [1019, 1015, '分她的热粥'],
        [1019, 1011, '敲他从火里取出的木鱼'],
      ],
    },
    {
      caption: '嗓门太大的人',
      known: [1004],
      hidden: [1014, 1005],
      ties: [
        [1004, 1014, '一个敲醒，一个念睡'],
        [1004, 1005, '喊哑了去找她'],
      ],
    },
    {
      caption: '顾青词的欠账本',
      known: [1033],
      hidden: [1001, 1037, 1035],
      ties: [
        [1033, 1001, '催他还一座山'],
        [1033, 1037, '替他写过一个名字'],
        [1037, 1035, '借书未还，自首'],
      ],
    },
    {
      caption: '苏红药的病历',
      known: [1005],
      hidden: [1006, 1012, 1034],
      ties: [
        [1005, 1006, '缝他断了三根针'],
        [1005, 1012, '请教莲台的方子'],
        [1012, 1034, '换来一筐药草'],
      ],
    },
    {
      caption: '谢微雨的天气预报',
      known: [1038],
      hidden: [1022, 1032, 1023],
      ties: [
        [1038, 1022, '她说有雨，那位加雷'],
        [1038, 1032, '都不敢先开口'],
        [1022, 1023, '借她的风散云'],
      ],
    },
    {
      caption: '捉迷藏，还差四位',
      known: [1025],
      hidden: [1029, 1027, 1026, 1024],
      ties: [
        [1025, 1029, '在他树根下捉迷藏'],
        [1025, 1027, '鬼火也被她叼走过'],
        [1027, 1026, '叼走过一座道观'],
        [1026, 1024, '请他的老狗进来躲雨'],
      ],
    },
    {
      caption: '一盘下不完的棋',
      known: [1031],
      hidden: [1021, 1036, 1030, 1040],
      ties: [
        [1031, 1021, '请星星做证人'],
        [1031, 1036, '她每天走近一步'],
        [1036, 1030, '等他画完棋盘'],
        [1030, 1040, '棋谱交给他抄'],
      ],
    },
  ],
  [
    {
      caption: '醉山神的酒局',
      known: [2001],
      hidden: [2002, 2103, 1029],
      ties: [
        [2001, 2002, '划拳赢来一条河'],
        [2001, 2103, '醉了拿它当枕头'],
        [2001, 1029, '在他酒窖边扎了根'],
      ],
    },
    {
      caption: '剪刀底下一家人',
      known: [2003],
      hidden: [2106, 2107, 2109],
      ties: [
        [2003, 2106, '剪来看门，怕水'],
        [2003, 2107, '剪来嫁人，没有新娘'],
        [2106, 2109, '一个太薄，一个没有里子'],
      ],
    },
    {
      caption: '将军不缺旧部，缺头',
      known: [2005],
      hidden: [2109, 1009, 1002],
      ties: [
        [2005, 2109, '借它的头盔，没处戴'],
        [2005, 1009, '旗由他扛着'],
        [1009, 1002, '旗语：没人来换岗'],
      ],
    },
    {
      caption: '馆内请安静',
      known: [2008],
      hidden: [1035, 2112, 1032],
      ties: [
        [2008, 1035, '借走他一楼的书'],
        [2008, 2112, '罚他三年不许啃史书'],
        [2008, 1032, '请他说一声安静'],
      ],
    },
    {
      caption: '一本糊涂账',
      known: [2009],
      hidden: [1027, 2113, 1040],
      ties: [
        [2009, 1027, '收她偷来的，再卖还她'],
        [2009, 2113, '雇他看天气'],
        [2009, 1040, '请他写招牌，写满一条船'],
      ],
    },
    {
      caption: '吹灯客忘不了的人',
      known: [2010],
      hidden: [2114, 2001, 1015, 2006],
      ties: [
        [2010, 2114, '教过他怎么敲门'],
        [2010, 2001, '替他付清酒账'],
        [2010, 1015, '唯独没吹她那一盏'],
        [2010, 2006, '怕她冷，盖了毯子'],
      ],
    },
  ],
];

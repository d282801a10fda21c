const tabs = {
  'nurturance.tab.1': '每日礼包',
  'nurturance.tab.2': '积分好礼',
  'nurturance.tab.3': '破境好礼',
  'nurturance.tab.4': '招募好礼',
  'nurturance.tab.5': '红运签筒',
  'nurturance.tab.6': '货郎特卖',
  'nurturance.tab.7': '七日累充',
  'nurturance.words.1': '山下的早市。泉水不要钱，烧鸡要。苏红药说，两样都比药管用。',
  'nurturance.words.2': '付几笔，盖几个章。礼要排队，\n方正言每天多开一档。',
  'nurturance.words.3': '破一重境，净莲便替你敲一下木鱼，再送一份礼。木鱼可以不听。',
  'nurturance.words.4': '玄微子在招仙台下数人头，数够了便给东西。',
  'nurturance.words.5': '孟执戟看着签筒。抽走的签不放回去，也没有人敢放。',
  'nurturance.words.6': '货郎每天路过一回，什么都卖。青霓追了三座山，才把他请来。',
  'nurturance.words.7': '这七天里花的每一文，裴守拙都记着，到数便还礼。',
};

const offers = {
  'nurturance.bundle': '付费的全拿走，单买共{0}',
  'nurturance.integral.day': '第{0}天',
  'nurturance.integral.least': '每笔满{0}，记一次',
  YC_gifts_1: '累计付款{0}次',
  YC_gifts_3: '尚未开启',
  YCGifts_awake_title_v2_1: '将{2}名{0}升至{1}',
  YCGifts_awake_title_v2_2: '将{2}名{0}及以上的侠客升至{1}',
  'YCGifts.recruitWish.tips': '已招募{0}次',
  'YCGifts.recruitWish.preview.nowCount': '第{0}轮',
  'nurturance.rounds': '各轮大礼',
  'nurturance.round.now': '本轮',
  'nurturance.raffle.grand': '头奖',
  'nurturance.raffle.left': '筒里还剩{0}件',
  'nurturance.raffle.draw': '抽一支',
  'nurturance.raffle.noTicket': '没有红运签了，下面两件事每天各送一支',
};

const deals = {
  'daily.deal.words': '掌柜每天摆两叠牌。\n买走上面那张，\n底下还有一张。',
  'daily.deal.limit': '今日可买 {0}/{1}',
  'daily.deal.soldout': '今日已售罄',
  'daily.deal.soldout.btn': '明日再来',
};

const limited = {
  YC_gifts_5: '不限购',
  limit_gift_1: '已购 {0}/{1}',
  limit_gift_3: '还有格子空着，先挑好再买',
  'limitGift.worth': '{0}倍超值',
  'limitGift.choose': '挑一样',
  'limitGift.choice': '自选礼物',
  'limitGift.nothingChosen': '从下面挑一样，付钱之前都能换。',
};

const recommended = {
  'recommendGift.title': '应急礼包',
  'recommendGift.commended': '推荐',
  'recommendGift.reset.0': '（仅此一回）',
  'recommendGift.reset.1': '（每日）',
  'recommendGift.reset.2': '（每周）',
  'recommendGift.words.1': '人就在台下等着，\n只差一张招仙令。',
  'recommendGift.words.2': '书缺的那几页，\n恰好都在掌柜手里。',
  'recommendGift.words.3': '香点得够多，\n总有一家会应。',
  'recommendGift.words.4': '炉火正旺，\n这时候停锤最可惜。',
  'recommendGift.words.5': '再洗一遍就好了。\n上一遍也是这么说的。',
};

export const texts = { ...tabs, ...offers, ...deals, ...limited, ...recommended };

export const letters = {
  /** Brings the daily goods of a card. `daysLeft` is undefined for a card without an end. */
  dailyGoods: (daysLeft: number | undefined) => ({
    name: '仙家商行',
    title: '每日份例',
    contect: `道友名下的份例，照单奉上，${daysLeft === undefined ? '此后日日都有' : `此后还有${daysLeft}份`}。鸽子已经喂过，请勿再喂。`,
  }),
};

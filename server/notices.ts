/** What the operator tells the players, before the login and in the game. */
export const notices: readonly { readonly title: string; readonly content: string }[] = [
  {
    title: '山门已开',
    content: '诸位道友：\n仙路漫漫，青云峰今日重开山门。招仙台上侠客云集，历练图中妖踪初现，愿诸位一路有得。',
  },
  {
    title: '修行须知',
    content: '离开山门之后，侠客们仍会继续历练。归来时莫忘领取挂机所得，十二个时辰之后便不再累积。',
  },
];

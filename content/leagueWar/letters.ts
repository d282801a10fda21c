const CLERK = '盟战书记';

const matchName = (isMonthly: boolean) => (isMonthly ? '月赛' : '周赛');

/** What comes with the prizes of a match. */
export const letters = {
  guildPlace: (isMonthly: boolean, place: number) => ({
    name: CLERK,
    title: `${matchName(isMonthly)}宗门奖励`,
    contect: `旗子都收回来了，少一面，多两面。贵宗在本场${matchName(isMonthly)}名列第${place}，上阵的、看家的，人人有份。`,
  }),
  ownPlace: (isMonthly: boolean, place: number) => ({
    name: CLERK,
    title: `${matchName(isMonthly)}个人奖励`,
    contect: `道友在本场${matchName(isMonthly)}的个人积分名列第${place}。跑坏的鞋不报销，这些请收下。`,
  }),
};

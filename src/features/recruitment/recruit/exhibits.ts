import { chances } from '#art/chance';
import { Item } from '#content/ids';
import { dal } from '#core/dal';
import { UserDefault } from '#core/storage/UserDefault';
import { EGeniusType, EWindowType } from '#enums';
import type { Exhibits, Staging } from '#gallery/Exhibit';
import { newcomer, traveller } from '#server/progress/Progress';
import { haveDrawn } from '#server/progress/steps/recruit';
import { WindowKit } from '#ui/kit/WindowKit';
import { openTicketExchange } from './exchange/openTicketExchange';

const open = () => WindowKit.instance.OpenWindow(EWindowType.RECRUIT_MAIN);
const inHall = (...taps: string[]): Staging => ({ open, taps });

const SEED = 11;
const NEAR_GUARANTEE = 328;

/** The same cards every time, rare ones of two grades among them. */
const drawing = (button: string, { skip = false } = {}): Staging => ({
  prepare: player => {
    player.server.random = chances(SEED);
    haveDrawn(player, NEAR_GUARANTEE);
  },
  open: () => {
    UserDefault.setBooleanForKey('isSkipSummon', skip);
    return open();
  },
  taps: [button],
});

const roleInfo = (roleId: number, isNew: boolean) => () => {
  const config = dal.tploader.roleTpl.getRoleTpl(roleId)!;
  return WindowKit.instance.OpenWindow(EWindowType.RECRUIT_ROLE_INFO, { config, isNew });
};

const shareInfo = [1010, 1028, 1003, 1019, 1021, 1039, 1006, 1012, 1027, 1040].map(itemId => ({ itemId, quality: 0 }));

const towerLocks = new Map([[EGeniusType.CHAO_JIA, [{ titleStr: '登上第三重后加入', roleIdList: [1002, 1012] }]]]);

export const exhibits: Exhibits = {
  HallOfNewcomer: { as: newcomer, open },
  HallOfCamp: inHall('TabItemCamp'),
  HallOfZen: inHall('TabItemCamp', 'Camp2'),
  HallOfTaoists: inHall('TabItemCamp', 'Camp3'),
  HallOfScholars: inHall('TabItemCamp', 'Camp4'),
  HallOfAllCamps: inHall('TabItemCamp', 'Camp5'),
  HallOfFriends: inHall('TabItemFriendship'),

  RECRUIT_AWARD: drawing('BtnTen', { skip: true }),
  SingleDraw: drawing('BtnOne', { skip: true }),
  TenDraw: drawing('BtnTen'),
  DrawWithExtras: { ...drawing('BtnTen', { skip: true }), taps: ['TabItemCamp', 'BtnTen'] },
  SharedDraw: () =>
    WindowKit.instance.OpenWindow(EWindowType.RECRUIT_AWARD, { chatShareRoleInfo: { shareInfo, point: 22 } }),
  RECRUIT_ROLE_INFO: roleInfo(1021, true),
  RoleInViolet: roleInfo(1005, false),
  RoleInBlue: roleInfo(1028, false),

  FreeWishes: { as: traveller, open, taps: ['Wish1', 'TabItemFree'] },
  ChosenBlessing: inHall('BtnZhuFu', 'Role1012'),
  CampChances: inHall('TabItemCamp', 'BtnYulan'),
  TowerChances: () =>
    WindowKit.instance.OpenWindow(EWindowType.RECRUIT_YU_LAN, { typeList: [['23_1']], lockRecruitList: [towerLocks] }),
  RECRUIT_EXCHANGE: () => openTicketExchange(),
  NewRoleJoin: () => WindowKit.instance.OpenWindow(EWindowType.NewRoleJoin, { id: Item.ROLE_BOX }),
};

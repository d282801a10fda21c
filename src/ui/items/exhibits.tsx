import {
  type ItemIconOptions,
  ItemIconParamsInfo,
  ItemIconLockType as Lock,
  ItemIconSelectType as Select,
} from '#config/values';
import { roleIdeas } from '#content/battle';
import {
  destinyGridId,
  equipmentId,
  equipmentPiece,
  firstId,
  Item,
  piecesOf,
  skyBookId,
  spiritBody,
} from '#content/ids';
import { packId } from '#content/items/boxes';
import { dal } from '#core/dal';
import type { RewardItem } from '#core/text/rewards';
import { Component, Grid, type Node, prefab, Row } from '#engine';
import { ECampType, EGeniusType, EOutlineType, EQualityType, ERoleEquipType, EHeadResType as Res } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { RoleEquipInfo } from '#roles/records';
import { Card, FullWindow } from '#ui/kit/look';
import * as messages from '#ui/kit/queue/messages';
import { Costs, type ItemCostList } from './costs';
import { Counter } from './counters';
import { GainDemonHarmRewardWindow, GainRewardDemonBossWindow } from './gain/bossRewards';
import { GainRechargeWindow } from './gain/GainRechargeWindow';
import { GainRewardWindow } from './gain/GainRewardWindow';
import { updateItemIconList } from './icon';
import { type RewardRow, Rewards } from './RewardRow';

const ROLE = roleIdeas[0].id;
const SWORD = equipmentId(ERoleEquipType.WEAPON, EQualityType.GUANHAI, EOutlineType.ATTACK);

const thing = (type: Res, itemId: number, number: number) => ({ type, itemId, number, quality: 0 });
const goods = (itemId: number, number = 1) => thing(Res.GOODS, itemId, number);

const things = [
  thing(Res.COIN, 0, 1_280_000),
  thing(Res.LING_SHI, 0, 300),
  goods(Item.RECRUIT_TICKET, 10),
  goods(piecesOf(ROLE), 30),
  thing(Res.ROLE, ROLE, 1),
  goods(SWORD),
  goods(packId(2)),
  goods(equipmentPiece(EQualityType.DONGFU), 20),
  goods(spiritBody(ECampType.ZEN, EQualityType.GUANHAI), 2),
  goods(destinyGridId(1, 1, EQualityType.GUANHAI)),
  goods(skyBookId(1)),
  goods(firstId.items + 303),
];

const SCALE = 0.85;
const icon = ({ type, itemId, number }: RewardItem, options: ItemIconOptions) =>
  new ItemIconParamsInfo(type, itemId, number, { scale: SCALE, canTouch: true, ...options });
const pill = (options: ItemIconOptions) => icon(goods(Item.BREAKTHROUGH_PILL, 25), options);
const role = (roleOptions: ItemIconOptions['roleOptions'], quality = EQualityType.DONGFU) =>
  icon(thing(Res.ROLE, roleIdeas[quality].id, 1), { level: 120, quality, roleOptions });

function sword(options: ItemIconOptions['roleEquipOptions']): ItemIconParamsInfo {
  const [roleId] = dal.role.getAllRoleInfo().keys();
  const piece = { id: SWORD, level: 12, awakenLevel: 2, camp: ECampType.TAOISM, roleId, entryIds: [1, 2, 3] };
  return icon(goods(SWORD), { roleEquipOptions: { roleEquipInfo: new RoleEquipInfo(piece), ...options } });
}

const kindsAndQualities = () => [
  ...things.map(one => icon(one, { showName: true })),
  ...Array.from({ length: 12 }, (_, index) => pill({ quality: index + 1 })),
  ...[1, 2, 4, 5, 6, 8, 10, 12, 13, 14, 15, 18].map(quality => role({ genius: EGeniusType.CHAO_JIA }, quality)),
];

const states = () => [
  ...[{ canDraw: true }, { hadDraw: true }, { locked: true }].map(iconStatus => pill({ iconStatus })),
  pill({ showRed: true }),
  pill({ level: 8 }),
  icon(goods(-1), {}),
  ...[{ outline: EOutlineType.ATTACK }, { isBoss: true }, { isHelp: true }, { isArea: true }].map(one => role(one)),
  role({ showSpiritBody: true, campShowAll: true }),
  role({ tipsStr: '最高境界' }),
  ...[Lock.MAIN, Lock.SMALL, Lock.TOP].map(lockType => role({ lockType })),
  ...[Select.MAIN, Select.FIRST, Select.SECOND].map(selectType => role({ selectType })),
  ...[{}, { showHead: true }, { showHardeningAttr: true }, { isUpgradePreview: true }, { decompnsing: true }].map(
    sword,
  ),
];

class IconSheet extends Component {
  grid!: Node;
  records: () => ItemIconParamsInfo[] = () => [];

  protected override start(): void {
    updateItemIconList(this.grid, this.records());
  }
}

const iconSheet = (records: () => ItemIconParamsInfo[]) =>
  prefab(
    IconSheet,
    f => (
      <FullWindow title="#物品">
        <Grid bindNode={f.grid} columns={6} gap={2} lineGap={40} />
      </FullWindow>
    ),
    { records },
  );

class Widgets extends Component {
  costs!: ItemCostList[];
  rewards!: RewardRow[];

  protected override start(): void {
    for (const row of this.costs) row.updateView([thing(Res.COIN, 0, 50_000), goods(Item.TALENT_DEW, 20)]);
    const marks = [{ hadDraw: true }, { canDraw: true }, { locked: true }, undefined];
    for (const [index, row] of this.rewards.entries()) row.show(things.slice(0, 2 + 2 * index), marks[index]);
  }
}

const widgets = prefab(Widgets, f => (
  <FullWindow title="#得失">
    <Row gap={16} justify="center">
      <Counter resType={Res.COIN} />
      <Counter resType={Res.LING_SHI} />
      <Counter itemId={Item.RECRUIT_TICKET} />
    </Row>
    <Card gap={20}>
      {(['owned', 'price', 'plain', 'icons'] as const).map(look => (
        <Costs bind={f.costs.each} look={look} />
      ))}
    </Card>
    <Card gap={20}>
      {[0, 1, 2, 3].map(() => (
        <Rewards bind={f.rewards.each} width={520} />
      ))}
    </Card>
  </FullWindow>
));

const gain = (count: number, simple = false) =>
  GainRewardWindow.show(new messages.MessageGainReward({ items: things.slice(0, count), simple }));

const prize = { hurt: 123_456_789, rewards: things.slice(0, 7) };

export const exhibits: Exhibits = {
  ItemIcons: iconSheet(kindsAndQualities),
  ItemIconStates: iconSheet(states),
  ItemTips: { open: iconSheet(() => [pill({})]), taps: ['ItemIcon'] },
  CostsAndRewards: widgets,
  GainReward: () => gain(4),
  GainRewardMany: () => gain(things.length),
  GainFlight: { open: () => gain(4), taps: ['closeNode'] },
  GainRewardSimple: () => gain(1, true),
  GainIncome: () => GainRewardWindow.show(undefined, true),
  GainFrame: () => GainRewardWindow.showFrame(new messages.MessageGainFrame(3)),
  GainRecharge: () => GainRechargeWindow.show(new messages.MessageGainRecharge(things.slice(0, 3))),
  GainDemonHarm: () =>
    GainDemonHarmRewardWindow.show(
      new messages.MessageDemonAllBossDamage({ ...prize, totalDamageReceiveStatus: true }),
    ),
  GainDemonRank: () =>
    GainRewardDemonBossWindow.show(
      new messages.MessageDemonBossRankDamage({ ...prize, rank: 2, rankPrizeReceiveStatus: true }),
    ),
};

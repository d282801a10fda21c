import type { ThingName } from '#art/things';
import { levelAt, qualityAt } from '#content/stage/pace';
import { EOutlineType as Outline, ERoleEquipType as Place, EQualityType as Quality } from '#enums';

/** Equipment is named after the place where such things are made, from the foot of the mountain on. */
// biome-ignore format: one list reads better
const origins = [
  '山脚', '柳渡', '纸镇', '竹海', '铁关', '雪渊', '烛寺', '沉书', '浮槎', '天门', '云上', '星海', '九明', '长明', '归一',
];

export const lastTier: Quality = origins.length;
export const originOf = (quality: Quality): string => origins[quality - 1];

export const places = [Place.WEAPON, Place.HELMET, Place.ARMOR, Place.BOOTS] as const;

/** Pieces of a place and quality are hardened alike, whoever wears them. */
export const intensifyId = (place: Place, quality: Quality): number => 10 * quality + place;

/** The highest quality whose equipment everybody can wear. From the next one on, each trade has its own. */
export const LastCommon = Quality.DONGFU;

/** How far along the road equipment of a quality belongs. Beyond the gate of heaven the road goes on. */
const FirstDepth = 2;
const Growth = 1.25;
const Steepness = 1.8;
export const depthOf = (quality: Quality): number => Math.round(FirstDepth + Growth * quality ** Steepness);

/** The level and quality of a role that usually wears it. */
export const wearerOf = (quality: Quality): readonly [level: number, quality: Quality] => {
  const depth = depthOf(quality);
  return [levelAt(depth), qualityAt(depth)];
};

interface Make {
  readonly name: string;
  readonly picture: ThingName;
  readonly words: string;
}

type Makes = Readonly<Record<(typeof places)[number], Make>>;

const make = (name: string, picture: ThingName, words: string): Make => ({ name, picture, words });

/** What each trade wears; whoever has none takes what there is. */
export const makes: Readonly<Record<Outline, Makes>> = {
  [Outline.NONE]: {
    [Place.WEAPON]: make('直剑', 'straightSword', '剑是直的，人不一定。'),
    [Place.HELMET]: make('斗笠', 'strawHat', '挡雨，挡太阳，挡熟人。'),
    [Place.ARMOR]: make('布衣', 'patchedCoat', '补丁比布多，所以更结实。'),
    [Place.BOOTS]: make('草履', 'strawSandals', '走坏了就地再编一双。'),
  },
  [Outline.ATTACK]: {
    [Place.WEAPON]: make('长剑', 'longSword', '比你的手臂长一尺，比对手的长半尺。'),
    [Place.HELMET]: make('束冠', 'hairCrown', '头发不进眼睛，剑才不偏。'),
    [Place.ARMOR]: make('轻铠', 'lightArmour', '护住胸口，背后交给队友。'),
    [Place.BOOTS]: make('快靴', 'swiftBoots', '先到的人先出剑。'),
  },
  [Outline.DEFENSE]: {
    [Place.WEAPON]: make('铁锏', 'ironRod', '没有刃，讲道理用的。'),
    [Place.HELMET]: make('兜鍪', 'helmet', '戴上它，别人的话听起来都很远。'),
    [Place.ARMOR]: make('重甲', 'heavyArmour', '穿上要两个人帮忙，脱下要三个。'),
    [Place.BOOTS]: make('山履', 'mountainShoes', '鞋底掺了铁砂，风吹不动。'),
  },
  [Outline.CURE]: {
    [Place.WEAPON]: make('药杵', 'pestle', '捣药，也捣不听医嘱的人。'),
    [Place.HELMET]: make('药巾', 'herbKerchief', '里面缝着三味常用药，急时可嚼。'),
    [Place.ARMOR]: make('素袍', 'plainRobe', '白的，因为总要有人看得见哪里在流血。'),
    [Place.BOOTS]: make('软履', 'softShoes', '夜里查房，不吵醒病人。'),
  },
  [Outline.CONTROL]: {
    [Place.WEAPON]: make('法尺', 'lawRuler', '量天量地，量到哪里，哪里就不许动。'),
    [Place.HELMET]: make('纶巾', 'scholarCap', '想事情的时候，它会自己绕紧。'),
    [Place.ARMOR]: make('法衣', 'spellRobe', '袖子里能装一场小雨。'),
    [Place.BOOTS]: make('云履', 'cloudShoes', '离地三寸，不沾泥，也不沾理。'),
  },
  [Outline.FEATHER]: {
    [Place.WEAPON]: make('羽扇', 'featherFan', '扇一下，队友清醒；扇两下，敌人着凉。'),
    [Place.HELMET]: make('羽冠', 'featherCrown', '插着三根羽毛，鹤还不知道。'),
    [Place.ARMOR]: make('鹤氅', 'craneCloak', '宽大，方便有人躲在后面。'),
    [Place.BOOTS]: make('风靴', 'windBoots', '脚到之前，风先到。'),
  },
};

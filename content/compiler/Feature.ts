import type { ConfigFile, configFiles, Table } from '#config/schema';

/** The numeric fields that hold a text: rows write the text itself, and the compiler numbers it. */
export const DESCRIPTIONS = [
  'areaName',
  'chapterName',
  'charaterName',
  'copingStrategy',
  'des',
  'des1',
  'desc',
  'desciption',
  'description',
  'details',
  'effectDes',
  'enemyAnalysis',
  'explain',
  'infoDes',
  'introduce',
  'location',
  'location2',
  'mapDesc',
  'mapName',
  'name',
  'npcDescription',
  'openTips',
  'outline',
  'peaceName',
  'privilege',
  'privilge',
  'stageDesc',
  'stageName',
  'suitName',
  'superiority',
  'text',
  'tip',
  'tips',
  'titleName',
  'unlockDes',
] as const;

/** An enumeration is no text, whatever its field is called. */
type IsNumber<V> = V extends number ? (`${number}` extends `${V}` ? true : false) : false;

type Value<K, F> = F extends { kind: 'records'; of: () => infer T extends Table }
  ? readonly Written<T>[]
  : F extends { kind: 'record'; of: () => infer T extends Table }
    ? Written<T>
    : F extends { value?: infer V }
      ? K extends (typeof DESCRIPTIONS)[number]
        ? V | (IsNumber<V> extends true ? string : never)
        : V
      : never;

/** A record as authors write it. What is left out reads as its default. */
export type Written<T extends Table> = { readonly [K in keyof T['fields']]?: Value<K, T['fields'][K]> };

type Root<F extends ConfigFile> = (typeof configFiles)[F];
type ListOf<F extends ConfigFile> = Extract<keyof Root<F>['fields'], 'items' | 'values' | 'item'>;
type Elements<L> = L extends { of: () => infer T extends Table } ? Written<T> : never;

/** Files whose rows do not say what their key is. */
type Unnamed =
  | 'giftOpenControl'
  | 'guildLog'
  | 'kunLunDamageReward'
  | 'mapEvent'
  | 'reclaimCollect'
  | 'resway'
  | 'reward'
  | 'scriptFunc'
  | 'wishListRewardTpl';

/** A row of a file: `Row<'item'>`. */
export type Row<F extends ConfigFile> = Elements<Root<F>['fields'][ListOf<F>]> &
  (F extends Unnamed ? { readonly key: number | string } : unknown);

/** What a feature gives for a file: its rows, or for a file of several lists one list of rows for each. */
export type Rows<F extends ConfigFile> = [ListOf<F>] extends [never]
  ? { readonly [L in keyof Root<F>['fields']]?: readonly Elements<Root<F>['fields'][L]>[] }
  : readonly Row<F>[];

type TextFile = 'Lang_CN' | 'Lang_TW' | 'des_CN' | 'des_TW';

/** A folder of the world. */
export type Feature = { readonly [F in Exclude<ConfigFile, TextFile | 'constant'>]?: Rows<F> } & {
  /** Interface texts by their keys, in simplified script. */
  readonly texts?: Readonly<Record<string, string>>;
  /** Descriptions that a constant names by their ids. */
  readonly descriptions?: Readonly<Record<number, string>>;
  readonly constants?: Readonly<Record<string, number | string>>;
};

export type World = Readonly<Record<string, Feature>>;

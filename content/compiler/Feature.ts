import type { ConfigFile, configFiles } from '#config/configFiles';
import type { Table } from '#config/schema';

type Value<F> = F extends { kind: 'records'; of: () => infer T extends Table }
  ? readonly Written<T>[]
  : F extends { kind: 'record'; of: () => infer T extends Table }
    ? Written<T>
    : F extends { isText: true }
      ? string
      : F extends { value?: infer V }
        ? V
        : never;

/** A record as authors write it. What is left out reads as its default. */
export type Written<T extends Table> = { readonly [K in keyof T['fields']]?: Value<T['fields'][K]> };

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

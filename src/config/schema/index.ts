/**
 * The records of the configuration files, reached as `tpl.ItemTpl`. What holds for all of them:
 * - A `textId` is a text of the row's own, by its number (0 for none); a `text` is a key of the interface texts.
 * - Shares, rates, chances and factors are in 1/10000, prices in 1/100 of the currency unit.
 * - A line-up lists npc instances place by place, 0 for an empty one; `bossIndex` counts its places from 1.
 * - A condition is `kind_value_value2` by `EFunctionOpenType`, joined by `|` (any of them) or `&` (all of them).
 * - `rechargeId` leads to the price: the row of RechargePriceTpl with that id and the way of paying.
 * - The order of the rows is data: lists are shown in it, and "first" and "last" refer to it.
 */
export { build, emptyRow, open, type Row, type Table, type TextId, toRow } from './codec';
export * as tpl from './tpl';

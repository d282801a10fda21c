/*
 * Looks up the preaching platform's configuration: chapters, opponents and their line-ups, buffs
 * and goods. The classes add small queries over rows that KeyedTable holds, and keep no state of
 * their own. Chapter queries share one filter, which narrows the rows to a chapter and to the
 * stage range that the player fits; difficulty is decided afterwards.
 */
import type { EOutlineType, EXuanYuanEventType } from '#enums';
import { elements } from '../elements';
import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';

/**
 * No choice is offered after this chapter, even if the table has rows for a later one.
 */
export const LAST_CHAPTER = 3;

/** `stage` is where the player stands in the campaign. */
export class XuanYuanChapterTpl extends KeyedTable(tpl.XuanYuanChapterDict, 'xuanyuanChapter') {
  getTpl(id: number) {
    return this.plain(id);
  }

  /**
   * Null when the stage lies outside the chapter's range or the difficulty has no row there.
   */
  getChapterTpl(stage: number, chapter: number, difficulty: number) {
    return this.ofStage(stage, chapter).find(row => row.difficulty() === difficulty) ?? null;
  }

  /** By rising difficulty. */
  getChapterTplList(stage: number, chapter: number) {
    // sort works in place, so this relies on ofStage handing over an array that nobody else holds.
    return this.ofStage(stage, chapter).sort((a, b) => a.difficulty() - b.difficulty());
  }

  /** Whether the chapter after this one offers a choice of difficulties. */
  getNextChapterCanSelect(stage: number, chapter: number) {
    // The upper end is strict here, while ofStage includes it: with maxStage 20, stage 19 offers
    // the choice and stage 20 does not.
    const isHarder = (row: tpl.XuanYuanChapterTpl) => row.difficulty() > 1 && stage < row.maxStage();
    return chapter !== LAST_CHAPTER && this.ofStage(stage, chapter + 1).some(isHarder);
  }

  /**
   * Both limits are inclusive: a range of 10 to 20 takes stages 10 and 20 and refuses 9 and 21.
   * Without a match the list is empty, which makes the choice above false.
   */
  private ofStage(stage: number, chapter: number) {
    return this.all(row => row.chapter() === chapter && row.minStage() <= stage && stage <= row.maxStage());
  }
}

export class XuanYuanNpcDataTpl extends KeyedTable(tpl.XuanYuanNpcDataDict, 'xuanyuanNpcData') {
  getTpl(id: number) {
    return this.plain(id);
  }

  /**
   * Outline and level together pick the row; neither is enough alone, since the lookup stops at
   * the first match.
   */
  getTplForOutlineLevel(outline: EOutlineType, level: number) {
    return this.first(row => row.outline() === outline && row.level() === level);
  }
}

export class XuanYuanBuffTpl extends KeyedTable(tpl.XuanYuanBuffDict, 'xuanyuanBuff') {
  getBuffTplForID(id: number) {
    return this.guarded(id);
  }

  getList() {
    return this.all();
  }
}

export class XuanYuanGoodsTpl extends KeyedTable(tpl.XuanYuanGoodsDict, 'xuanyuanGoods') {
  /**
   * Goods are matched by the type of node that sells them, so the result is empty for a node
   * without goods.
   */
  getSoldAt(node: EXuanYuanEventType) {
    return this.all(row => row.type() === node);
  }

  getTpl(id: number) {
    return this.plain(id);
  }
}

export class XuanYuanNpcArrayTpl extends KeyedTable(tpl.XuanYuanNpcArrayDict, 'xuanyuanNpcArray') {
  getList() {
    return this.all();
  }

  getTpl(id: number) {
    return this.plain(id);
  }

  /** The role in the boss's place of a line-up's first team. */
  getLeaderId(id: number): number {
    // The id must belong to a line-up, because the row is used without a check.
    const row = this.getTpl(id);
    // bossIndex counts from 1, so 1 reads npcs[0]. A bossIndex of 0 reads index -1, and one past
    // the end finds nothing either; both give 0 instead of undefined.
    return elements(row, 'npcs')[row.bossIndex() - 1] ?? 0;
  }
}

export class XuanYuanNpcTpl extends KeyedTable(tpl.XuanYuanNpcDict, 'xuanyuanNpc') {
  getTpl(id: number) {
    return this.plain(id);
  }
}

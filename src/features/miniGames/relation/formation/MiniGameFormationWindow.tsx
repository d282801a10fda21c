/*
 * Runs a puzzle in which hidden heads are dragged onto slots, then a battle fought with the spells
 * that the right answers have won. The stage's row gives the battleground, both line-ups and the
 * spells, while the level file gives the heads, and dal.formationRelation holds the answers. Each
 * settled drop redraws the lines, and once the model is locked, judge marks the answers and
 * schedules the winnings, the spells and the battle on timers. The battle's events lead back to
 * finish, which also keeps a battle that is still pending from starting.
 */
import { space } from '#art/theme';
import { setBattleConfigMiniGame } from '#battle/fightTypes/miniGame';
import { loadedRows } from '#battle/loadedRows';
import { miniFight } from '#battle/rules/miniFight';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { RoleSkillInfo } from '#config/values/RoleSkillInfo';
import { BundleDefine } from '#core/assets/BundleDefine';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { Box, Column, Fill, type Label, Nested, type Node, prefab, Sprite, tween, type Vec2 } from '#engine';
import { EFightType } from '#enums';
import { SafeArea } from '#ui/kit/adapt';
import { ESoundType } from '#ui/kit/ESoundType';
import { Cover, FootCard, Inset, SignButton, Text, Title, TitleBoard, TouchWall } from '#ui/kit/look';
import { playSound } from '#ui/kit/playSound';
import { headTray, type Landing } from '../board/HeadTray';
import { relationBoard } from '../board/RelationBoard';
import type { RelationHead } from '../board/RelationHead';
import { type FormationLevel, type FormationPoint, levelPath } from '../level';
import { PuzzleWindow } from '../PuzzleWindow';
import { formationPanel, type MiniGameFormationPanel } from './MiniGameFormationPanel';
import { spellCard } from './SpellCard';

/** Of the hidden heads, by their place in the level. */
const TINTS = [0xf49971, 0xa1baf4, 0xf1c860, 0x87dbdf, 0x9eebb1];
/** Seconds in which the verdict can be read on the wall, and in which that then goes. */
const [VERDICT_SECONDS, LEAVING_SECONDS] = [1.2, 0.3];
/** Seconds from one granted spell to the next, and from the last to the battle. */
const [SPELL_SECONDS, REST_SECONDS] = [0.8, 1.8];

/** A relation puzzle, and then a battle in which each right answer is worth a spell. */
export class MiniGameFormationWindow extends PuzzleWindow {
  background!: Sprite;
  formationPanel!: MiniGameFormationPanel;
  tips!: Label;
  /** The wall, the tray and the paper they lie on. */
  puzzle!: Node;
  verdict!: Label;
  spells!: Node;
  /**
   * The stage's row, read in onLoad before anything that shows line-ups, grants spells or builds
   * the battle.
   */
  private _row!: tpl.MiniGameSpellTpl;
  /**
   * Fills up one grant at a time and is handed to the battle, so a spell that was skipped is
   * missing there too.
   */
  private readonly _spellIds: number[] = [];
  /**
   * Set by finish and read by createBattle, whose timer may still be running when the player
   * leaves.
   */
  private _isOver = false;

  protected override onLoad(): void {
    super.onLoad();
    const { battle, tploader } = dal;
    this.listen(battle.evtMiniGameBattleFinish, this.leaveBattle);
    this.listen(battle.evtBattleFinish, this.onBattleGone);
    this.listen(battle.evtBattleCalledOff, this.onBattleGone);
    this._row = tploader.miniGameSpellTpl.getTpl(this.stageId);
    // Takes two steps: the stage's row names a map row, and that row names the picture. An empty
    // name falls back to picture 1.
    const ground = tploader.mapConfigTpl.getMapConfigTpl(this._row.fightBg()).fightBg() || '1';
    this.background.path = `${PathConfig.FIGHT_MAP}/${ground}`;
    this.formationPanel.updateView(this._row);
    // Not awaited: the field and both line-ups are shown at once, and the board and tray fill when
    // the level has arrived.
    this.loadBasicData();
  }

  override onClose(): void {
    // The model lives in dal and outlasts this window, so its answers are cleared here.
    dal.formationRelation.clear();
  }

  protected override finish(isWin: boolean): void {
    // Set before the base class acts, so that whatever it sets off already sees the game as over.
    this._isOver = true;
    super.finish(isWin);
  }

  // The puzzle

  private async loadBasicData(): Promise<void> {
    const level = await this.loadLevel<FormationLevel>(BundleDefine.Formation, levelPath(this.stageId));
    if (!level) return;
    const model = dal.formationRelation;
    // The model must hold the level first, because the slots, the tray's icons and the lines below
    // are all read from it.
    model.begin(level);
    this.board.showSlots(model.points);
    this.tray.show([...model.chooseListDataMap.keys()], {
      dress: (head, icon) => this.dress(head, icon),
      onDrop: (icon, at) => this.checkMainPointCross(icon, at),
    });
    this.showProgress();
  }

  private dress(head: RelationHead, icon: number): void {
    // The tint follows the icon's place among the level's points, so a head keeps its colour when
    // it moves from the tray to a slot. Places past the fifth start over: place 6 takes the tint
    // at index 1.
    const place = dal.formationRelation.points.findIndex(point => point.icon === icon);
    head.describe(icon, TINTS[place % TINTS.length]);
  }

  /**
   * Decides whether a dropped head may land. Beside all slots it returns nothing, silently; on a
   * taken slot it also plays the error sound. Any free slot is accepted, right or wrong, since
   * answers are judged together at the end. The model changes only in settle, not at the drop
   * itself.
   */
  private checkMainPointCross(icon: number, at: Vec2): Landing | undefined {
    const model = dal.formationRelation;
    const index = this.board.slotAt(at);
    if (index === undefined) return undefined;
    if (!model.isFree(index)) {
      playSound(ESoundType.AUDIO_ERROR);
      return undefined;
    }
    const slot = this.board.slot(index);
    const settle = () => {
      model.answer(index, model.chooseListDataMap.get(icon)!);
      this.dress(slot, icon);
      this.showProgress();
    };
    return { slot, settle };
  }

  /**
   * Runs after loading and after every settled answer. The lines are drawn first, so the last
   * answer's lines are on the board when judging begins.
   */
  private showProgress(): void {
    const { points, lineConfigDatas, lockState } = dal.formationRelation;
    this.board.showLines(points, lineConfigDatas);
    if (lockState) this.judge();
  }

  /**
   * Marks the asked heads and lays out the rest of the scene on timers, all counted from now. With
   * two right answers the winnings come at 1.2 s, the spells at 1.5 and 2.3 s, and the battle at
   * 1.5 + 1.6 + 1.8 = 4.9 s. With none the battle still comes, at 3.3 s, without any added spell.
   */
  private judge(): void {
    const { asked, rightAnswers } = dal.formationRelation;
    const count = rightAnswers.length;
    // Goes through the asked points only, so heads shown from the start get no mark.
    for (const point of asked) {
      const slot = this.board.slot(point.index);
      slot.showAnswer(rightAnswers.includes(point));
      slot.react(rightAnswers.includes(point));
    }
    this.tips.text = count > 0 ? LocaleFormat('relation.granted', count, count) : Locale('relation.noneRight');
    this.after(VERDICT_SECONDS, () => this.showWinnings());
    const spellAt = (place: number) => VERDICT_SECONDS + LEAVING_SECONDS + SPELL_SECONDS * place;
    for (const [place, point] of rightAnswers.entries())
      this.after(spellAt(place), () => this.grantSpell(place, point));
    this.after(spellAt(count) + REST_SECONDS, () => this.createBattle());
  }

  /** The puzzle makes way for what it has won. */
  showWinnings(): void {
    // Copied because the tips lie on the puzzle's paper, which is about to fade and be switched
    // off.
    this.verdict.text = this.tips.text;
    tween(this.puzzle)
      .to(LEAVING_SECONDS, { opacity: 0 })
      .call(() => (this.puzzle.active = false))
      .start();
  }

  /**
   * Shows a spell in two places: as a card in the list, and as labels rising from the role on the
   * given slot. It does not add the spell to the battle; grantSpell does that.
   */
  showSpell(skillId: number, slot: number): void {
    const spell = new RoleSkillInfo({ skillId, level: 1 });
    const card = spellCard.make();
    this.spells.addChild(card.node);
    card.updateView(spell);
    this.formationPanel.addSpell(spell, slot);
  }

  // The battle

  /** The stage's spells come in their order, whichever answers were right. */
  private grantSpell(place: number, { buffIdex }: FormationPoint): void {
    // Indexed by the rank among right answers, not by the head. If only the third head is right,
    // its place is 0 and it wins the stage's first spell, shown on that head's own slot. A stage
    // with fewer spells than right answers yields 0 here.
    const spellId = elements(this._row, 'spellId')[place] ?? 0;
    // A row whose id reads 0 counts as no spell: it is logged and gets neither a card nor a place
    // in the battle.
    if (dal.tploader.roleSpellTpl.getRoleSkillTpl(spellId).id() === 0) {
      console.warn('找不到技能', spellId);
      return;
    }
    this._spellIds.push(spellId);
    this.showSpell(spellId, buffIdex);
  }

  private createBattle(): void {
    // Leaving during the verdict ends the game while this call is still scheduled, so it has to
    // check.
    if (this._isOver) return;
    const { _row: row, _spellIds: spellIds } = this;
    // The same row columns that the panel has shown, so the battle is fought by the line-ups on
    // screen.
    const sides = { own: elements(row, 'selfNpc'), foes: elements(row, 'emeryNpc'), spellIds };
    dal.battle.openBattle(EFightType.MINI_GAME, setUp => setBattleConfigMiniGame(setUp, row.fightBg()), true);
    dal.battle.playLocalFight(miniFight(loadedRows(dal.tploader), sides));
  }

  private leaveBattle(isWin: boolean): void {
    // The real result is reported before the battle is closed, because onBattleGone reports a
    // loss.
    this.finish(isWin);
    dal.battle.closeBattle();
  }

  /** However the battle has ended, this window covers the screen until the result does. Undecided is lost. */
  private onBattleGone(): void {
    this.show();
    this.finish(false);
  }
}

/** From the top: where the field ends and the puzzle's paper begins. */
const FIELD = 470;
/** How far the battleground is pushed up, so that its terrace lies below the line-ups. */
const SKY_CUT = 400;

/**
 * The two paper cards fill the same area. The puzzle's comes later and so covers the one with the
 * verdict and spells, which appears when showWinnings fades the puzzle out.
 */
export default prefab(MiniGameFormationWindow, f => (
  <Fill add={<TouchWall />}>
    <Fill add={<SafeArea />}>
      <Box left={0} right={0} top={-SKY_CUT} height={1280}>
        <Sprite bind={f.background} add={<Cover />} />
      </Box>
      <Nested of={formationPanel} bind={f.formationPanel} left={0} right={0} top={80} height={FIELD - 80} />
      <TitleBoard bindTitle={f.title} centerX={0} top={8} width={360} />
      <SignButton sign="back" name="BtnClose" bindNode={f.closeNode} left={18} top={8} />
      <FootCard left={0} right={0} top={FIELD} bottom={0} padding={space.medium} gap={space.small}>
        <Title name="Verdict" bind={f.verdict} size="heading" align="center" />
        <Column name="Spells" bindNode={f.spells} gap={space.tight} />
      </FootCard>
      <FootCard
        bindNode={f.puzzle}
        left={0}
        right={0}
        top={FIELD}
        bottom={0}
        padding={[space.medium, 20, space.small, 20]}
        gap={space.tight}
      >
        <Text name="Words" bind={f.tips} text="#relation.howToLearn" size="small" tone="gold" align="center" />
        <Nested of={relationBoard} name="Board" bind={f.board} grow={1} />
        <Inset padding={space.tight}>
          <Nested of={headTray} name="Tray" bind={f.tray} />
        </Inset>
      </FootCard>
    </Fill>
  </Fill>
));

/*
 * Sets up scenes of the two relation puzzles so that each can be opened directly in a chosen
 * state. Most entries enter a stage through the normal game entry. The three async helpers prepare
 * a state that would otherwise take play: they set the game info where the window needs it, wait
 * for the window, then drive its public members. The exported table ties every scene name to its
 * opener, with an edition, a time or a list of taps where the scene needs one.
 */
import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { WindowKit } from '#ui/kit/WindowKit';

/**
 * Returns a function rather than entering at once, so the table below can be built without
 * starting any game.
 */
const stage = (id: number) => () => dal.miniGameDogHead.entryGame(id, 1);

/**
 * Skips the puzzle and shows every spell of stage 7 as if all answers had been right. The tips
 * have to be filled before showWinnings, which copies them into the verdict. Here a spell's slot
 * is simply its place in the list, not the level's buffIdex.
 */
async function grantAllSpells(): Promise<void> {
  dal.miniGameDogHead.setGameInfo(7, 1);
  const window = await WindowKit.instance.OpenWindow(EWindowType.MINI_GAME_FORMATION);
  window!.node.layoutNow();
  const spellIds = elements(dal.tploader.miniGameSpellTpl.getTpl(7), 'spellId');
  window!.tips.text = LocaleFormat('relation.granted', spellIds.length, spellIds.length);
  window!.showWinnings();
  for (const [slot, id] of spellIds.entries()) window!.showSpell(id, slot);
}

/** Gives a wrong answer, to which the heads that know the right one react. */
async function answerWrongly(): Promise<void> {
  dal.miniGameDogHead.setGameInfo(7, 1);
  const window = await WindowKit.instance.OpenWindow(EWindowType.PERSON_RELATION_GAME);
  window!.after(0.5, () => window!.board.react(dal.personRelation.points, 2, false));
}

async function beginLevel(): Promise<void> {
  const editor = await WindowKit.instance.OpenWindow(EWindowType.FORMATION_RELATION_EDITOR);
  const count = editor!.settings.box('count');
  count.text = '5';
  // Calls the box's end handler by hand, with the new text already in place for it to read.
  count.onEnd?.(count, true);
}

export const exhibits: Exhibits = {
  PERSON_RELATION_GAME: { edition: 'person', open: stage(7) },
  RelationWrongAnswer: { edition: 'person', open: answerWrongly },
  RelationFirst: { edition: 'person', open: stage(2) },
  RelationLongTies: { edition: 'person', open: stage(13) },
  MINI_GAME_FORMATION: { edition: 'personBattle', open: stage(7) },
  FormationLongTies: { edition: 'personBattle', open: stage(13) },
  FormationSpells: { edition: 'personBattle', open: grantAllSpells, at: 0.6 },
  RelationEditing: {
    open: beginLevel,
    taps: ['Pick0', 'Pick1', 'Pick2', 'arrowBtn', 'Seat0', 'Seat2', 'ValueBtn', 'Seat1'],
  },
};

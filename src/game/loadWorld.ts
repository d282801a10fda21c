import { dal } from '#core/dal';
import { engine } from '#engine';

/**
 * Brings the models and their tables. They are the larger part of the game, and the player can log in before they are
 * there. After a failure it may be called again.
 */
export async function loadWorld(): Promise<void> {
  const { makeWorld } = await engine.pending.track('models', import('./makeWorld'));
  if (!dal.tploader) makeWorld();
  await dal.tploader.loadTemplates();
  if (dal.tploader.loadError) throw dal.tploader.loadError;
}

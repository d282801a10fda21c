import { npcRow } from '#battle/rules/enemies';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import type { SuperSpineKit } from '#ui/kit/effect/SuperSpineKit';

/** Of several figures that a recycled row asks for, the last one counts. */
export function showFigure(figure: SuperSpineKit, image: number): void {
  figure.node.active = true;
  figure.updateSpinePath(PathConfig.getSpineRole(image));
  figure.setAnimation(0, 'stand', true);
}

/** Lets an npc stand there, in its own looks or else its role's. Hides the figure for the id 0. */
export function showNpcFigure(figure: SuperSpineKit, npcId: number): void {
  const npc = npcId > 0 ? npcRow(dal.tploader, npcId) : undefined;
  const image = npc && (npc.image() || dal.tploader.roleTpl.getRoleTpl(npc.roleId())?.image());
  if (image) showFigure(figure, image);
  else figure.node.active = false;
}

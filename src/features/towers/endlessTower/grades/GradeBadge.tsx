import { Box, Component, prefab, Sprite } from '#engine';
import { art } from '../art';
import type { Grade } from '../model/TowerNames';

/** A grade's sign, 160 across, with its part below. */
export class GradeBadge extends Component {
  mainLevelIcon!: Sprite;
  subLevelIcon!: Sprite;

  show({ mainLevel, subLevel }: Pick<Grade, 'mainLevel' | 'subLevel'>): void {
    this.mainLevelIcon.picture = art.badge(mainLevel);
    this.subLevelIcon.node.active = subLevel > 0;
    if (subLevel > 0) this.subLevelIcon.picture = art.pearls(mainLevel, subLevel);
  }
}

export const gradeBadge = prefab(GradeBadge, f => (
  <Box width={0} height={0}>
    <Sprite bind={f.mainLevelIcon} width={160} height={160} />
    <Sprite bind={f.subLevelIcon} width={120} height={28} y={-66} />
  </Box>
));

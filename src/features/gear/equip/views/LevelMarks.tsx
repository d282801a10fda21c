import { PathConfig } from '#core/PathConfig';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Component, type Node, prefab, Row, Sprite } from '#engine';
import { playOnce } from '#ui/kit/effect';
import { ForgeEffect } from '../art/effects';

/** Five of each. */
const SIGNS = ['xingxing', 'yueliang', 'taiyang'];
const LEVELS_PER_SIGN = 5;
const UNREACHED_OPACITY = 140;

class LevelMark extends Component {
  icon!: Sprite;
  shine!: Node;
}

const levelMark = prefab(LevelMark, f => (
  <Box width={30} height={30}>
    <Sprite bind={f.icon} width={30} height={30} />
    <Box bindNode={f.shine} active={false} />
  </Box>
));

/** A star, moon or sun for each level that a piece can be hardened to; grey where it is not. */
export class LevelMarks extends Component {
  private _level = 0;

  /** `withEffect`: the marks that are new since the last call light up. */
  updateView(level: number, maxLevel: number, withEffect = false): void {
    const levels = Array.from({ length: maxLevel }, (_, index) => index + 1);
    UpdateLayoutItemList(this.node, levelMark, levels, (node, own, index) => {
      const { icon, shine } = node.getComponent(LevelMark)!;
      icon.path = PathConfig.Img_RoleEquip_Level.setValues(SIGNS[Math.floor(index / LEVELS_PER_SIGN)]);
      icon.grayscale = own > level;
      icon.node.opacity = own > level ? UNREACHED_OPACITY : 255;
      if (withEffect && own > this._level && own <= level) playOnce(shine, ForgeEffect.LEVEL_MARK, 'animation');
    });
    this._level = level;
  }
}

export const levelMarks = prefab(LevelMarks, () => <Row gap={1} justify="center" height={30} />);

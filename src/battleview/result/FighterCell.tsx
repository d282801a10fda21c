import { ItemIconParamsInfo } from '#config/values';
import { I18nSprite } from '#core/assets/i18nSprite';
import { dal } from '#core/dal';
import { Box, Component, Nested, type Node, type NodeProps, prefab, type Ref } from '#engine';
import { EHeadResType } from '#enums';
import type { FightHurtInfo } from '#protocol/fight';
import { ICON_SIZE, Icon, type ItemIcon } from '#ui/items/icon';
import { roleIdOf } from './sides';

export type ShownFighter = Pick<FightHurtInfo, 'typeid' | 'roleId' | 'level' | 'quality' | 'alive'>;

/** The icon of a fighter: grey if it has fallen, and with a mark if it was the best of its side. */
export class FighterCell extends Component {
  itemIcon!: ItemIcon;
  mvpNode!: Node;

  updateView(fighter: ShownFighter, isMvp = false): void {
    const { level, quality, alive } = fighter;
    const roleId = roleIdOf(fighter);
    const row = dal.tploader.roleTpl.getRoleTpl(roleId);
    const roleOptions = { genius: row?.genius(), outline: row?.outline() };
    this.itemIcon.updateView(new ItemIconParamsInfo(EHeadResType.ROLE, roleId, 1, { level, quality, roleOptions }));
    this.itemIcon.node.grayscale = !alive;
    this.mvpNode.active = isMvp;
  }
}

const SCALE = 0.6;
export const CELL_SIZE = ICON_SIZE * SCALE;

export const fighterCell = prefab(FighterCell, f => (
  <Box name="Fighter" width={CELL_SIZE} height={CELL_SIZE}>
    <Icon bind={f.itemIcon} scale={SCALE} />
    <I18nSprite
      name="Mvp"
      bindNode={f.mvpNode}
      pathKey="ui/mvp/cqljf_img_jiesuan_mvp"
      height={24}
      right={-8}
      top={-8}
    />
  </Box>
));

export const Fighter = (props: NodeProps & { bind: Ref<FighterCell> }) => <Nested of={fighterCell} {...props} />;

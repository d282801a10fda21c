import { color } from '#art/theme';
import type { tpl } from '#config/schema';
import { I18nSprite } from '#core/assets/i18nSprite';
import { PathConfig } from '#core/PathConfig';
import { Locale } from '#core/text/Locale';
import { Box, Button, type Label, type Node, prefab, Row, Shapes } from '#engine';
import { EGeniusType } from '#enums';
import { Icon, type ItemIcon } from '#ui/items/icon';
import { IconText } from '#ui/items/icon/parts';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import type { RoleInfo } from '../../records';
import { ERiseMaterial } from '../../rules/rise';

export const SLOT_ICON_SCALE = 0.7;
const SLOT_WIDTH = 84;
const SLOT_HEIGHT = 106;
const FAINT = 100;
const OPAQUE = 255;

/** One entry of a rise's price: what fills it, and how many. */
export class RoleUpQualityCostItem extends UIBasePanel {
  icon!: ItemIcon;
  countLabel!: Label;
  kindLabel!: Label;
  qualitySeal!: I18nSprite;
  clearButton!: Node;
  private _onClear: (() => unknown) | undefined;

  /** A slot that the player fills, and empties with a tap. */
  updateView(role: RoleInfo, cost: tpl.TalentConsumeInfo, count: number, onClear: () => unknown): void {
    this.showKind(role, cost);
    this._onClear = onClear;
    this.clearButton.active = true;
    this.countLabel.text = `${count}/${cost.num()}`;
    this.icon.node.opacity = count >= cost.num() ? OPAQUE : FAINT;
  }

  /** The price alone. */
  updateViewOneKey(role: RoleInfo, cost: tpl.TalentConsumeInfo): void {
    this.showKind(role, cost);
    this.clearButton.active = false;
    this.countLabel.text = String(cost.num());
    this.icon.node.opacity = OPAQUE;
  }

  onClick_BtnClear(): void {
    this._onClear?.();
  }

  private showKind(role: RoleInfo, cost: tpl.TalentConsumeInfo): void {
    const showSpiritBody = cost.subType() === ERiseMaterial.SPIRIT_BODY;
    const roleOptions = { showSpiritBody, genius: showSpiritBody ? EGeniusType.NONE : role.genius };
    this.icon.updateView(role.getItemIconParamsInfo({ quality: cost.quality(), level: 0, roleOptions }));
    this.qualitySeal.pathKey = PathConfig.Img_Quality.setValues(cost.quality());
    // The portrait alone would not tell "this very role" from "anybody of its camp".
    this.kindLabel.text = Locale(`rise.material.${cost.subType()}`);
  }
}

export const roleUpQualityCostItem = prefab(RoleUpQualityCostItem, f => (
  <Box name="Slot" width={SLOT_WIDTH} height={SLOT_HEIGHT}>
    <Box y={13} width={0} height={0}>
      <Shapes shapes={[{ kind: 'box', radius: 8, fill: color.night }]} width={76} height={76} />
      <Icon bind={f.icon} scale={SLOT_ICON_SCALE} />
      <I18nSprite bind={f.qualitySeal} x={28} y={27} width={32} height={32} />
    </Box>
    <Row y={-42} gap={2}>
      <IconText bind={f.kindLabel} fontSize={20} color={color.goldLight} />
      <IconText name="Count" bind={f.countLabel} fontSize={20} />
    </Row>
    <Button name="BtnClear" bindNode={f.clearButton} width={SLOT_WIDTH} height={SLOT_HEIGHT} />
  </Box>
));

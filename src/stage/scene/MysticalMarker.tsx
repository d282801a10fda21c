import { VORTEX_SKELETON } from '#art/maps/paths';
import { piece } from '#art/pieces';
import { color } from '#art/theme';
import { dal } from '#core/dal';
import { FunctionOpenConditionDetectionStr } from '#core/opening/FunctionOpenConditionDetection';
import { LocaleDesc } from '#core/text/Locale';
import { Box, Button, type Label, type Node, prefab, Sprite } from '#engine';
import { EWindowType } from '#enums';
import { SpineKit } from '#ui/kit/effect';
import { Badge, Text } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { WindowKit } from '#ui/kit/WindowKit';

/** The way into a level of the mystical realm, beside the stage that opens it. */
export class MysticalMarker extends UIBasePanel {
  mySticalName!: Label;
  grayNode!: Node;
  passNode!: Node;
  lockNode!: Node;
  red!: Node;

  /** It goes once the whole realm is passed. */
  setData(stageId: number): void {
    const { mysticalTpl } = dal.tploader;
    const row = mysticalTpl.getMysticalPart(stageId);
    this.node.active = row !== null;
    if (!row) return;
    const level = dal.general.getCurrentMysticalLevel();
    this.node.active = mysticalTpl.getTpl(level + 1) !== null;
    const isMet = FunctionOpenConditionDetectionStr(row.condition() ?? '');
    this.mySticalName.text = LocaleDesc(row.stageName());
    this.grayNode.grayscale = this.lockNode.active = !isMet;
    this.passNode.active = row.stageId() <= level;
    this.red.active = isMet && !this.passNode.active;
  }

  onClick_BtnMystical(): void {
    WindowKit.instance.OpenWindow(EWindowType.MYSTICAL_WINODW);
  }
}

export const mysticalMarker = prefab(MysticalMarker, f => (
  <Box name="BtnMystical" width={110} height={110} add={<Button pressedScale={0.94} />}>
    <Box bindNode={f.grayNode} width={0} height={0}>
      <SpineKit path={VORTEX_SKELETON} animation="animation" isLoop={true} />
    </Box>
    <Sprite bindNode={f.lockNode} path={piece.mark.lock_gold} width={36} />
    <Sprite bindNode={f.passNode} path={piece.mark.check} width={36} right={0} bottom={10} />
    <Text
      bind={f.mySticalName}
      y={-62}
      size="small"
      width={190}
      height={30}
      wrap={false}
      overflow="shrink"
      align="center"
      tone="light"
      bold={true}
      outlineColor={color.night}
      outlineWidth={5}
    />
    <Badge bindNode={f.red} right={6} top={6} />
  </Box>
));

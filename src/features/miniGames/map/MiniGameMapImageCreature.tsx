import { mapArt } from '#art/maps';
import { piece } from '#art/pieces';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Locale, LocaleDesc } from '#core/text/Locale';
import { Box, Button, Column, Component, type Label, type Node, prefab, Sprite } from '#engine';
import { Alert } from '#ui/kit/alert';
import { bob } from '#ui/kit/effect/bob';
import { CostRow, Text } from '#ui/kit/look';
import { isUnlocked, unlockTip } from './unlock';

const BOB = { height: 12, seconds: 0.7 } as const;

/** A stage on the chapter's map. */
export class MiniGameMapImageCreature extends Component {
  button!: Button;
  stageBg!: Sprite;
  stageNum!: Label;
  passedNode!: Node;
  lock!: Node;
  pointer!: Node;
  nameLabel!: Label;
  tipsLabel!: Label;

  protected override onLoad(): void {
    bob(this.pointer, BOB.height, BOB.seconds);
  }

  setData(stage: tpl.MiniGameStageTpl, isNext: boolean): void {
    const isOpen = isUnlocked(stage);
    this.node.name = `MiniStage${stage.id()}`;
    this.stageNum.text = String(stage.id());
    this.nameLabel.text = LocaleDesc(stage.name());
    this.stageBg.node.grayscale = this.lock.active = !isOpen;
    this.passedNode.active = dal.miniGame.isPassed(stage.id());
    this.pointer.active = isNext && isOpen;
    this.tipsLabel.text = isOpen ? '' : unlockTip(stage);
    this.tipsLabel.node.active = this.tipsLabel.text !== '';
    this.button.onClick = () => enter(stage);
  }
}

function enter(stage: tpl.MiniGameStageTpl): void {
  if (isUnlocked(stage)) dal.miniGameDogHead.entryGame(stage.id(), stage.chapterId());
  else Alert.show(Locale('miniGame_tips_unlock'));
}

export const levelCell = prefab(MiniGameMapImageCreature, f => (
  <Box width={130} height={120} add={<Button bind={f.button} />}>
    <Sprite bind={f.stageBg} picture={mapArt.stageStone()} />
    <Text bind={f.stageNum} y={-38} tone="white" bold={true} />
    <Sprite name="Lock" bindNode={f.lock} path={piece.mark.lock} y={10} width={34} />
    <Sprite name="Passed" bindNode={f.passedNode} path={piece.mark.check} y={14} width={52} />
    <Sprite name="Pointer" bindNode={f.pointer} path={piece.mark.down} y={44} width={48} />
    <CostRow y={-66} anchorY={1} height={undefined} padding={[6, 18, 6, 18]}>
      <Column align="center">
        <Text bind={f.nameLabel} tone="white" size="heading" />
        <Text bind={f.tipsLabel} tone="light" />
      </Column>
    </CostRow>
  </Box>
));

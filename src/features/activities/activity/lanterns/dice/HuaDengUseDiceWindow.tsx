import { space } from '#art/theme';
import { Locale } from '#core/text/Locale';
import { Box, Button, Column, Grid, type Node, prefab, Sprite } from '#engine';
import { Alert } from '#ui/kit/alert';
import { Inset, Popup, PrimaryButton, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import { art } from '../art';
import { FACES } from '../rules';

/** Asks which face the lucky die shall show. */
export class HuaDengUseDiceWindow extends UIBaseWindow<(face: number) => void> {
  content!: Node;
  private _face: number | undefined;

  protected override start(): void {
    for (const [place, option] of this.content.children.entries()) {
      option.addComponent(Button).onClick = () => this.mark(FACES[place]);
    }
  }

  onClick_BtnChoose(): void {
    if (this._face === undefined) {
      Alert.show(Locale('hua.deng.street.tip.1'));
      return;
    }
    this.initData(this._face);
    WindowKit.instance.CloseThisWindow(this);
  }

  private mark(face: number): void {
    this._face = face;
    for (const [place, { children }] of this.content.children.entries()) children[0].active = FACES[place] === face;
  }
}

export default prefab(HuaDengUseDiceWindow, f => (
  <Popup title="#huaDengStreet.lucky">
    <Text text="#huaDengStreet.luckyAbout" size="small" tone="soft" align="center" />
    <Inset align="center">
      <Grid bindNode={f.content} columns={3} gap={space.small}>
        {FACES.map(face => (
          <Box name={`Face${face}`} width={132} height={132}>
            <Sprite name="Mark" picture={art.faceMark()} active={false} />
            <Sprite picture={art.luckyFace(face)} />
          </Box>
        ))}
      </Grid>
    </Inset>
    <Column align="center">
      <PrimaryButton name="BtnChoose" text="#huaDengStreet.roll" />
    </Column>
  </Popup>
));

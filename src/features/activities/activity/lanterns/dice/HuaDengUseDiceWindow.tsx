import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Box, Button, Column, Grid, type Node, prefab, Sprite } from '#engine';
import { EActivityType } from '#enums';
import { Alert } from '#ui/kit/alert';
import { Inset, Popup, PrimaryButton, Text } from '#ui/kit/look';
import { ActivityPopup } from '../../frame';
import { art } from '../art';
import { FACES } from '../rules';

/** Asks which face the lucky die shall show. */
export class HuaDengUseDiceWindow extends ActivityPopup<(face: number) => void> {
  options: Button[] = [];
  marks: Node[] = [];
  private _face: number | undefined;

  protected get runId(): number {
    return dal.activityV2.getActivityForType(EActivityType.WITCH_ADVENTURE)?.id ?? 0;
  }

  protected override initView(): void {
    for (const [place, option] of this.options.entries()) option.onClick = () => this.mark(FACES[place]);
  }

  onClick_BtnChoose(): void {
    if (this._face === undefined) {
      Alert.show(Locale('hua.deng.street.tip.1'));
      return;
    }
    this.initData(this._face);
    this.leave();
  }

  private mark(face: number): void {
    this._face = face;
    for (const [place, mark] of this.marks.entries()) mark.active = FACES[place] === face;
  }
}

export default prefab(HuaDengUseDiceWindow, f => (
  <Popup title="#huaDengStreet.lucky">
    <Text text="#huaDengStreet.luckyAbout" size="small" tone="soft" align="center" />
    <Inset align="center">
      <Grid columns={3} gap={space.small}>
        {FACES.map(face => (
          <Box name={`Face${face}`} width={132} height={132} add={<Button bind={f.options.each} />}>
            <Sprite name="Mark" bindNode={f.marks.each} picture={art.faceMark()} active={false} />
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

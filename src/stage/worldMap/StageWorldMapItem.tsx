import { piece } from '#art/pieces';
import { color, space } from '#art/theme';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { LocaleDesc } from '#core/text/Locale';
import { Box, Button, Column, type Label, type Node, prefab, Row, Shapes, Sprite } from '#engine';
import { EWindowType } from '#enums';
import { Tag, Text, Title } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { WindowKit } from '#ui/kit/WindowKit';
import { stageArt } from '../art';
import { windowArt } from '../views/art';
import { imageOfRole, KEEPER } from '../views/images';
import { Figures, type Parade } from '../views/Parade';
import type { ChapterChoice } from './MapStageInfoWindow';

const OPEN = { name: 0x8dbbff, number: color.white, stars: 0xffdd85 } as const;
const LOCKED = { name: color.white, number: 0xb4b4b4, stars: color.white } as const;

/** A chapter on the world's sheet, whose isle lies just above the node. */
export class StageWorldMapItem extends UIBasePanel {
  plate!: Node;
  fog!: Node;
  stageNum!: Label;
  stageName!: Label;
  starNum!: Label;
  /** Marks the chapter whose map is shown. */
  here!: Node;
  keeper!: Parade;
  private _choice: ChapterChoice | undefined;

  setData(lock: boolean, row: tpl.StageMapInfoTpl): void {
    this._choice = { lock, tpl: row };
    const { stageMap } = dal;
    const { won, total } = stageMap.starsOfChapter(row.id());
    const colors = lock ? LOCKED : OPEN;
    this.plate.grayscale = this.fog.active = lock;
    this.stageNum.text = String(row.id());
    this.stageNum.color = colors.number;
    this.stageName.text = LocaleDesc(row.name());
    this.stageName.color = colors.name;
    this.starNum.text = `${won}/${total}`;
    this.starNum.color = colors.stars;
    this.here.active = !lock && stageMap.currentMapId === row.mapId();
    if (this.here.active) this.keeper.show([imageOfRole(KEEPER)]);
  }

  onClick_BtnIsle(): void {
    if (this._choice) WindowKit.instance.OpenWindow(EWindowType.MAPSTAGE, this._choice);
  }
}

export const stageWorldMapItem = prefab(StageWorldMapItem, f => (
  <Box width={0} height={0}>
    <Sprite name="Fog" bindNode={f.fog} picture={windowArt.fog()} y={100}>
      <Sprite path={piece.mark.lock_gold} />
    </Sprite>
    <Box name="Here" bindNode={f.here} width={0} height={0} x={-72} y={40}>
      <Figures bind={f.keeper} looksRight={true} />
      <Tag text="#worldMap.here" y={150} scale={1.3} />
    </Box>
    <Box name="BtnIsle" width={270} height={290} y={60} add={<Button />} />
    <Column bindNode={f.plate} y={-34} gap={2} align="center">
      <Row height={56} gap={space.small} padding={[0, 22, 0, 8]} add={<Sprite picture={stageArt.silk()} />}>
        <Shapes
          width={42}
          height={42}
          shapes={[{ kind: 'box', radius: 21, fill: color.cinnabar, stroke: color.goldLight, strokeWidth: 2 }]}
        >
          <Text bind={f.stageNum} bold={true} />
        </Shapes>
        <Title bind={f.stageName} fontSize={30} />
      </Row>
      <Row height={36} gap={space.tight} padding={[0, 14, 0, 10]} add={<Sprite picture={stageArt.silk()} />}>
        <Sprite path={piece.mark.star} width={26} height={26} />
        <Text bind={f.starNum} />
      </Row>
    </Column>
  </Box>
));

import { piece } from '#art/pieces';
import { Component, Fill, Grid, prefab, Sprite } from '#engine';
import { EXiuXingType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { Cover } from '#ui/kit/look/Cover';
import { Unit } from './UnitIcon';

class Sample extends Component {}

/** Closed in the sample world until the player has come far. */
const LOCKED_FUNCTION = 1057;
const types = Object.values(EXiuXingType).filter(type => typeof type === 'number' && type !== EXiuXingType.NONE);

export const exhibits: Exhibits = {
  Units: prefab(Sample, () => (
    <Fill>
      <Sprite path={piece.background.dwelling} centerX={0} centerY={0} add={<Cover />} />
      <Grid columns={4} gap={-20} centerX={0} centerY={0}>
        {types.map(type => (
          <Unit type={type as EXiuXingType} functionId={(type as number) % 3 === 0 ? LOCKED_FUNCTION : 0} scale={0.8} />
        ))}
      </Grid>
    </Fill>
  )),
};

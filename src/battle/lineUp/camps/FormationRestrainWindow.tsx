import { space } from '#art/theme';
import { I18nSprite } from '#core/assets/i18nSprite';
import { PathConfig } from '#core/PathConfig';
import { Box, prefab, Sprite } from '#engine';
import { ECampType } from '#enums';
import { Popup, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { art } from '../art';

const SEAL = 84;

interface CycleProps {
  /** Clockwise, each restraining the next. */
  readonly camps: readonly ECampType[];
  /** Where the first one stands, in degrees. */
  readonly from: number;
  readonly seals: number;
  readonly arrows: number;
}

const onCircle = (degrees: number, radius: number) => ({
  x: radius * Math.cos((degrees * Math.PI) / 180),
  y: radius * Math.sin((degrees * Math.PI) / 180),
});

/** `seals` and `arrows` are their distances from the middle. An arrow has the number of the camp that it leaves. */
const cycle = ({ camps, from, seals, arrows }: CycleProps) =>
  camps.flatMap((camp, index) => {
    const step = 360 / camps.length;
    const place = from - index * step;
    const between = place - step / 2;
    const arrow = PathConfig.Img_Formation_Restrain_Arrow.setValues(camp);
    const seal = PathConfig.Img_campIcon.setValues(camp);
    return [
      <Sprite path={arrow} {...onCircle(between, arrows)} angle={between - 90} />,
      <I18nSprite pathKey={seal} {...onCircle(place, seals)} width={SEAL} height={SEAL} />,
    ];
  });

const { WARRIOR, ZEN, TAOISM, CONFUCIANIST, FAIRY, EMPEROR } = ECampType;

/** Which camp hits which one harder. */
export class FormationRestrainWindow extends UIBaseWindow {}

export default prefab(FormationRestrainWindow, () => (
  <Popup title="#lineUp.restraint" gap={space.small}>
    <Box height={400}>
      <Sprite picture={art.cycleGround()} />
      {cycle({ camps: [WARRIOR, ZEN, TAOISM, CONFUCIANIST], from: 90, seals: 150, arrows: 146 })}
    </Box>
    <Box height={150}>{cycle({ camps: [FAIRY, EMPEROR], from: 180, seals: 112, arrows: 36 })}</Box>
    <Text text="#lineUp.restraintRule" size="small" tone="soft" align="center" />
  </Popup>
));

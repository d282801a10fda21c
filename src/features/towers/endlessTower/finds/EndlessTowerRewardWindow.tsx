import { color } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { type Label, prefab, Shapes, Sprite } from '#engine';
import { Arrives, Celebration, drops, Headline } from '#ui/kit/celebration';
import { ESoundType } from '#ui/kit/ESoundType';
import { Title } from '#ui/kit/look';
import { playSound } from '#ui/kit/playSound';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { art } from '../art';
import { effectOf, nameOf, showThingOf } from '../tower/layerLook';
import { ROOM, art as room, TABLE } from './room';

const SECONDS_SHOWN = 2.5;
const THING = 240;
/** Goes on below the room's picture. */
const FLOOR = [{ kind: 'box', fill: 0x4a2c2c }] as const;

/** What was found on the layer of this id. It closes by itself. */
export class EndlessTowerRewardWindow extends UIBaseWindow<number> {
  propIcon!: Sprite;
  nameLabel!: Label;
  powerLabel!: Label;

  protected override start(): void {
    const row = dal.tploader.endlessTowerTpl.getEndlessTowerTplById(this.initData);
    if (!row) {
      console.warn('找不到无尽塔模板', this.initData);
      return;
    }
    playSound(ESoundType.GAINREWARDNORMAL);
    showThingOf(row, this.propIcon);
    this.propIcon.picture = this.propIcon.picture?.scaled(2);
    this.nameLabel.text = nameOf(row);
    this.powerLabel.text = Locale('endlessTower.reward.win.powerTitle') + effectOf(row, String);
    this.leaveIn(SECONDS_SHOWN);
  }
}

export default prefab(EndlessTowerRewardWindow, f => (
  <Celebration
    ground={art.sky()}
    scene={[
      <Shapes shapes={FLOOR} width={1400} height={1200} y={-600 - TABLE} />,
      <Sprite picture={room.room()} y={(ROOM.above - ROOM.below) / 2} />,
      <Arrives way={drops} y={THING * 0.38 - TABLE}>
        <Sprite bind={f.propIcon} width={THING} height={THING} />
      </Arrives>,
    ]}
  >
    <Headline text="#endlessTower.reward.win.title" />
    <Title bind={f.nameLabel} tone="light" />
    <Title bind={f.powerLabel} size="heading" color={color.jadeBright} />
  </Celebration>
));

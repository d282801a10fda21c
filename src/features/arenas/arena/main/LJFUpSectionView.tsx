import { color } from '#art/theme';
import { dal } from '#core/dal';
import { type Label, Nested, prefab } from '#engine';
import { EWindowType } from '#enums';
import { Arrives, Celebration, Halo, Headline, unrolls } from '#ui/kit/celebration';
import { ESoundType } from '#ui/kit/ESoundType';
import { PrimaryButton, Title } from '#ui/kit/look';
import { playSound } from '#ui/kit/playSound';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import { art } from '../art';
import { type GradeFlag, gradeFlagOf, gradeName, recordedGrade } from './GradeFlag';

/** Shows a new grade once, and leads on to the opponents. */
export class LJFUpSectionView extends UIBaseWindow {
  flag!: GradeFlag;
  gradeText!: Label;
  private _isCalledOff = false;

  protected override initView(): void {
    dal.arena.lunjianfengUPSection = false;
    const grade = recordedGrade();
    if (!grade) return;
    playSound(ESoundType.GAINREWARDHIGH);
    this.flag.show(grade);
    this.gradeText.text = gradeName(grade);
  }

  /** The kit closes all windows. */
  override handleCancelCall(): void {
    this._isCalledOff = true;
  }

  override onClose(): void {
    if (!this._isCalledOff) WindowKit.instance.OpenWindow(EWindowType.LUN_JIAN_FENG_CHALLENGE);
  }
}

/** Where the flag hangs, and how much larger than on the peak's own screen it is. */
const [POLE_Y, SIZE] = [170, 2.8];

export const upSectionPre = prefab(LJFUpSectionView, f => (
  <Celebration
    ground={art.summit()}
    stageHeight={660}
    scene={[
      <Halo tint={color.goldLight} size={620} />,
      <Arrives way={unrolls} y={POLE_Y}>
        <Nested of={gradeFlagOf(SIZE)} bind={f.flag} y={-76 * SIZE} />
      </Arrives>,
    ]}
  >
    <Headline text="#peak.risen" />
    <Title bind={f.gradeText} tone="light" />
    <PrimaryButton name="BtnClose" text="#peak.goOn" />
  </Celebration>
));

import { space } from '#art/theme';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { AttrInfo } from '#config/values';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Locale, LocaleDesc, LocaleFormat } from '#core/text/Locale';
import { countDown } from '#core/time/countDown';
import { timeParts } from '#core/time/FormatTimeString';
import { timestampMs } from '#core/time/serverTime';
import { DAY, inMilliseconds } from '#core/time/units';
import { Box, Column, Component, type Label, type Node, prefab, Row, Sprite, type Timer } from '#engine';
import { Inset, Progress, Text, Title } from '#ui/kit/look';
import type { ProgressBarComp } from '#ui/kit/widgets';
import { art } from './art';

function timeLeftText(left: number): string {
  const { days, hours, minutes, seconds } = timeParts(left);
  const clock = [hours, minutes, seconds].map(part => String(part).padStart(2, '0')).join(':');
  return days > 0 ? `${days}天${clock}` : clock;
}

function attributeText(attribute: tpl.AttributeInfo | undefined): string {
  if (!attribute?.id()) return Locale('common_no');
  const { name, valueStr } = new AttrInfo(attribute.id(), attribute.value());
  return `${name}+${valueStr}`;
}

/** Describes a head frame: how long it lasts, what it gives, how it is earned. It stands on paper. */
export class SeetingHeadDesc extends Component {
  ImgFrame!: Sprite;
  LabelName!: Label;
  LabelTime!: Label;
  LabelAttr1!: Label;
  LabelAttr2!: Label;
  LabelDesc!: Label;
  ProgressBar!: ProgressBarComp;
  LabelJinDu!: Label;
  PanelJinDu!: Node;
  private _timer: Timer | undefined;

  updateView(row: tpl.HeadPicFrameTpl | null | undefined): void {
    if (!row) return;
    this.ImgFrame.path = PathConfig.Img_HeadFrame.setValues(row.img());
    this.LabelName.text = LocaleDesc(row.name());
    this.LabelDesc.text = LocaleDesc(row.desc());
    const attributes = elements(row, 'attribute');
    this.LabelAttr1.text = attributeText(attributes[0]);
    this.LabelAttr2.text = attributeText(attributes[1]);
    this.LabelAttr2.node.active = attributes.length === 2;

    this._timer?.stop();
    this.PanelJinDu.active = false;
    this.LabelTime.node.active = !dal.user.looks.spacialFrames.includes(row.id());
    if (this.LabelTime.node.active) this.showValidity(row);
  }

  private showValidity(row: tpl.HeadPicFrameTpl): void {
    const owned = dal.user.looks.getHeadFrameInfoById(row.id());
    if (owned && owned.endTime > timestampMs()) {
      const show = (left: number) => (this.LabelTime.text = timeLeftText(left));
      this._timer = countDown(this, owned.endTime, show, () => this.showValidity(row));
      return;
    }
    const days = inMilliseconds(row.time()) / DAY;
    this.LabelTime.text = days
      ? LocaleFormat('Privilege_effect_time_desc_tips2', days)
      : Locale('common_time_longlong');
    this.PanelJinDu.active = Boolean(row.showProgress());
    this.LabelJinDu.text = LocaleFormat('SettingManager_tips4', 0, row.triggerValue1());
    this.ProgressBar.progress = 0;
  }
}

const TEXT_WIDTH = 310;

export const seetingHeadDesc = prefab(SeetingHeadDesc, f => (
  <Inset width={480}>
    <Row gap={space.medium}>
      <Box width={112} height={112}>
        <Sprite picture={art.sitter()} width={94} height={94} />
        <Sprite bind={f.ImgFrame} width={112} height={112} />
      </Box>
      <Column width={TEXT_WIDTH} gap={space.tight}>
        <Title bind={f.LabelName} size="heading" width={TEXT_WIDTH} />
        <Text bind={f.LabelTime} size="small" tone="cinnabar" width={TEXT_WIDTH} />
        <Row width={TEXT_WIDTH} gap={space.medium}>
          <Text bind={f.LabelAttr1} size="small" tone="jade" />
          <Text bind={f.LabelAttr2} size="small" tone="jade" />
        </Row>
        <Text bind={f.LabelDesc} size="small" tone="soft" width={TEXT_WIDTH} />
        <Row bindNode={f.PanelJinDu} width={TEXT_WIDTH} gap={space.small} active={false}>
          <Progress bind={f.ProgressBar} width={170} height={18} />
          <Text bind={f.LabelJinDu} size="tiny" tone="soft" />
        </Row>
      </Column>
    </Row>
  </Inset>
));

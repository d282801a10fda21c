import { color, space } from '#art/theme';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { Button, Column, Component, type Label, type Node, prefab, type Ref, Row } from '#engine';
import { type ResourceSmallIcon, SmallIcon } from '#ui/items/counters';
import { Progress, SignButton, SmallButton, Text, TipsCard, Title } from '#ui/kit/look';
import type { ProgressBarComp } from '#ui/kit/widgets';
import { type BannerView, GuildBanner } from '../banner/BannerView';
import type { GuildSide } from '../GuildSide';
import { Line } from '../parts';

/** The record at the head of the great hall. Its buttons are the window's. */
export class HallHead extends Component {
  banner!: BannerView;
  BtnQizhi!: Button;
  LabelName!: Label;
  BtnChangeName!: Node;
  LabelLevel!: Label;
  progressBar!: ProgressBarComp;
  LabelBianhao!: Label;
  LabelWeekProtect!: Label;
  resourceComp!: ResourceSmallIcon;
  guildAllBoom!: Label;
  BtnChange!: Node;

  show(side: GuildSide): void {
    const { record, terms } = side;
    if (!record) return;
    this.banner.show(record.bannerId);
    this.LabelName.text = record.name;
    this.LabelLevel.text = LocaleFormat('common_LV', record.level);
    this.LabelBianhao.text = String(record.guildId);
    this.LabelWeekProtect.text = String(side.levelRow()?.upkeep ?? 0);
    this.resourceComp.showView(terms.points);
    this.guildAllBoom.text = String(record.boom);
    this.BtnQizhi.interactable = side.may('adorn');
    this.BtnChange.active = side.may('adorn');
    this.BtnChangeName.active = side.may('rename');

    // Nothing leads on from the highest level.
    const needed = side.levelRow(record.level + 1)?.needExp ?? 0;
    this.progressBar.showShare(needed > 0 ? record.exp / needed : 1);
    this.progressBar.barLabel!.text = LocaleFormat(
      terms.exp,
      needed > 0 ? `${record.exp}/${needed}` : Locale('skyBook_tips19'),
    );
  }
}

const Caption = ({ text }: { text: string }) => <Text text={text} size="tiny" color={color.paperEdge} />;
const Figure = ({ bind }: { bind: Ref<Label> }) => <Text bind={bind} tone="white" bold={true} wrap={false} />;

export const hallHead = prefab(HallHead, f => (
  <Row gap={space.small}>
    <GuildBanner name="BtnQizhi" bind={f.banner} size={200} add={<Button bind={f.BtnQizhi} />} />
    <TipsCard grow={1} gap={space.tight} padding={[16, 22, 16, 24]}>
      <Row gap={space.tight} height={46}>
        <Title bind={f.LabelName} tone="light" grow={1} height={44} wrap={false} overflow="shrink" />
        <SmallButton name="BtnChangeName" bindNode={f.BtnChangeName} text="#guild.hall.rename" width={88} height={46} />
      </Row>
      <Row name="BtnFactionExp" add={<Button />} height={40} justify="between">
        <Text bind={f.LabelLevel} tone="light" bold={true} />
        <Progress name="Exp" bind={f.progressBar} width={290} height={28} color="cinnabar" text="own" />
      </Row>
      <Row justify="between">
        <Column gap={0}>
          <Caption text="#guild.hall.id" />
          <Figure bind={f.LabelBianhao} />
        </Column>
        <Column gap={0}>
          <Caption text="#guild.hall.upkeep" />
          <Figure bind={f.LabelWeekProtect} />
        </Column>
        <Row gap={space.tight}>
          <Row name="BtnFactionBoom" add={<Button />} gap={2}>
            <SmallIcon bind={f.resourceComp} size={34} />
            <Column gap={0}>
              <Caption text="#guild.hall.points" />
              <Figure bind={f.guildAllBoom} />
            </Column>
          </Row>
          <SignButton sign="plus" name="BtnAdd" width={44} height={44} />
        </Row>
      </Row>
      <Row gap={space.tight} height={46}>
        <Line text="#guild.xuanyan.tishi" size="tiny" color={color.paperEdge} grow={1} />
        <SmallButton name="BtnChange" bindNode={f.BtnChange} text="#guild.hall.edit" width={88} height={46} />
      </Row>
    </TipsCard>
  </Row>
));

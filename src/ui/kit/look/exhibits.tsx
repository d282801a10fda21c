import { PathConfig } from '#core/PathConfig';
import { Column, Component, Grid, prefab, Row, Sprite } from '#engine';
import type { Exhibits } from '#gallery/Exhibit';
import type { MeskButton } from '../button';
import { TabListComp } from '../tab';
import type { ProgressBarComp } from '../widgets';
import {
  Badge,
  Card,
  CostRow,
  DangerButton,
  Divider,
  EmptyState,
  FullWindow,
  Heading,
  InputField,
  Inset,
  ListRow,
  Popup,
  PrimaryButton,
  Progress,
  RoundButton,
  SecondaryButton,
  SignButton,
  SmallButton,
  SmallPrimaryButton,
  Switch,
  Text,
  TipsCard,
  Title,
} from '.';

const item = (id: number) => PathConfig.Img_ItemIcon.setValues(id);
const resource = (id: number) => PathConfig.Img_ResIcon.setValues(id);

const Cost = ({ icon, text }: { icon: number; text: string }) => (
  <CostRow>
    <Sprite path={resource(icon)} width={34} height={34} />
    <Text text={text} size="small" tone="white" />
  </CostRow>
);

const Mail = ({ kind, title, text }: { kind?: 'selected' | 'own'; title: string; text: string }) => (
  <ListRow kind={kind}>
    <Sprite path={item(901)} width={76} height={76} />
    <Column grow={1} gap={6}>
      <Text text={title} bold={true} />
      <Text text={text} size="small" tone="soft" />
    </Column>
    <SmallPrimaryButton text="#领取" />
  </ListRow>
);

class Sample extends Component {}

class States extends Component {
  unavailable: MeskButton[] = [];
  bars: ProgressBarComp[] = [];

  protected override start(): void {
    for (const button of this.unavailable) button.grayscale = true;
    for (const bar of this.bars) bar.progress = 40;
  }
}

export const exhibits: Exhibits = {
  FullWindow: prefab(Sample, () => (
    <FullWindow title="#乾坤袋" corner={[<Cost icon={3} text="1260" />, <SignButton sign="help" />]}>
      <TabListComp
        selectedKey="1"
        items={[
          { key: '1', text: '#全部' },
          { key: '2', text: '#丹药' },
          { key: '3', text: '#装备', interactable: false },
        ]}
      />
      <Mail kind="selected" title="#宗门来信" text="#山门大阵已成，速来领取灵石。" />
      <Mail title="#论剑台战报" text="#你在第三轮胜出，名列第十二。" />
      <Mail kind="own" title="#系统" text="#维护补偿已送达。" />
      <Heading text="#阵容" />
      <Card grow={1}>
        <Text text="#持此令牌可入引仙阁招募一位仙灵。" />
        <Divider />
        <Inset grow={1}>
          <EmptyState text="#暂时没有邮件" grow={1} />
        </Inset>
      </Card>
      <Row gap={30} justify="center">
        <SecondaryButton text="#出售" />
        <PrimaryButton text="#使用" />
      </Row>
    </FullWindow>
  )),
  Popup: prefab(Sample, () => (
    <Popup title="#挑战胜利">
      <Text text="#此去山高路远，道友可要先回洞府调息片刻，再往下一关？" align="center" />
      <Row justify="center">
        <Cost icon={28} text="3240" />
      </Row>
      <Row gap={30} justify="center">
        <SecondaryButton text="#回看" />
        <PrimaryButton text="#下一关" />
      </Row>
    </Popup>
  )),
  Widgets: prefab(States, f => (
    <FullWindow title="#百宝阁" background="bg/home">
      <Card>
        <Title text="#归墟幻境" />
        <Grid columns={3} gap={14}>
          <PrimaryButton text="#使用" width={168} />
          <SecondaryButton text="#回看" width={168} />
          <DangerButton text="#退出宗门" width={168} />
          <PrimaryButton bind={f.unavailable.each} text="#使用" width={168} />
          <SecondaryButton bind={f.unavailable.each} text="#回看" width={168} />
          <DangerButton bind={f.unavailable.each} text="#退出宗门" width={168} />
          <SmallPrimaryButton text="#领取" />
          <SmallButton text="#前往" />
          <Switch isOn={true} />
          <SmallPrimaryButton bind={f.unavailable.each} text="#领取" />
          <SmallButton bind={f.unavailable.each} text="#前往" />
          <Switch />
        </Grid>
        <Row gap={20}>
          <RoundButton icon={item(901)} text="#任务">
            <Badge />
          </RoundButton>
          <RoundButton bind={f.unavailable.each} icon={item(201)} text="#丹房">
            <Badge text="#新" />
          </RoundButton>
          <SignButton sign="plus" />
          <SignButton sign="minus" />
          <SignButton sign="left" />
          <SignButton bind={f.unavailable.each} sign="right" />
        </Row>
        <InputField placeholder="#请输入名字" />
        <InputField text="#云中君" />
        <Progress bind={f.bars.each} text="count" />
        <Progress bind={f.bars.each} text="percent" color="gold" width={400} />
      </Card>
      <TipsCard>
        <Title text="#招仙令" size="heading" tone="light" />
        <Text text="#持此令牌可入引仙阁招募一位仙灵。" tone="white" size="small" />
      </TipsCard>
    </FullWindow>
  )),
};

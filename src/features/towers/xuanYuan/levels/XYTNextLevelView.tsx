import { space } from '#art/theme';
import { platformGrade } from '#battle/rules/enemies';
import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Locale, LocaleDesc } from '#core/text/Locale';
import { Box, Column, type Label, prefab, Row } from '#engine';
import { roleIcon } from '#roles/views';
import { Icon, type ItemIcon } from '#ui/items/icon';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { SpineKit } from '#ui/kit/effect/SpineKit';
import { Heading, Popup, PrimaryButton, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import type { BossPreview } from '../model/XuanYuanEventManager';
import { HARD_DIFFICULTY } from '../rules';

const HARD = { title: 'xuanyuan_window_title_9', tip: 'xuanyuan_content_9', gate: 'hong' };
const USUAL = { title: 'xuanyuan_window_title_10', tip: 'xuanyuan_content_10', gate: 'lan' };

/** What lies behind a gate. */
export class XYTNextLevelView extends UIBaseWindow<{ difficulty: number }> {
  title!: Label;
  tip!: Label;
  gate!: SpineKit;
  bossIcon!: ItemIcon;
  bossName!: Label;
  rewards!: RewardRow;

  protected override onLoad(): void {
    super.onLoad();
    const { xuanYuan } = dal;
    const { difficulty } = this.initData;
    const look = difficulty === HARD_DIFFICULTY ? HARD : USUAL;
    this.title.text = Locale(look.title);
    this.tip.text = Locale(look.tip);
    this.gate.animation = look.gate;
    this.listen(xuanYuan.eventManager.evtXuanYuanBossPreviewRespUpdate, this.showPreview);
    this.listen(xuanYuan.eventManager.evtXuanYuanInfoUpdate, () => this.leave());
    xuanYuan.xuanYuanBossPreview((xuanYuan.xuanyuanInfo?.chapter ?? 0) + 1, difficulty);
  }

  onClick_BtnOperation(): void {
    dal.xuanYuan.enterXuanYuanNextRequest(this.initData.difficulty);
  }

  private showPreview({ npcId, chapter, difficalty }: BossPreview): void {
    const { xuanYuanNpcTpl, xuanYuanChapterTpl, roleTpl } = dal.tploader;
    const npc = xuanYuanNpcTpl.getTpl(npcId);
    const role = roleTpl.getRoleTpl(npc.roleId());
    const grade = platformGrade(dal.tploader, npc.roleId(), npc.level());
    const row = xuanYuanChapterTpl.getChapterTpl(dal.xuanYuan.xuanyuanInfo?.stageId ?? 0, chapter, difficalty);
    this.bossIcon.updateView(roleIcon(npc.roleId(), { quality: grade?.quality(), level: npc.level(), canTouch: true }));
    this.bossName.text = role ? LocaleDesc(role.name()) : '';
    this.rewards.show(elements(row, 'extraRewards'));
  }
}

export default prefab(XYTNextLevelView, f => (
  <Popup bindTitle={f.title} gap={space.small}>
    <Row gap={space.large} justify="center">
      <Box width={180} height={176}>
        <SpineKit bind={f.gate} path={PathConfig.Spine_XuanYuan_Gate} animation="lan" isLoop={true} floating={true} />
      </Box>
      <Column width={160} gap={4} align="center">
        <Text text="#xuanyuan_window_title_7" size="tiny" tone="soft" />
        <Icon bind={f.bossIcon} />
        <Text bind={f.bossName} bold={true} wrap={false} />
      </Column>
    </Row>
    <Text bind={f.tip} size="small" tone="soft" align="center" />
    <Heading text="#xuanYuan.boxRewards" />
    <Rewards bind={f.rewards} scale={0.6} height={68} justify="center" />
    <Box height={72}>
      <PrimaryButton name="BtnOperation" text="#xuanYuan.enter" />
    </Box>
  </Popup>
));

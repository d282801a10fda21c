import { piece } from '#art/pieces';
import { color, space, textSize } from '#art/theme';
import { I18nSprite } from '#core/assets/i18nSprite';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Locale } from '#core/text/Locale';
import { Button, Column, Fill, type Label, Nested, prefab, RichText, Row, Sprite } from '#engine';
import type { EQualityType } from '#enums';
import { ListView, ListViewItem } from '#ui/kit/list';
import { ListRow, Popup, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import type { RoleInfo } from '../records';
import { openSlots } from '../rules/talents';
import { type RoleTalent, roleTalent } from '../views/RoleTalent';
import { skillOfTalent } from './ShownTalents';
import { getAciveTalentId, getTalentQualityList } from './slots';
import { type TalentText, talentText } from './TalentText';

/** The slot that a quality opens, and the talent in it. */
export class RoleTalentPreviewItem extends ListViewItem<EQualityType, RoleTalentPreviewWindow> {
  icon!: RoleTalent;
  qualityIcon!: I18nSprite;
  nameLabel!: Label;
  description!: RichText;
  infoButton!: Button;

  override OnInitItem(qualities: readonly EQualityType[], window: RoleTalentPreviewWindow): void {
    const quality = qualities[this._index];
    const pos = getAciveTalentId(quality);
    const talentId = window.checkTalentIsByPos(pos);
    const skill = talentId > 0 ? skillOfTalent(talentId) : undefined;
    const whyEmpty = window.isOpen(pos) ? 'talent.empty' : `role_talent_lock_${quality}`;
    this.icon.updateView({ talentId, opts: { showId: true } });
    this.qualityIcon.pathKey = PathConfig.Img_Quality.setValues(quality);
    this.nameLabel.text = skill?.name ?? '';
    this.description.text = skill?.infoDes ?? Locale(whyEmpty);
    this.infoButton.node.active = skill !== undefined;
    this.infoButton.onClick = () => window.text.show(talentId);
  }
}

const previewItem = prefab(RoleTalentPreviewItem, f => (
  <ListRow width={500} height={124} gap={space.small} padding={[0, 14, 4, 16]}>
    <Nested of={roleTalent} bind={f.icon} />
    <Column grow={1} gap={2} align="start">
      <Row gap={space.tight}>
        <I18nSprite bind={f.qualityIcon} width={34} height={34} />
        <Title bind={f.nameLabel} size="body" wrap={false} />
      </Row>
      <RichText bind={f.description} width={310} fontSize={textSize.small} color={color.inkSoft} />
    </Column>
    <Button name="BtnInfo" bind={f.infoButton} width={48} height={48}>
      <Sprite path={piece.button.help} width={44} height={44} />
    </Button>
  </ListRow>
));

interface TalentPreviewData {
  /** Of an owned role, whose talents are shown in place of `talentIds`. */
  readonly instanceId?: number;
  /** By slot. */
  readonly talentIds?: readonly number[];
  /** Another player's role that has them. */
  readonly roleInfo?: RoleInfo;
}

/** All slots at a glance: those of a role, or those that are advised for it. */
export class RoleTalentPreviewWindow extends UIBaseWindow<TalentPreviewData> {
  listView!: ListView<EQualityType, RoleTalentPreviewWindow>;
  text!: TalentText;

  protected override onLoad(): void {
    super.onLoad();
    const qualities = getTalentQualityList();
    this.listView.InitWithNum(qualities.length, qualities, this);
  }

  /** The talent of a slot; 0 for none. */
  checkTalentIsByPos(pos: number): number {
    const { instanceId = 0, talentIds } = this.initData;
    return (instanceId > 0 ? dal.role.talents.talentInfo.get(instanceId) : talentIds)?.[pos - 1] ?? 0;
  }

  isOpen(pos: number): boolean {
    const { instanceId = 0, roleInfo = dal.role.getRoleInfo(instanceId) } = this.initData;
    return roleInfo !== undefined && openSlots(dal.tploader, roleInfo.genius, roleInfo.quality).includes(pos);
  }
}

export default prefab(RoleTalentPreviewWindow, f => (
  <Fill>
    <Popup title="#talent.preview" width={600}>
      <ListView name="Slots" bind={f.listView} m_CellGameObject={previewItem} m_Spacing={4} height={512} />
    </Popup>
    <Nested of={talentText} bind={f.text} active={false} />
  </Fill>
));

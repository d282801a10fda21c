/*
 * Shows the picture, name and description of one skill on a sheet above the other views. The
 * static entry fills a new popup from the row of the skill and adds it to the layer for tips. Both
 * the close handler and a touch on the node end in closeWithTween.
 */
import { color, space, textSize } from '#art/theme';
import type { tpl } from '#config/schema';
import { PathConfig } from '#core/PathConfig';
import { LocaleDesc } from '#core/text/Locale';
import { UIRoot } from '#core/UIRoot';
import { Box, Fill, type Label, prefab, RichText, Sprite } from '#engine';
import { EQualityType } from '#enums';
import { closeWithTween } from '#ui/kit/alert';
import { Inset, Shade, Sheet, Title } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { art } from './art';

/** Presents one skill. */
export class OpenSkillPopWindow extends UIBasePanel {
  skillName!: Label;
  icon!: Sprite;
  skillDesc!: RichText;

  static show(skill: tpl.RoleSkillTpl): void {
    // A new popup for each call; nothing here looks for an earlier one, unlike the floating cards.
    const popup = skillPre.make();
    popup.skillName.text = LocaleDesc(skill.name());
    popup.skillDesc.text = LocaleDesc(skill.infoDes());
    popup.icon.path = PathConfig.Img_skillIcon.setValues(skill.iconId());
    // Comes last, so that the popup enters the layer with its texts and picture path already set.
    UIRoot.instance.tipsUILayer.addChild(popup.node);
  }

  onClick_BtnClose(): void {
    closeWithTween(this.node);
  }

  protected override onLoad(): void {
    super.onLoad();
    this.node.on('touchEnd', () => closeWithTween(this.node), this, true);
  }
}

/**
 * The halo has one fixed quality for all skills, so it is drawn with the prefab and needs no field
 * to be filled.
 */
export const skillPre = prefab(OpenSkillPopWindow, f => (
  <Fill>
    <Shade />
    <Sheet title="#tips.skill" width={520} gap={space.small}>
      <Box height={150}>
        <Sprite picture={art.halo(EQualityType.GUANHAI)} />
        <Sprite bind={f.icon} width={104} height={104} />
      </Box>
      <Title bind={f.skillName} align="center" tone="gold" />
      <Inset padding={[14, 18, 16, 18]}>
        <RichText bind={f.skillDesc} fontSize={textSize.body} color={color.inkSoft} lineHeight={32} />
      </Inset>
    </Sheet>
  </Fill>
));

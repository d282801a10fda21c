import { glyphPicture } from '#art/glyphPicture';
import { SHEET } from '#art/grounds/Ground';
import { piece } from '#art/pieces';
import { Box, type Fields, Fill, Nested, Sprite } from '#engine';
import { GuideSpot } from '#ui/guide';
import { SafeArea } from '#ui/kit/adapt';
import { Cover, PrimaryButton, RoundButton, SecondaryButton, SignButton, TitleBoard, TouchWall } from '#ui/kit/look';
import { art } from './art';
import type { FormationWindow } from './FormationWindow';
import { jointSpellSlot } from './parts/JointSpellSlot';
import { reclaimStars } from './parts/ReclaimStars';
import { roleTray } from './parts/RoleTray';
import { enemyBanner, ownBanner } from './parts/SideBanner';
import { teamTabs } from './parts/TeamTabs';
import { enemySide, ownSide } from './side/FormationSide';

/** From the top: where the field ends and the tray begins. On a long phone the tray grows. */
const FIELD = 736;
/**
 * From the top: where the middle between the fighters lies on the background. It is lower than the figures' feet here:
 * otherwise the title would hide what makes the place recognisable.
 */
const MIDDLE = 630;
/** The ground is as wide as the screen. */
const GROUND = 640 / SHEET.width;
/** The tray goes on beyond the edges of the screen and its safe area. */
const BEYOND = 120;

const main = { centerX: 0, bottom: 18, active: false };
const beside = { centerX: 206, bottom: 20, width: 170, height: 66, active: false };
const round = { bottom: 24, scale: 0.9 };

export const layout = (f: Fields<FormationWindow>) => (
  <Fill add={<TouchWall />}>
    <Fill add={<SafeArea />}>
      <Box left={0} right={0} top={MIDDLE - GROUND * SHEET.middle[1]} height={GROUND * SHEET.height}>
        <Sprite bind={f.background} add={<Cover />} />
      </Box>
      <Sprite path={piece.panel.window} left={-BEYOND} right={-BEYOND} top={FIELD} bottom={-BEYOND} />

      <Box centerX={0} top={FIELD + 18} width={0} height={0}>
        <Nested of={enemySide} name="Enemy" bind={f.enemy} />
        <Nested of={ownSide} name="Own" bind={f.own} />
      </Box>

      <TitleBoard bindNode={f.titleBar} bindTitle={f.title} centerX={0} top={8} width={360} />
      <SignButton sign="back" name="BtnClose" left={18} top={8} />
      <SignButton sign="help" name="BtnTips" bindNode={f.tipsBtn} right={18} top={8} />
      <Nested of={ownBanner} name="OwnBanner" bind={f.ownBanner} centerX={-163} top={84} />
      <Nested of={enemyBanner} name="EnemyBanner" bind={f.enemyBanner} centerX={163} top={84} />
      <Sprite picture={glyphPicture('crossedSwords')} centerX={0} top={88} width={60} height={60} />
      <Nested of={jointSpellSlot} bind={f.jointSlot} centerX={-266} top={160} />
      <Nested of={teamTabs} name="TeamTabs" bind={f.teamTabs} centerX={-20} top={166} />
      <Nested of={reclaimStars} name="Stars" bind={f.kaituoPart} centerX={36} top={150} />

      <Nested of={roleTray} bind={f.tray} left={20} right={20} top={FIELD + 20} bottom={104} />
      <RoundButton name="BtnLiked" text="#lineUp.liked" centerX={-258} {...round}>
        <Sprite picture={glyphPicture('heart', 'cinnabar')} y={2} width={42} height={42} />
      </RoundButton>
      <RoundButton name="BtnChange" text="#lineUp.seals" centerX={-168} {...round}>
        <Sprite bind={f.changeIcon} picture={art.btn_change()} y={2} width={50} height={50} />
      </RoundButton>
      <PrimaryButton name="BtnNextTeam" bindNode={f.nextTeamBtn} text="#formation_nextTeam" {...main} />
      <PrimaryButton name="BtnSave" bindNode={f.saveBtn} text="#formation_save" {...main} />
      <PrimaryButton
        name="BtnBattle"
        bindNode={f.battleBtn}
        text="#common.btn.challenge"
        add={<GuideSpot of="lineupBattle" />}
        {...main}
      />
      <SecondaryButton name="BtnPress" bindNode={f.pressBtn} text="#btn.press.title" {...beside} />
      <SecondaryButton name="BtnBattleOpentic" bindNode={f.openTicBtn} text="#lineUp.oneKey" {...beside} />
    </Fill>
  </Fill>
);

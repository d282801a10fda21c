import { PathConfig } from '#core/PathConfig';
import { SoundKit } from '#core/sound/SoundKit';
import { UIRoot } from '#core/UIRoot';
import { type CommandType, EffectPosType } from '../display/BattleStepDisplayEnum';
import { speedNum } from '../scene/Waits';
import { BBaseStep } from './BBaseStep';

const SHAKE_STEP = 0.02;

export class BStartStep extends BBaseStep<CommandType.START> {
  protected onExecute(): void {
    this.group.switches = this.props;
    this.complete();
  }
}

export class BDelayStep extends BBaseStep<CommandType.DELAY> {
  protected onExecute(): void {
    this.waits.scaled(this.props.delay ?? 0, this.complete);
  }
}

export class BSoundStep extends BBaseStep<CommandType.SOUND> {
  protected onExecute(): void {
    const { reskey } = this.props;
    if (reskey && reskey !== '0')
      SoundKit.instance?.playOneShot(PathConfig.Sound_Skill.setValues(reskey.replace('.mp3', '')));
    this.complete();
  }
}

export class BShakeStep extends BBaseStep<CommandType.SHAKE> {
  protected onExecute(): void {
    const { delay = 0, isSkipWait } = this.props;
    // The screen calls nobody back once it has been reset, so the step keeps its own time.
    UIRoot.instance.shakeScreen(undefined, delay / speedNum(), SHAKE_STEP / speedNum());
    this.waits.scaled(isSkipWait ? 0 : delay, this.complete);
  }
}

export class BZoomStep extends BBaseStep<CommandType.ZOOM> {
  protected onExecute(): void {
    const { effectPosType, offsetX = 0, offsetY = 0, scaleX, scaleY, moveTime = 0, isSkipWait } = this.props;
    const { field } = this.group.battleWindow;
    const caster = this.attackRoleItem;
    if (caster && effectPosType === EffectPosType.ORIGIN)
      field.closeUp(caster, this.targetsRoleItemList, scaleX || 1, moveTime);
    else {
      const { offsetPos } = this.battleRolePanel.getEffectPos(effectPosType || EffectPosType.CENTER);
      const focus = { x: offsetPos.x - offsetX, y: offsetPos.y - offsetY };
      field.playZoomInAni(focus, { x: scaleX || 1, y: scaleY || 1 }, moveTime);
      caster?.scaleTo(1, moveTime);
    }
    this.waits.scaled(isSkipWait ? 0 : moveTime, this.complete);
  }
}

export class BShowOrHideStep extends BBaseStep<CommandType.SHOW_OR_HIDE> {
  protected onExecute(): void {
    const { motionType, createNo, isShow = false, showHpBar, showShadow, showRole } = this.props;
    for (const item of this.fighters(motionType, createNo)) {
      if (showHpBar) item.showHpLayer(isShow);
      if (showShadow) item.showShadow(isShow);
      if (showRole) item.showRole(isShow);
    }
    this.complete();
  }
}

export class BRemoveRoleStep extends BBaseStep<CommandType.REMOVE_ROLE> {
  protected onExecute(): void {
    this.battleRolePanel.removeCreateRole(this.props.createNo ?? 0);
    this.complete();
  }
}

/** It means something only among the triggers of a damage step, which reads it itself. */
export class BTriggerStep extends BBaseStep<CommandType.TRIGGER> {
  protected onExecute(): void {
    this.complete();
  }
}

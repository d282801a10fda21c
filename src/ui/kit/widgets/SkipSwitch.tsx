import { dal } from '#core/dal';
import { FunctionOpenConditionDetection } from '#core/opening/FunctionOpenConditionDetection';
import { listedFlag } from '#core/storage/listedFlag';
import { UserDefault } from '#core/storage/UserDefault';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { Component, Nested, prefab, Row } from '#engine';
import { Alert } from '../alert/Alert';
import { type ToggelComp, toggelComp } from '../tab/ToggelComp';

/** Where the device keeps a mode's choice to skip its fights. */
export interface SkipChoice {
  get(): boolean;
  set(isOn: boolean): void;
}

/** The switch of the settings. */
const SKIP_ALL = 'SkipState';

const playerId = (): number => dal.session.playerInfo?.playerId ?? 0;

const flag = (key: () => string): SkipChoice => ({
  get: () => UserDefault.getBooleanForKey(key()),
  set: isOn => UserDefault.setBooleanForKey(key(), isOn),
});

/** One choice for all who play on the device. */
export const deviceSkip = (key: string): SkipChoice => flag(() => key);

/** One for each player, whose id ends the key. */
export const playerSkip = (prefix: string): SkipChoice => flag(() => `${prefix}${playerId()}`);

/** One for each player, as a list of those who skip. */
export const listedSkip: (key: string) => SkipChoice = listedFlag;

export interface SkipOptions {
  readonly choice: SkipChoice;
  /** While this function is closed, the switch snaps back and says why. */
  readonly functionId?: number;
  /** Language key of that toast. */
  readonly lockedText?: string;
  /** Language key of its caption. */
  readonly text?: string;
  readonly onChange?: () => void;
}

/** The check box "skip the fight" of a mode, which remembers its state. */
export class SkipSwitch extends Component {
  toggle!: ToggelComp;

  get isOn(): boolean {
    return this.toggle.selectedState;
  }

  setUp(options: SkipOptions): void {
    const { choice, functionId, text = 'base_skipFight' } = options;
    // The switch of the settings ticks every box that may be ticked.
    if (functionId && FunctionOpenConditionDetection(functionId).isOpen && UserDefault.getBooleanForKey(SKIP_ALL))
      choice.set(true);
    this.toggle.setState(Locale(text), choice.get(), () => this.onFlip(options));
  }

  private onFlip({ choice, functionId, lockedText = 'home_open_tip_5', onChange }: SkipOptions): void {
    const verdict = functionId ? FunctionOpenConditionDetection(functionId) : undefined;
    if (verdict && !verdict.isOpen) {
      this.toggle.selectedState = false;
      Alert.show(LocaleFormat(lockedText, verdict.message));
    } else {
      choice.set(this.isOn);
      // Else the box would be ticked again at its next showing.
      if (functionId && !this.isOn) UserDefault.setBooleanForKey(SKIP_ALL, false);
    }
    onChange?.();
  }
}

export const skipSwitch = prefab(SkipSwitch, f => (
  <Row>
    <Nested of={toggelComp} bind={f.toggle} />
  </Row>
));

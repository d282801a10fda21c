import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { type Label, prefab, Sprite } from '#engine';
import { Answers, Popup, Text, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { chapterPicture, SCENE } from '../views/art';
import { Figures, type Parade } from '../views/Parade';
import { ownParty } from '../views/strongest';

const PARTY = 5;
const START = { title: 'base.auto.fight', question: 'base.confirm.auto', detail: 'base.auto.detail' } as const;
const STOP = { title: 'base.stop.fight', question: 'base.stop.confirm', detail: 'base.stop.detail' } as const;

/** Asks before automatic fighting is switched. Its open data says whether that runs. */
export class AutoFightDialogWindow extends UIBaseWindow<boolean> {
  title!: Label;
  scene!: Sprite;
  party!: Parade;
  question!: Label;
  detail!: Label;

  protected override onLoad(): void {
    super.onLoad();
    const isRunning = this.initData;
    const { title, question, detail } = isRunning ? STOP : START;
    this.title.text = Locale(title);
    this.question.text = Locale(question);
    this.detail.text = Locale(detail);
    this.scene.picture = chapterPicture(dal.stageMap.currentChapter.id());
    this.party.show(ownParty(PARTY), isRunning ? 'run' : 'stand');
  }

  /** The party may come to a wall while the player thinks. */
  protected override isStillThere(): boolean {
    return dal.autoFightService.autoFightState === Boolean(this.initData);
  }

  onClick_BtnSure(): void {
    dal.autoFightService.onApplyAutoStageFightReq(!this.initData);
    this.close();
  }
}

export default prefab(AutoFightDialogWindow, f => (
  <Popup bindTitle={f.title} width={600}>
    <Sprite bind={f.scene} {...SCENE}>
      <Figures bind={f.party} looksRight={true} y={-112} />
    </Sprite>
    <Title bind={f.question} size="heading" align="center" />
    <Text bind={f.detail} tone="soft" align="center" />
    <Answers name="BtnSure" text="#PayActivity_limit_ok" cancel="#role_game_10" />
  </Popup>
));

import { Component, prefab, Sprite } from '#engine';

/** "Won" or "lost", as the result of a fight stamps it. */
export class ResultSeal extends Component {
  seal!: Sprite;

  show(hasWon: boolean): void {
    this.seal.path = `ui/result/ty_img_vs_${hasWon ? 'sheng' : 'bai'}`;
  }
}

export const resultSeal = prefab(ResultSeal, f => <Sprite bind={f.seal} width={56} height={56} />);

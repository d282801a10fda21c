import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Component, type Label, prefab, Row, Shapes } from '#engine';
import type { LjtRecordInfo } from '#protocol/fight';
import { Text } from '#ui/kit/look';
import { scoreColor } from '../../duel/art';
import { nameOf, playerOf, winnerFirst } from '../shown';
import { PLATE } from './art';

/** A fight in one line, the winner first. */
export class LunjiantaiBattleEasyReportItems extends Component {
  leftLabel!: Label;
  rightLabel!: Label;
  score!: Label;

  updateView(record: LjtRecordInfo): void {
    const ownId = dal.lunjiantai.battlefieldInfo?.info1?.ginfo?.gid;
    const labels = [this.leftLabel, this.rightLabel];
    for (const [index, side] of winnerFirst(record).entries()) {
      labels[index].text = nameOf(playerOf(side));
      labels[index].color = side.guildId === ownId ? scoreColor.left : scoreColor.right;
    }
    this.score.text = String(record.ljtScore);
  }
}

const WORD = { size: 'tiny', wrap: false } as const;

export const easyReport = prefab(LunjiantaiBattleEasyReportItems, f => (
  <Row height={30} gap={space.tight} padding={[0, 14, 2, 14]} add={<Shapes shapes={[PLATE]} />}>
    <Text bind={f.leftLabel} {...WORD} />
    <Text text="#lunjiantai.battlefield.beats" tone="white" {...WORD} />
    <Text bind={f.rightLabel} {...WORD} />
    <Text text="#lunjiantai.score" tone="white" {...WORD} />
    <Text bind={f.score} tone="light" bold={true} {...WORD} />
  </Row>
));

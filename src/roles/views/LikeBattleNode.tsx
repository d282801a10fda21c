import { glyphPicture } from '#art/glyphPicture';
import { space } from '#art/theme';
import { Locale } from '#core/text/Locale';
import { Component, type Label, prefab, Row, Sprite } from '#engine';
import { MeskButton } from '#ui/kit/button';
import { Text } from '#ui/kit/look';
import { art } from './art';

const LIKED = 0xc9444d;
const NOT_LIKED = 0x6b7494;

/** The heart of a recommended line-up. It is a button: its holder answers `onClick_BtnLike`. */
export class LikeBattleNode extends Component {
  likeIcon!: Sprite;
  likeText!: Label;

  udpateState(isLiked: boolean): void {
    this.likeIcon.picture = isLiked ? glyphPicture('heart', 'cinnabar') : art.notLiked();
    this.likeText.color = isLiked ? LIKED : NOT_LIKED;
    this.likeText.text = Locale(isLiked ? 'formation_like_text_2' : 'formation_like_text_1');
  }
}

export const likeBattleNode = prefab(LikeBattleNode, f => (
  <Row name="BtnLike" width={112} height={52} gap={space.tight} add={<MeskButton />}>
    <Sprite bind={f.likeIcon} picture={art.notLiked()} width={34} height={34} />
    <Text bind={f.likeText} text="#formation_like_text_1" size="small" bold={true} color={NOT_LIKED} />
  </Row>
));

import { color } from '#art/theme';
import { Nested, prefab, Sprite } from '#engine';
import type { GodFightPlayerInfo } from '#protocol/godFightV1';
import { narrowName, Text } from '#ui/kit/look';
import { playerHead } from '#ui/people/PlayerHead';
import { art } from '../art';
import { Entrant } from '../Entrant';

/** Over a blank tag, which is not to outshine the names beside it. */
const SHADE = 0x6c7474;

/** A place in a bracket: a tag without a name while nobody holds it, and grey once its holder has lost. */
export class BracketSlot extends Entrant {
  plate!: Sprite;
  isChampion = false;

  show(player: GodFightPlayerInfo | undefined, hasLost: boolean, isDrawn: boolean): void {
    this.setData(player);
    this.head.hideLevel();
    this.head.node.active = player !== undefined;
    this.plate.picture = player ? art.plate(this.isChampion) : art.tag(this.isChampion);
    this.plate.tint = player || !isDrawn ? color.white : SHADE;
    this.node.grayscale = !player || hasLost;
  }
}

export const bracketSlot = (isChampion: boolean) =>
  prefab(
    BracketSlot,
    f => (
      <Sprite bind={f.plate} picture={art.tag(isChampion)} width={164} height={68}>
        <Nested of={playerHead} name="BtnHead" bind={f.head} x={-49} scale={0.64} />
        <Text bind={f.nickName} size="small" tone="white" bold={true} left={64} right={4} top={3} {...narrowName} />
        <Text bind={f.zongName} fontSize={17} tone="light" left={64} right={4} top={34} {...narrowName} />
      </Sprite>
    ),
    { isChampion },
  );

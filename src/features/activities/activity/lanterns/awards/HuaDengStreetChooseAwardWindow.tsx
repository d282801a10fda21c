import { space } from '#art/theme';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Box, Column, Grid, type Node, prefab, Sprite } from '#engine';
import { Icon, type ItemIcon, iconOf, updateItemIconList } from '#ui/items/icon';
import { Inset, Popup, PrimaryButton, Text } from '#ui/kit/look';
import { art } from '../art';
import { NO_CHOICE } from '../rules';
import { type StreetData, StreetWindow } from '../StreetWindow';

interface ChooseAwardData extends StreetData {
  /** The round's final row. */
  readonly tpl: tpl.ActHuaDengStreetTurnAwardTpl;
  /** The choice so far. */
  readonly default: number;
}

/** Lets the player choose the final award of the round, or take the choice back. */
export class HuaDengStreetChooseAwardWindow extends StreetWindow<ChooseAwardData> {
  itemicon!: ItemIcon;
  prizes!: Node;
  private _changeIdx = NO_CHOICE;

  protected override initView(): void {
    this._changeIdx = this.initData.default;
  }

  protected showRecord(): void {
    const prizes = elements(this.initData.tpl, 'finalAward');
    const icons = prizes.map((prize, place) =>
      iconOf(prize, {
        scale: 0.8,
        iconStatus: { hadDraw: place === this._changeIdx },
        customTouch: () => this.select(place),
      }),
    );
    updateItemIconList(this.prizes, icons);
    const chosen = prizes[this._changeIdx];
    this.itemicon.node.active = chosen !== undefined;
    if (chosen) this.itemicon.updateView(iconOf(chosen, { canTouch: true, showName: true }));
  }

  onClick_BtnSure(): void {
    dal.activity.onSelectStarAwardReq(this.record.actId, this._changeIdx);
    this.leave();
  }

  private select(place: number): void {
    this._changeIdx = place === this._changeIdx ? NO_CHOICE : place;
    this.drawAnew();
  }
}

export default prefab(HuaDengStreetChooseAwardWindow, f => (
  <Popup title="#huaDengStreet.chooseTitle">
    <Box height={210}>
      <Sprite picture={art.showcase()} y={14} />
      <Icon name="Preview" bind={f.itemicon} scale={0.9} y={10} />
    </Box>
    <Inset align="center">
      <Grid name="Prizes" bindNode={f.prizes} columns={3} gap={space.medium} />
    </Inset>
    <Column gap={space.small} align="center">
      <Text text="#huaDengStreet.chooseAbout" size="small" tone="soft" />
      <PrimaryButton name="BtnSure" text="#common.ok" />
    </Column>
  </Popup>
));

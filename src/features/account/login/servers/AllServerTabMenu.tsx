import { ServerList } from '#app/http/ServerList';
import { piece } from '#art/pieces';
import { textOn, textSize } from '#art/theme';
import { Box, Fill, Label, type Props, prefab, Sprite, Toggle, whole } from '#engine';
import { ListViewItem } from '#ui/kit/list';

/** Says which zone is shown. */
export interface ZoneOwner {
  readonly chosenZone: number;
}

/** A zone, beside the list of its servers. */
export class AllServerTabMenu extends ListViewItem<number, ZoneOwner> {
  serName!: Label;
  serSelectName!: Label;
  toggle!: Toggle;

  override OnInitItem(zoneIds: readonly number[], owner: ZoneOwner): void {
    const zoneId = zoneIds[this._index];
    const name = String(ServerList.instance.getServerZoneGroupInfo(zoneId)?.zoneName ?? '');
    this.serName.text = name;
    this.serSelectName.text = name;
    this.toggle.isOn = zoneId === owner.chosenZone;
  }

  override handleTouchEnd(): void {
    this.toggle.isOn = true;
    this.triggerCallBackParam('OnItemClick');
  }
}

const Name = (props: Props<Label>) => (
  <Label
    fontSize={textSize.body}
    align="center"
    wrap={false}
    overflow="shrink"
    left={12}
    right={12}
    top={6}
    bottom={8}
    {...props}
  />
);

export const allServerTabMenu = prefab(AllServerTabMenu, f => (
  <Box width={150} height={60}>
    {/* The cell hears of the taps. */}
    <Toggle bind={f.toggle} interactable={false} {...whole}>
      <Sprite path={piece.button.dark} {...whole} />
      <Name bind={f.serName} color={textOn.dark} />
      <Fill name="mark">
        <Sprite path={piece.button.primary} {...whole} />
        <Name bind={f.serSelectName} color={textOn.primary} bold={true} />
      </Fill>
    </Toggle>
  </Box>
));

import { space } from '#art/theme';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { LocaleDesc } from '#core/text/Locale';
import { Box, Column, Component, type Label, Nested, prefab, Sprite } from '#engine';
import { type RolePaintingSpine, rolePaintingSpine } from '#roles/views';
import { roleAhead } from '#stage/tab/widgets/roleAhead';
import { CostRow, onBright, Text, Title } from '#ui/kit/look';
import { art } from '../art';

/** The scene above the tasks: who waits at the other end of the thread. */
export class Companion extends Component {
  portrait!: RolePaintingSpine;
  roleName!: Label;
  genius!: Sprite;

  /** Where no group ahead brings a role, the one before stays. */
  show(groupId: number): void {
    const role = roleAhead(dal.tploader, groupId);
    if (!role) {
      console.warn('not found role', groupId);
      return;
    }
    this.portrait.updateSpine(role.id());
    this.roleName.text = LocaleDesc(role.name());
    this.genius.path = PathConfig.Img_geniusIcon.setValues(role.genius());
  }
}

export const companion = prefab(Companion, f => (
  <Box>
    <Sprite picture={art.meeting()} centerX={0} bottom={-50} />
    <Box width={0} height={0} centerX={150} bottom={0}>
      <Nested of={rolePaintingSpine} bind={f.portrait} scale={0.92} />
    </Box>
    <Column left={4} bottom={110} gap={space.tight} align="start">
      <Title text="#fateTravel.motto" fontSize={42} {...onBright} />
      <Text text="#fateTravel.about" size="small" {...onBright} />
      <CostRow padding={[0, 20, 2, 16]}>
        <Sprite bind={f.genius} height={26} />
        <Title name="RoleName" bind={f.roleName} size="body" tone="light" wrap={false} />
      </CostRow>
    </Column>
  </Box>
));

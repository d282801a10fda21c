import { playerSkip } from '#ui/kit/widgets/SkipSwitch';

export const skipChoice = playerSkip('exorcism_skipBattle_');

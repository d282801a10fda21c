import { EFunctionOpenId } from '#enums';
import { isFunctionOpen } from '#ui/kit/nav/functions';

export const isHallOpen = (): boolean => isFunctionOpen(EFunctionOpenId.RECRUIT);

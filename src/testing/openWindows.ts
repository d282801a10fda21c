import { EWindowType } from '#enums';
import { WindowKit } from '#ui/kit/WindowKit';

/** The types of all open windows, by their names; the last one lies on top. */
export const openWindows = (): string[] => WindowKit.instance.windows.map(({ windowType }) => EWindowType[windowType]);

import { MeskButton } from '#ui/kit/button/MeskButton';
import { find } from './hands';

/** Whether a button looks as if it could not be used now. */
export const isGrey = (name: string): boolean => find(name).getComponent(MeskButton)!.grayscale;

import { unbuilt } from '../frame/unbuilt';

export const lunjiantai = unbuilt();

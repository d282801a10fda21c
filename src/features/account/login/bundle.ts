import { loginWindow } from './LoginWindow';

/** The mini-game's launch scene asks for the title screen by path. */
export default { prefabs: { 'Prefabs/LoginWindow': loginWindow } };

import { chatWindow } from './window/ChatWindow';

export default { prefabs: { ChatWindow: chatWindow } };

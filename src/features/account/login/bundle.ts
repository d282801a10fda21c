import agreementWindow from './AgreementWindow';
import loginDevInputWindow from './LoginDevInputWindow';
import { loginWindow } from './LoginWindow';
import serverListWindow from './servers/ServerListWindow';

export default {
  prefabs: {
    'Prefabs/LoginWindow': loginWindow,
    AgreementWindow: agreementWindow,
    LoginDevInputWindow: loginDevInputWindow,
    ServerListWindow: serverListWindow,
  },
};

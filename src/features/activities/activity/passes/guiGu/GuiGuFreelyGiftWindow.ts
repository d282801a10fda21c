import { passportGiftWindow } from '../passport/PassportGiftWindow';
import { valleyPassport } from './look';

export default passportGiftWindow(valleyPassport);

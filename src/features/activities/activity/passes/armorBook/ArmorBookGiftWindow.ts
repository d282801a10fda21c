import { passportGiftWindow } from '../passport/PassportGiftWindow';
import { bookPassport } from './look';

export default passportGiftWindow(bookPassport);

import { passportClaimWindow } from '../passport/PassportClaimWindow';
import { bookPassport } from './look';

export default passportClaimWindow(bookPassport);

import { passportClaimWindow } from '../passport/PassportClaimWindow';
import { valleyPassport } from './look';

export default passportClaimWindow(valleyPassport);

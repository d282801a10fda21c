export enum EMailStatusType {
  UNREAD = 0,
  READ = 1,
  CLAIMED = 2,
  DELETE = 3,
}

/** The sender of mails whose texts are language keys. No player may bear this name, in either script. */
export const SYSTEM_SENDER = '系统';
export const systemSenders: readonly string[] = [SYSTEM_SENDER, '系統'];

/** Fifteen days. */
export const MAIL_KEPT = 1_296_000_000;

interface Parcel {
  readonly status: EMailStatusType;
  readonly items?: readonly unknown[];
}

export const holdsThings = ({ status, items = [] }: Parcel): boolean =>
  status < EMailStatusType.CLAIMED && items.length > 0;

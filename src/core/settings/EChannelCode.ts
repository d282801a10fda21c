/** The distribution channels. The report service stores these numbers. */
export enum EChannelCode {
  DEV = 0,
  /** Publisher, overseas edition. */
  OV = 1,
  /** Publisher, mainland edition. */
  OV_CN = 2,
  /** Publisher, discount edition. */
  OV_AI = 3,
  /** Served by the mainland publisher's adapter. */
  YQ = 4,
  /** Has an SDK of its own. */
  KX = 5,
  // The rest goes through the aggregator.
  ZR = 6,
  ZRM = 7,
  VK = 8,
  JX = 9,
  WB = 10,
  GQ = 11,
  PZ = 12,
}

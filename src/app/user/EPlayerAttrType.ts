/** What the player has chosen for its attributes. Messages carry these numbers. */
export enum EPlayerAttrType {
  FRAME_ATTR = 1,
  DESIGNATION_ATTR = 2,
}

/** The two things that give the player attributes: a head frame and a title. Messages carry these numbers. */
export enum EPlayerAttrType {
  FRAME_ATTR = 1,
  DESIGNATION_ATTR = 2,
}

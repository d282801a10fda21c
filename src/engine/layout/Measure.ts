export type Axis = 'width' | 'height';

interface Extent {
  /** What the content asks for. */
  natural?: number;
  /** What the node got in the end. */
  size?: number;
}

/** What the last layout found out about a node. It is thrown away as soon as something about the node changes. */
export interface Measure {
  width: Extent;
  height: Extent;
}

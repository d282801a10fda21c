import type { Node, Size } from '#engine';
import { MiniGameDogHeadConfig, type MiniGameDogHeadGrid, pieceCells } from './level';

const { gridWidth, gridHeight } = MiniGameDogHeadConfig;

export function pieceSize(id: number): Size {
  const [columns, rows] = pieceCells[id];
  return { width: columns * gridWidth, height: rows * gridHeight };
}

/** For a node that is anchored at its lower left corner; alike in the game and in the editor. */
export function placePiece(node: Node, { id, x, y, scale, isFlip }: MiniGameDogHeadGrid): void {
  const { width, height } = pieceSize(id);
  node.setSize(width, height);
  node.position = { x: isFlip ? x + width : x, y };
  node.scaleX = isFlip ? -scale : scale;
  node.scaleY = scale;
}

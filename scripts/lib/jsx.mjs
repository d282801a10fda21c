/** How Vite compiles TSX: its tags are the engine's. */
export const oxc = { jsx: { runtime: 'automatic', importSource: '#engine', development: false } };

/** The feature's prefabs by path, loaded when the first of them is needed. */
export default { prefabs: {} };

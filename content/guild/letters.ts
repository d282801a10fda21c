const GATEKEEPER = '山门知客';

/** What the server writes to those who lose their guild or league. */
export const letters = {
  expelled: (name: string) => ({
    name: GATEKEEPER,
    title: '请另寻高就',
    contect: `“${name}”的名册上划去了你的名字。铺盖已经打好，放在门房。别处随时可以去，不必等。`,
  }),
  dissolved: (name: string) => ({
    name: GATEKEEPER,
    title: '就此散了',
    contect: `“${name}”今日解散。匾额摘了，锅归了山下的面摊。别处随时可以去，不必等。`,
  }),
};

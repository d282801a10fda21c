/** Where the packed configuration tables and texts lie. */
declare module 'virtual:config-table' {
  const packs: import('#config/configBundle').ConfigPacks;
  export default packs;
}

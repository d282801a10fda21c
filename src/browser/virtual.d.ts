/** Where the packed configuration tables lie. */
declare module 'virtual:config-table' {
  const url: string;
  export default url;
}

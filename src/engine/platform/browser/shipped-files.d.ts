/** The files in `assets/`, with the addresses that the build gave them. */
declare module 'virtual:shipped-files' {
  const files: import('../../assets/ShippedFiles').ShippedFiles;
  export default files;
}

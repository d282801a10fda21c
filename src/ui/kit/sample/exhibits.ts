export { samples as exhibits } from '.';

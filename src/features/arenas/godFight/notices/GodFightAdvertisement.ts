import { seasonPoster } from './SeasonPoster';

export default seasonPoster('godFight.begins', '#godFight.beginsTips');

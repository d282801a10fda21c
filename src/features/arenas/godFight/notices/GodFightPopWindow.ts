import { seasonPoster } from './SeasonPoster';

export default seasonPoster('godFight.ended', '#godFight.endedTips');

import { inBrowser, type Print } from './lib/inBrowser';

/** Walking and dragging on the fullest map of the campaign. */
export default (print: Print): Promise<void> => inBrowser(['campaign.work_ms'], print);

import { engine, Label, RichText } from '#engine';
import { FEW_MARKS, MARKS } from '../awkwardNames';
import { inView, nameOf } from './inView';

/** What is left of the marks where one of them has worked. */
const REMNANT = /\$&|\{0\}|#f00/;
const SHORTENED = /\$[^$]*(…|\.\.\.)$/;

/** Texts on the screen in which a player's marks were taken for ours. Their full-width "＜" reads as written. */
export function markFaults(): string[] {
  return inView([engine.stage.root]).flatMap(({ node }) => {
    const lines = (node.getComponent(Label) ?? node.getComponent(RichText))?.lines ?? [];
    const shown = lines.map(line => line.text).join('');
    const rest = shown.replaceAll('＜', '<').replaceAll(MARKS, '').replaceAll(FEW_MARKS, '').replace(SHORTENED, '');
    return REMNANT.test(rest) ? [`"${shown}" (${nameOf(node)}) is not shown as written`] : [];
  });
}

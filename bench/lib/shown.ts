import { Button, type Component, Label, type Node, RichText } from '#engine';
import { MeskButton } from '#ui/kit/button/MeskButton';
import { OnceAnswered } from '#ui/kit/look';
import { RedPointComponent } from '#ui/kit/RedPointComponent';
import { WindowKit } from '#ui/kit/WindowKit';

/** Times and countdowns, which run on while one looks. */
const TIME = /\d+天前?(\s*\d+(小时|时))?|\d+(小时|分钟|时|分|秒)前?|\d+s\b|\d+([:：]\d+)+/g;
const NAMES_TOLD = 3;

/** An empty state that still waits for the server's answer says nothing yet. */
const isWaiting = (node: Node | undefined): boolean =>
  node !== undefined && ((node.opacity === 0 && Boolean(node.getComponent(OnceAnswered))) || isWaiting(node.parent));

const seen = <C extends Component>(window: Node, type: new () => C): C[] =>
  window.getComponentsInChildren(type).filter(({ node }) => node.activeInHierarchy && !isWaiting(node));

/** The last names on the way to a node. */
function placeOf(node: Node, window: Node): string {
  const names: string[] = [];
  for (let one = node; one !== window && one.parent && names.length < NAMES_TOLD; one = one.parent)
    if (one.name) names.unshift(one.name);
  return names.join(' ');
}

const isUsable = (button: Button) => button.interactable && !button.getComponent(MeskButton)?.grayscale;

function factsOf(window: Node): string[] {
  const tell = ({ node }: Component, what: string) => `${placeOf(node, window)}: ${what}`;
  return [
    ...[...seen(window, Label), ...seen(window, RichText)]
      .filter(({ text }) => text !== '')
      .map(label => tell(label, label.text.replace(TIME, '…'))),
    ...seen(window, Button).map(button => tell(button, isUsable(button) ? 'a button' : 'a grey button')),
    ...seen(window, RedPointComponent)
      .filter(({ redPointIcon }) => redPointIcon.active)
      .map(dot => tell(dot, `the dot of ${dot.typeList}`)),
  ];
}

/** What the open windows say, offer and mark, a line each, by the windows' names. */
export const shown = (): ReadonlyMap<string, readonly string[]> =>
  new Map(WindowKit.instance.windows.map(window => [window.constructor.name, factsOf(window.node)]));

/** The pictures that windows are built from, by name. Stretchable ones keep their edges at any size. */

const folder = <Name extends string>(path: string, ...names: readonly Name[]): Readonly<Record<Name, string>> =>
  Object.fromEntries(names.map(name => [name, `${path}/${name}`])) as Record<Name, string>;

export const piece = {
  /**
   * Grounds: a scroll for popups (its rods take 44 above and below), paper for whole windows with mountains at its foot,
   * a card and a hollow on them, dark silk for tips.
   */
  panel: folder('ui/panel', 'popup', 'window', 'hills', 'card', 'inset', 'tips'),
  /** The first four stretch; each has a pressed state. */
  button: folder(
    'ui/button',
    'primary',
    'secondary',
    'danger',
    'dark',
    'round',
    'close',
    'back',
    'help',
    'plus',
    'minus',
    'up',
    'down',
    'left',
    'right',
  ),
  row: folder('ui/row', 'plain', 'shade', 'selected', 'own', 'first', 'second', 'third', 'dark'),
  /** Each has a selected state. */
  tab: folder('ui/tab', 'top', 'pill'),
  title: folder('ui/title', 'bar', 'board', 'ribbon', 'stroke', 'handscroll', 'logo'),
  mark: folder(
    'ui/mark',
    'red_dot',
    'lock',
    'lock_gold',
    'check',
    'star',
    'star_empty',
    'up',
    'down',
    'next',
    'select',
    'level',
    'time',
    'boss',
    'slot',
  ),
  /** A trough, and what fills it. */
  bar: folder('ui/bar', 'track', 'gold', 'jade', 'cinnabar', 'azure'),
  control: folder(
    'ui/control',
    'toggle',
    'toggle_on',
    'check',
    'check_on',
    'input',
    'divider',
    'bubble_left',
    'bubble_right',
  ),
  /** Drifts over a landscape. */
  sky: folder('ui/sky', 'cloud', 'cranes'),
  /** Whole screens, 720 x 1280. */
  background: folder('bg', 'window', 'cultivation', 'home'),
} as const;

export const pressed = (button: string): string => `${button}_pressed`;
export const selected = (tab: string): string => `${tab}_selected`;

/** The grounds that texts stand on. They are drawn ahead, so that none is missing while its text shows. */
export const commonPieces: readonly string[] = [
  ...[piece.button, piece.panel, piece.row, piece.tab].flatMap(pieces => Object.values<string>(pieces)),
  ...[piece.button.primary, piece.button.secondary, piece.button.danger, piece.button.dark].map(pressed),
  ...Object.values(piece.tab).map(selected),
  piece.title.bar,
  piece.title.board,
];

/** The tile below an item of a grade, and what is set on its rim; all 112 wide. A face is square and takes 86 of them. */
export const qualityBack = (quality: number, holdsFace = false): string =>
  `ui/quality/${holdsFace ? 'face_' : ''}back_${quality}`;
export const qualityBox = (quality: number, holdsFace = false): string =>
  `ui/quality/${holdsFace ? 'face_' : ''}box_${quality}`;

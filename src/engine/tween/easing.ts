/** The `In` curves, which begin gently. `Out` and `InOut` are made from them. */
const curves = {
  sine: (t: number) => 1 - Math.cos((t * Math.PI) / 2),
  quad: (t: number) => t ** 2,
  cubic: (t: number) => t ** 3,
  quart: (t: number) => t ** 4,
  quint: (t: number) => t ** 5,
  expo: (t: number) => (t === 0 ? 0 : 2 ** (10 * t - 10)),
  back: (t: number) => t * t * (2.70158 * t - 1.70158),
  elastic: (t: number) => (t === 0 ? 0 : -(2 ** (10 * t - 10)) * Math.sin(((t - 1.075) * 2 * Math.PI) / 0.3)),
  bounce: (t: number) => 1 - bounceOut(1 - t),
};

/** Each hop: when it ends, when it is furthest from the goal, and the share of the way at that moment. */
const HOPS = [
  [1 / 2.75, 0, 0],
  [2 / 2.75, 1.5 / 2.75, 0.75],
  [2.5 / 2.75, 2.25 / 2.75, 0.9375],
  [Number.POSITIVE_INFINITY, 2.625 / 2.75, 0.984375],
];

function bounceOut(t: number): number {
  const [, middle, height] = HOPS.find(([end]) => t < end)!;
  return 7.5625 * (t - middle) ** 2 + height;
}

type Curve = keyof typeof curves;
/** The share of the way that is done after a share of the time. */
export type EasingFunction = (t: number) => number;
export type Easing = 'linear' | `${Curve}${'In' | 'Out' | 'InOut'}` | EasingFunction;

const functions = new Map<string, EasingFunction>([
  ['linear', t => t],
  ...Object.entries(curves).flatMap(([name, curve]): [string, EasingFunction][] => [
    [`${name}In`, curve],
    [`${name}Out`, t => 1 - curve(1 - t)],
    [`${name}InOut`, t => (t < 0.5 ? curve(2 * t) / 2 : 1 - curve(2 - 2 * t) / 2)],
  ]),
]);

export function easingOf(easing: Easing): EasingFunction {
  if (typeof easing === 'function') return easing;
  const found = functions.get(easing);
  if (!found) throw new Error(`There is no easing "${easing}"`);
  return found;
}

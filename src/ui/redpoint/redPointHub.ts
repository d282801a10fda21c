import { type CheckerClasses, RedPoint } from './RedPoint';

/** These checkers are reached by a call, `dal.redPoint.miniGame()`; all others are properties. */
const CALLED = ['openServerCelebration', 'miniGame'] as const;

type Accessors<Classes extends CheckerClasses> = {
  readonly [Prefix in keyof Classes]: Prefix extends (typeof CALLED)[number]
    ? () => InstanceType<Classes[Prefix]>
    : InstanceType<Classes[Prefix]>;
};

/** The hub's class for a list of checkers, with a member for each: `dal.redPoint.redPointBag`. */
export function redPointHub<Classes extends CheckerClasses>(classes: Classes): new () => RedPoint & Accessors<Classes> {
  class RedPointHub extends RedPoint {
    protected override readonly classes = classes;

    override onInit(): void {
      super.onInit();
      for (const [prefix, checker] of this.checkers) {
        const isCalled = CALLED.some(name => name === prefix);
        Object.defineProperty(this, prefix, { value: isCalled ? () => checker : checker });
      }
    }
  }
  return RedPointHub as unknown as new () => RedPoint & Accessors<Classes>;
}

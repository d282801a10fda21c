import type { ServiceClass } from '#protocol/wire';
import type { Feature } from './Feature';

type Heard<Service> = Service extends ServiceClass<infer _, infer Messages> ? keyof Messages : never;

/** States of a service that the client waits for after a login. */
export const empty = <Service extends object>(of: Service, ...names: Heard<Service>[]) => ({ of, names });

/** A feature that nobody has written yet: it answers no request, and the states that the client waits for come empty. */
export const unbuilt = (
  ...states: readonly { readonly of: object; readonly names: readonly PropertyKey[] }[]
): Required<Pick<Feature, 'serve'>> => ({
  serve: player => () => {
    for (const { of, names } of states) {
      const service = player.service(of as never) as unknown as Readonly<
        Record<PropertyKey, (message: object) => void>
      >;
      for (const name of names) service[name]({});
    }
  },
});

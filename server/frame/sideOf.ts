import type { Connection } from '#core/net/Connection';
import { type ServiceClass, serverSide } from '#protocol/wire';

/** The server's end of a service: it hears the requests and sends the rest. */
export type SideOf<Service> =
  Service extends ServiceClass<infer Sent, infer Heard> ? InstanceType<ServiceClass<Heard, Sent>> : never;

/** By service; turning one round takes longer than all that a login does with it. */
const sides = new WeakMap<object, unknown>();

export function sideOf<Service extends object>(service: Service): new (connection: Connection) => SideOf<Service> {
  const side = sides.get(service) ?? serverSide(service as never);
  sides.set(service, side);
  return side as new (
    connection: Connection,
  ) => SideOf<Service>;
}

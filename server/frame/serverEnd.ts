import type { Connection } from '#core/net/Connection';
import { remembered } from '#core/util/remembered';
import { type ServiceClass, serverSide } from '#protocol/wire';

/** The server's end of a service: it hears the requests and sends the rest. */
export type ServerEnd<Service> =
  Service extends ServiceClass<infer Sent, infer Heard> ? InstanceType<ServiceClass<Heard, Sent>> : never;

/** The server's ends that were made, by service: making one takes longer than all that a login does with it. */
const ends = new WeakMap<object, unknown>();

export function serverEnd<Service extends object>(
  service: Service,
): new (
  connection: Connection,
) => ServerEnd<Service> {
  return remembered(ends, service, () => serverSide(service as never)) as new (
    connection: Connection,
  ) => ServerEnd<Service>;
}

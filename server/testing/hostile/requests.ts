import { message, type RecordClass } from '#protocol/wire';
import type { Feature } from '../../frame/Feature';
import { Player } from '../../frame/Player';
import type { ServerEnd } from '../../frame/serverEnd';
import { services } from '../services';

export interface Request {
  readonly service: (typeof services)[number];
  readonly name: string;
  readonly record: RecordClass;
  readonly isRepeatable: boolean;
}

/** Stands in for a player to note what a feature listens to. */
class Listener extends Player {
  readonly requests: Request[] = [];

  override service<Service extends object>(of: Service): ServerEnd<Service> {
    const service = services.find(one => one === (of as unknown))!;
    const on = (name: string) => {
      const [, fields, mark] = service.rows.send[name];
      const record = typeof fields === 'function' ? fields : message(fields);
      this.requests.push({ service, name, record, isRepeatable: mark === 'repeatable' });
      return side;
    };
    const side: ServerEnd<Service> = Object.assign(Object.create(super.service(of) as object), { on });
    return side;
  }
}

/** All that a feature answers for a player. */
export function requestsOf(feature: Feature, { server, id, realm }: Player): Request[] {
  const listener = new Listener(server, id, realm);
  server.run(() => feature.serve?.(listener));
  return listener.requests;
}

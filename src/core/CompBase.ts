import type { Hub } from './Hub';
import type { Server } from './net/Server';

/** Base of every model component. The tables are not loaded yet when `onInit` runs. */
export abstract class CompBase {
  /** Serves as a listener's target without being an engine object. */
  readonly eventObserver = true;
  /** The model's topics, which add themselves when made. The hub starts and connects them right after this model. */
  readonly parts: CompBase[] = [];
  protected dal!: Hub;
  protected service!: Server;

  /** @internal Called by the hub only. */
  _init(hub: Hub): void {
    this.dal = hub;
    this.onInit();
  }

  /** @internal Called by the hub only. */
  _serviceConnect(server: Server): void {
    this.service = server;
    this.onServerConnect(server);
  }

  onInit(): void {}

  /** Build the feature's services here; send nothing yet, since the login message must go first. */
  onServerConnect(_server: Server): void {}

  /** Forget what belongs to the lost connection. */
  onServerDisconnect(): void {}
}

/**
 * A topic of a model, which holds it as a field: `readonly talents = new RoleTalents(this)`. It listens to the service
 * that its owner has made, and starts, connects and forgets like a model of its own.
 */
export abstract class ModelPart<Owner extends CompBase> extends CompBase {
  constructor(protected readonly owner: Owner) {
    super();
    owner.parts.push(this);
  }

  get model(): CompBase {
    return this.owner;
  }
}

import { AssetsProxy } from '#core/assets/AssetsProxy';
import { Component } from '#engine';

/** The smallest base of a view that loads assets: they go with it. */
export abstract class BaseView extends Component {
  private _resProxy: AssetsProxy | undefined;

  get resProxy(): AssetsProxy {
    this._resProxy ??= new AssetsProxy(this);
    return this._resProxy;
  }
}

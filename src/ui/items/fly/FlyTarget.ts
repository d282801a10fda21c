import { Component } from '#engine';

/** Marks where gains land: things in the bag's button, a new frame on the player's head. */
export class FlyTarget extends Component {
  of: 'bag' | 'head' = 'bag';
}

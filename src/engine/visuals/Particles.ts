import type { Picture } from '../assets/Picture';
import { engine } from '../current';
import type { Timer } from '../scene/Clock';
import { apply, applyInverse, type Color, type Vec2 } from '../scene/geometry';
import { withSettings } from '../scene/settings';
import { Pictured } from './Pictured';

/** From, to: each particle takes a value between them at random. */
export type Range = readonly [from: number, to: number];

/** Lengths are units, times seconds, angles degrees counter-clockwise, opacities 0 to 1. */
export interface ParticleFields {
  /** Without a picture the particles are plain squares. */
  picture: Picture | undefined;
  /** New ones a second. */
  rate: number;
  /** How long new ones come; 0 sets no end. */
  duration: number;
  life: Range;
  speed: Range;
  direction: Range;
  gravity: Vec2;
  /** Where they begin, around the node's anchor point. */
  spreadX: number;
  spreadY: number;
  /** At the beginning and at the end of a particle's life. */
  size: Range;
  opacity: Range;
  color: Color;
  /** Turn a second. */
  spin: Range;
  /** Adds their light to what lies below. */
  glow: boolean;
  /** Particles move along with the node; otherwise they stay where they were set free. */
  follow: boolean;
  /** Begins by itself when the node appears. */
  auto: boolean;
}

/** One particle in the node's own space. */
export interface Particle {
  x: number;
  y: number;
  angle: number;
  size: number;
  opacity: number;
}

interface Flying extends Particle {
  /** Its place in the node's space, or on the screen when it does not follow. */
  readonly place: { x: number; y: number };
  readonly speed: { x: number; y: number };
  readonly spin: number;
  readonly life: number;
  age: number;
}

const between = ([from, to]: Range, share = Math.random()) => from + (to - from) * share;

const DEFAULTS: ParticleFields = {
  picture: undefined,
  rate: 20,
  duration: 0,
  life: [0.6, 1],
  speed: [20, 60],
  direction: [0, 360],
  gravity: { x: 0, y: 0 },
  spreadX: 0,
  spreadY: 0,
  size: [12, 2],
  opacity: [1, 0],
  color: 0xffffff,
  spin: [0, 0],
  glow: false,
  follow: false,
  auto: true,
};

/** Sparks, petals, dust: many small pictures that fly and fade. */
export class Particles extends withSettings(DEFAULTS, Pictured) {
  private _flying: Flying[] = [];
  private _timer: Timer | undefined;
  private _now = 0;
  private _isEmitting = false;
  private _emittedFor = 0;
  private _owed = 0;

  /** Those that fly now. */
  get flying(): readonly Particle[] {
    return this._flying;
  }

  /** Sets particles free from now on; those of before fly on. */
  restart(): void {
    this._isEmitting = true;
    this._emittedFor = 0;
    this._owed = 0;
    if (this._timer?.isRunning) return;
    this._now = engine.clock.now;
    this._timer = this.every(0, this.step);
  }

  /** No new ones come; those that fly fade out by themselves. */
  stop(): void {
    this._isEmitting = false;
  }

  protected override onEnable(): void {
    if (this.auto) this.restart();
  }

  protected override onDisable(): void {
    this.stop();
    this._timer?.stop();
    this._flying = [];
  }

  private step(): void {
    const dt = engine.clock.now - this._now;
    this._now = engine.clock.now;
    if (this._isEmitting) this.emit(dt);
    const matrix = this.follow ? undefined : this.node.worldMatrix;
    for (const one of this._flying) {
      one.age += dt;
      one.speed.x += this.gravity.x * dt;
      one.speed.y += this.gravity.y * dt;
      one.place.x += one.speed.x * dt;
      one.place.y += one.speed.y * dt;
      const { x, y } = matrix ? applyInverse(matrix, one.place) : one.place;
      const share = Math.min(one.age / one.life, 1);
      one.x = x;
      one.y = y;
      one.angle += one.spin * dt;
      one.size = between(this.size, share);
      one.opacity = between(this.opacity, share);
    }
    this._flying = this._flying.filter(one => one.age < one.life);
    if (!this._isEmitting && this._flying.length === 0) this._timer?.stop();
    const { stage } = engine;
    stage.isOrnament = this.duration === 0;
    this.redraw();
    stage.isOrnament = false;
  }

  private emit(dt: number): void {
    this._owed += this.rate * dt;
    for (; this._owed >= 1; this._owed--) this._flying.push(this.fresh());
    this._emittedFor += dt;
    if (this.duration > 0 && this._emittedFor >= this.duration) this.stop();
  }

  private fresh(): Flying {
    const start = { x: between([-0.5, 0.5]) * this.spreadX, y: between([-0.5, 0.5]) * this.spreadY };
    const direction = (between(this.direction) * Math.PI) / 180;
    const speed = between(this.speed);
    return {
      place: { ...(this.follow ? start : apply(this.node.worldMatrix, start)) },
      speed: { x: speed * Math.cos(direction), y: speed * Math.sin(direction) },
      spin: between(this.spin),
      life: between(this.life),
      age: 0,
      ...start,
      angle: 0,
      size: this.size[0],
      opacity: this.opacity[0],
    };
  }
}

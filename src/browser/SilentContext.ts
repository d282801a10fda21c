/** Stands in for Web Audio where the browser has none: sounds take their time, and nobody hears them. */
export class SilentContext {
  readonly state = 'running';
  readonly sampleRate = 8000;
  readonly destination = {};

  get currentTime(): number {
    return performance.now() / 1000;
  }

  async resume(): Promise<void> {}

  async suspend(): Promise<void> {}

  decodeAudioData(): Promise<object> {
    return Promise.resolve(this.createBuffer(1, this.sampleRate, this.sampleRate));
  }

  createBuffer(_channels: number, length: number, rate: number): object {
    return { duration: length / rate, copyToChannel() {} };
  }

  createGain(): object {
    return { gain: { value: 0, setTargetAtTime() {} }, connect() {}, disconnect() {} };
  }

  createBufferSource(): object {
    return new SilentSource();
  }
}

class SilentSource {
  buffer = { duration: 0 };
  loop = false;
  onended: (() => void) | null = null;

  start(_when: number, offset: number): void {
    if (!this.loop) setTimeout(() => this.onended?.(), (this.buffer.duration - offset) * 1000);
  }

  stop(): void {}

  connect(): void {}

  disconnect(): void {}
}

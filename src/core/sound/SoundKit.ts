import { type Clip, Component, engine, type Shots, Track } from '#engine';
import '../extensions';
import { PathConfig } from '../PathConfig';
import { UserDefault } from '../storage/UserDefault';

const effectVolume = (volume: number) => (UserDefault.getBooleanForKey('EffectSate', true) ? volume : 0);
const musicVolume = (volume: number) => (UserDefault.getBooleanForKey('MusicState', true) ? volume : 0);
const clipOf = async (sound: Clip | string) =>
  typeof sound === 'string' ? engine.assets.load('sound', '', sound) : sound;

/**
 * Plays the sounds of the game: effects over one another, one voice and one piece of music at a time. What the player
 * has switched off plays silently.
 */
export class SoundKit extends Component {
  static override readonly single = true;
  /** Missing before the component has loaded. */
  static instance: SoundKit | undefined;

  readonly audioSource: Shots = engine.sounds.shots;
  readonly roleVoiceSource = new Track(engine.platform.audio);
  readonly bgmAudioSource: Track = engine.sounds.track;
  private _nowBgmSound: string | undefined;
  private _voiceRequest = 0;
  private _musicRequest = 0;

  /** The piece of music that was started last. */
  get nowBgmSound(): string | undefined {
    return this._nowBgmSound;
  }

  async playOneShot(sound: Clip | string, volume = 1): Promise<void> {
    const clip = await clipOf(sound);
    if (clip && this.isValid) this.audioSource.play(clip, effectVolume(volume));
  }

  /** A voice takes the place of the one before, unless it is told to leave that one alone. */
  async playRepeatShot(sound: Clip | string, skipIfPlaying = false, volume = 1, loop = false): Promise<void> {
    if (skipIfPlaying && this.roleVoiceSource.state === 'playing') return;
    const request = ++this._voiceRequest;
    const clip = await clipOf(sound);
    if (!clip || !this.isValid) return;
    this.after(0, () => {
      if (request === this._voiceRequest) this.roleVoiceSource.play(clip, { loop, volume: effectVolume(volume) });
    });
  }

  /** Changes the music. The piece that plays already goes on, and of several requests the last one wins. */
  async playBGM(name: string, loop = true, volume = 1): Promise<void> {
    const request = ++this._musicRequest;
    if (this.bgmAudioSource.state === 'playing') {
      if (name === this._nowBgmSound) return;
      this.bgmAudioSource.stop();
    }
    const clip = await engine.assets.load('sound', '', PathConfig.Sound_BGM.setValues(name));
    if (request !== this._musicRequest || !this.isValid) return;
    if (!clip) {
      console.error(`找不到音效资源：${name}`);
      return;
    }
    this.bgmAudioSource.play(clip, { loop, volume: musicVolume(volume) });
    this._nowBgmSound = name;
  }

  stopOneShot(): void {
    this.audioSource.stop();
  }
  pauseOneShot(): void {
    this.audioSource.pause();
  }
  resumeOneShot(): void {
    this.after(0, () => this.audioSource.resume());
  }

  stopRepeatShot(): void {
    this._voiceRequest++;
    this.roleVoiceSource.stop();
  }
  pauseRepeatShot(): void {
    this.roleVoiceSource.pause();
  }
  resumeRepeatShot(): void {
    this.after(0, () => this.roleVoiceSource.resume());
  }

  stopBGM(): void {
    this._musicRequest++;
    this.bgmAudioSource.stop();
  }
  pauseBGM(): void {
    this.bgmAudioSource.pause();
  }
  resumeBGM(): void {
    this.after(0, () => this.bgmAudioSource.resume());
  }

  protected override onLoad(): void {
    SoundKit.instance = this;
  }

  protected override onDestroy(): void {
    this.stopOneShot();
    this.stopRepeatShot();
    this.stopBGM();
    if (SoundKit.instance === this) SoundKit.instance = undefined;
  }
}

import { AssetsProxy } from '#core/assets/AssetsProxy';
import { BundleDefine } from '#core/assets/BundleDefine';
import { Event, Event1 } from '#core/Event';
import { Configure } from '#core/settings/Configure';
import { UIRoot } from '#core/UIRoot';
import { Component, type Timer } from '#engine';
import { nativeHost } from '../channels/native/NativeHost';
import { EUpdateEvent, type UpdateEvent } from './EUpdateEvent';
import { type BytesData, formatBytesData } from './formatBytesData';
import type { ManifestFile } from './Manifest';
import { UpdateManager } from './UpdateManager';
import { verifyFile } from './verifyFile';

/** The manifest of all resources that ships with the app. */
const MANIFEST = 'resManifest/project';
const FOLDER = 'remote-bundle-asset/';
/** Seconds between the last file and the word of the success. */
const AFTERGLOW = 0.5;

/** Why there is no update, beside the reports of its manager. */
const NO_MANIFEST = -1;
const NOT_AVAILABLE = -2;

/** How far the download has come. */
export interface HotUpdateProgress {
  /** The share of the files that have come, from 0 to 1. */
  readonly progress: number;
  readonly nowBytes: number;
  readonly totalBytes: number;
  readonly nowBytesData: BytesData;
  readonly totalBytesData: BytesData;
}

const faults: { readonly [Code in EUpdateEvent]?: string } = {
  [EUpdateEvent.ERROR_NO_LOCAL_MANIFEST]: '没有找到本地清单文件，跳过热更新',
  [EUpdateEvent.ERROR_DOWNLOAD_MANIFEST]: '下载清单文件失败，跳过热更新。',
  [EUpdateEvent.ERROR_PARSE_MANIFEST]: '解析清单文件失败，跳过热更新。',
};

/**
 * Downloads the game's resources while the player is in the game. It stands on the interface root, so that every screen
 * hears of the one download: `HotUpdateComp.instance`.
 */
export class HotUpdateComp extends Component {
  static override readonly single = true;

  static get instance(): HotUpdateComp {
    const { node } = UIRoot.instance;
    return node.getComponent(HotUpdateComp) ?? node.addComponent(HotUpdateComp);
  }

  readonly evtHotUpdateProgress = new Event1<HotUpdateProgress>(this);
  /** With the code of an `EUpdateEvent`, or a negative one when there is no update at all. */
  readonly evtHotUpdateFail = new Event1<number>(this);
  readonly evtHotUpdateSucceed = new Event(this);
  /** Once a second, with the bytes of that second. */
  readonly evtHotUpdateSpeed = new Event1<BytesData>(this);
  private readonly _resProxy = new AssetsProxy(this);
  private _hasStarted = false;
  private _hotUpdateAM: UpdateManager | undefined;
  private _progress: HotUpdateProgress | undefined;
  private _speedTimer: Timer | undefined;
  private _speedBytesData = formatBytesData(0);
  private _lastBytes = 0;
  private _maxConcurrentTask = 1;
  private _downloadSucceed = false;

  /** Nothing before the first report. */
  get hotUpdateProgressInfo(): HotUpdateProgress | undefined {
    return this._progress;
  }
  get speedBytesData(): BytesData {
    return this._speedBytesData;
  }
  get maxConcurrentTask(): number {
    return this._maxConcurrentTask;
  }
  get downloadSucceed(): boolean {
    return this._downloadSucceed;
  }

  setMaxConcurrentTask(count: number): void {
    this._maxConcurrentTask = count;
    this._hotUpdateAM?.setMaxConcurrentTask(count);
  }

  /** Screens call it when they open: only the first call of a run counts. */
  startHotUpdateRes(): void {
    if (this._hasStarted) return;
    this._hasStarted = true;
    this.init();
  }

  protected override onDestroy(): void {
    this._hotUpdateAM?.stop();
  }

  private async init(): Promise<void> {
    console.log('========== [HotUpdate] 开始初始化 ==========', MANIFEST);
    const files = nativeHost()?.files;
    const { closeHotUpdateRes } = Configure;
    if (!files || closeHotUpdateRes) {
      console.warn(`[HotUpdate] 跳过热更新: NATIVE=${Boolean(files)}, closeHotUpdateRes=${closeHotUpdateRes}`);
      this.evtHotUpdateFail.trigger(NOT_AVAILABLE);
      return;
    }
    const manifest = await this._resProxy.LoadAsset(BundleDefine.RES_BUNDLE, MANIFEST, 'text', true);
    if (!this.isValid) return;
    if (!manifest) {
      console.warn('[HotUpdate] 找不到热更新ManifestURL!');
      this.evtHotUpdateFail.trigger(NO_MANIFEST);
      return;
    }
    const manager = new UpdateManager(files, files.writablePath + FOLDER, verify);
    manager.setMaxConcurrentTask(this._maxConcurrentTask);
    manager.onEvent = event => this.handle(event);
    this._hotUpdateAM = manager;
    this._speedTimer = this.every(1, this.measureSpeed);
    await manager.loadLocalManifest(manifest);
    if (manager.localManifest) await manager.checkUpdate();
    else console.warn('[HotUpdate] 加载本地清单文件失败!');
  }

  private handle({ code, message, assetId }: UpdateEvent): void {
    const { downloads } = this._hotUpdateAM!;
    if (code === EUpdateEvent.ALREADY_UP_TO_DATE) {
      // The screens show a download that is complete.
      this.report(1, 100, 100);
      this.succeed();
    } else if (code === EUpdateEvent.NEW_VERSION_FOUND) {
      this.report(0, 0, downloads!.totalBytes);
      this._hotUpdateAM!.update();
    } else if (code === EUpdateEvent.UPDATE_PROGRESSION) {
      const { downloadedFiles, files, downloadedBytes, totalBytes } = downloads!;
      this.report(downloadedFiles / files.length, downloadedBytes, totalBytes);
    } else if (code === EUpdateEvent.UPDATE_FINISHED) {
      this.report(1, downloads!.totalBytes, downloads!.totalBytes);
      this.after(AFTERGLOW, this.succeed);
    } else {
      console.log(`[HotUpdate] 事件${code}: ${faults[code] ?? ''}`, assetId, message);
      this.evtHotUpdateFail.trigger(code);
    }
  }

  private report(progress: number, nowBytes: number, totalBytes: number): void {
    const nowBytesData = formatBytesData(nowBytes);
    this._progress = { progress, nowBytes, totalBytes, nowBytesData, totalBytesData: formatBytesData(totalBytes) };
    this.evtHotUpdateProgress.trigger(this._progress);
  }

  private succeed(): void {
    this._downloadSucceed = true;
    this.evtHotUpdateSucceed.trigger();
  }

  private measureSpeed(): void {
    const bytes = this._hotUpdateAM?.downloads?.downloadedBytes ?? 0;
    this._speedBytesData = formatBytesData(this._downloadSucceed ? 0 : Math.max(bytes - this._lastBytes, 0));
    this._lastBytes = bytes;
    this.evtHotUpdateSpeed.trigger(this._speedBytesData);
    if (this._downloadSucceed) this._speedTimer?.stop();
  }
}

function verify(file: ManifestFile, bytes: Uint8Array): boolean {
  const { path, md5, size, compressed = false } = file;
  console.log(`[HotUpdate] 验证文件: path=${path}, md5=${md5}, size=${size}, compressed=${compressed}`);
  return verifyFile(file, bytes);
}

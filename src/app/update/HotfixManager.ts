import { AssetsProxy } from '#core/assets/AssetsProxy';
import { BundleDefine } from '#core/assets/BundleDefine';
import { Component } from '#engine';
import { nativeHost } from '../channels/native/NativeHost';
import { EUpdateEvent, type UpdateEvent } from './EUpdateEvent';
import type { Manifest } from './Manifest';
import type { NativeFiles } from './NativeFiles';
import { UpdateManager } from './UpdateManager';
import { verifyFile } from './verifyFile';

export enum EHotfixState {
  CHECKING = 1,
  DONEING = 10,
}

const MANIFEST = 'launchManifest/project';
const FOLDER = 'hotfix-assets/';
const MAX_CONCURRENT_TASK = 2;
/** Seconds between the last file and the word that the launch may go on. */
const AFTERGLOW = 1;

/** After these the game starts with what it has. */
const endings: { readonly [Code in EUpdateEvent]?: string } = {
  [EUpdateEvent.ERROR_NO_LOCAL_MANIFEST]: '没有找到本地manifest文件，跳过热更。',
  [EUpdateEvent.ERROR_DOWNLOAD_MANIFEST]: '下载manifest文件失败，跳过热更。',
  [EUpdateEvent.ERROR_PARSE_MANIFEST]: '下载manifest文件失败，跳过热更。',
  [EUpdateEvent.ALREADY_UP_TO_DATE]: '已是最新版本。',
};

const log = (...values: unknown[]) => console.log('[HotfixManager]', ...values);

/** Brings the scripts of a native build up to date before the player logs in. The launch scene takes its hooks over. */
export class HotfixManager extends Component {
  /** The manifest that ships with the app. */
  manifest = '';
  storagePath = '';
  isUpdating = false;
  /** After a failure the files that are missing may be asked for once more. */
  isCanRetry = false;
  failCount = 0;
  private readonly _resProxy = new AssetsProxy(this);
  private _manager: UpdateManager | undefined;
  private _maxConcurrentTask = MAX_CONCURRENT_TASK;

  /** The launch may go on. Comes once. */
  onFinishCallback(_isUpdated = false): void {}
  onProgressCallback(
    _bytes: number,
    _totalBytes: number,
    _files: number,
    _totalFiles: number,
    _message: string,
  ): void {}
  onEventCallback(_state: EHotfixState): void {}
  /** Files are missing: whoever owns the launch tries again or goes on. */
  onFailCallback(): void {}

  protected override onLoad(): void {
    log('onLoad 开始执行');
    const files = nativeHost()?.files;
    if (files) {
      this.begin(files);
      return;
    }
    log('非原生环境，跳过');
    this.onEventCallback(EHotfixState.DONEING);
    this.onFinishCallback();
  }

  protected override onDestroy(): void {
    this._manager?.stop();
  }

  private async begin(files: NativeFiles): Promise<void> {
    this.manifest = (await this._resProxy.LoadAsset(BundleDefine.RES_BUNDLE, MANIFEST, 'text', true)) ?? '';
    if (!this.isValid) return;
    if (!this.manifest) {
      console.warn('找不到登录热更新ManifestURL');
      this.onFinishCallback();
      return;
    }
    logAddresses(this.manifest);
    this.storagePath = files.writablePath + FOLDER;
    this._manager = new UpdateManager(files, this.storagePath, verifyFile);
    this._manager.setMaxConcurrentTask(this._maxConcurrentTask);
    this._manager.onEvent = event => this.handle(event);
    await this.checkUpdate();
  }

  async checkUpdate(): Promise<void> {
    if (this.isUpdating) {
      log('正在更新中，跳过');
      return;
    }
    const manager = this._manager!;
    this.isUpdating = true;
    this.onEventCallback(EHotfixState.CHECKING);
    if (!manager.localManifest) await manager.loadLocalManifest(this.manifest);
    if (manager.localManifest) {
      await manager.checkUpdate();
      return;
    }
    log('本地 manifest 未加载成功，跳过');
    this.isUpdating = false;
    this.onFinishCallback();
  }

  /** Brings the version that the check has found. */
  async hotUpdate(): Promise<void> {
    if (this.isUpdating) return;
    this.failCount = 0;
    this.isUpdating = true;
    await this._manager!.update();
  }

  retry(): void {
    if (!this.isCanRetry) return;
    this.isCanRetry = false;
    this.failCount = 0;
    this.isUpdating = true;
    this._manager!.downloadFailedAssets();
  }

  /** Only ever lowers the number. */
  setMaxConcurrentTask(count = 1): void {
    this._maxConcurrentTask = Math.min(count, this._maxConcurrentTask);
    this._manager?.setMaxConcurrentTask(this._maxConcurrentTask);
  }

  private handle({ code, message, assetId }: UpdateEvent): void {
    const ending = endings[code];
    if (ending) {
      log(ending, message);
      this.isUpdating = false;
      this.onFinishCallback();
    } else if (code === EUpdateEvent.NEW_VERSION_FOUND) this.onNewVersion();
    else if (code === EUpdateEvent.UPDATE_PROGRESSION) this.onProgress(message);
    else if (code === EUpdateEvent.UPDATE_FINISHED) this.onUpdated(message);
    else if (code === EUpdateEvent.UPDATE_FAILED) this.onFailed(message);
    else {
      this.failCount++;
      log(code === EUpdateEvent.ERROR_DECOMPRESS ? '解压缩异常：' : '资源更新异常：', `${assetId}, ${message}`);
    }
  }

  private onNewVersion(): void {
    log('发现新版本，尝试更新:', `${Math.ceil(this._manager!.downloads!.totalBytes / 1024)}kb`);
    this.isUpdating = false;
    this.hotUpdate();
  }

  private onProgress(message: string): void {
    const { downloadedBytes, totalBytes, downloadedFiles, files } = this._manager!.downloads!;
    this.onProgressCallback(downloadedBytes, totalBytes, downloadedFiles, files.length, message);
  }

  private onUpdated(message: string): void {
    log('更新完成。', message);
    this.isUpdating = false;
    this.after(AFTERGLOW, () => this.onFinishCallback(true));
  }

  private onFailed(message: string): void {
    log('更新失败。 ', message);
    this.isUpdating = false;
    this.isCanRetry = this.failCount > 0;
    this.onFailCallback();
  }
}

function logAddresses(text: string): void {
  try {
    const { version, packageUrl, remoteManifestUrl, remoteVersionUrl }: Manifest = JSON.parse(text);
    log('manifest:', { version, packageUrl, remoteManifestUrl, remoteVersionUrl });
  } catch (error) {
    log('manifest 解析失败:', error);
  }
}

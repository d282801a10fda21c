import downloadResWindow from './DownloadResWindow';

export default { prefabs: { DownloadResWindow: downloadResWindow } };

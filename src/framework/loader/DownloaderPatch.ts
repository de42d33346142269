import { AssetManager } from '#engine/assets/AssetManager';
import { Host } from '#engine/host/Host';
import { App } from '../App';
import { ChannelFlag } from '../device/ChannelFlag';
import { TinyFileMgr } from './TinyFileMgr';
import type { TinyFileType } from './TinyFileType';

const TINY_TYPES: Record<string, TinyFileType> = { '.json': 'JSON', '.bin': 'BIN', '.atlas': 'ATLAS' };
/** The suffix of texture files by their format. The finest has none. */
const ASTC_SUFFIX: Record<string, string> = { astc8x8: '.8x8', astc10x10: '.10x10' };

/** Lets the engine's downloader read small files from the merged ones, and textures in the device's format. */
export class DownloaderPatch {
  static init(): void {
    if (Host.PREVIEW) return;
    if (App.config.checkFlag(ChannelFlag.USE_MEB_ON)) DownloaderPatch.serveMergedFiles();
    if (App.config.checkFlag(ChannelFlag.TEXTURE_ON)) DownloaderPatch.chooseTextures();
  }

  private static serveMergedFiles(): void {
    const { downloader } = AssetManager;
    const { download } = downloader;
    downloader.download = (id, url, type, options, done) => {
      const tinyType = TINY_TYPES[type];
      const content = tinyType && TinyFileMgr.ins.getCache(tinyType, url.split('?', 1)[0]);
      if (content === undefined) download(id, url, type, options, done);
      else done(null, content);
    };
  }

  private static chooseTextures(): void {
    const { downloaders } = AssetManager.downloader;
    const { parsers } = AssetManager.parser;
    const downloadBinary = downloaders['.bin'] ?? downloaders.default;
    const parseBinary = parsers['.bin'];
    downloaders['.astc'] = (url, options, done) => {
      const suffix = ASTC_SUFFIX[App.appInfo.textureFormat] ?? '';
      const at = url.lastIndexOf('.astc');
      downloadBinary(url.slice(0, at) + suffix + url.slice(at), options, done);
    };
    parsers['.bin'] = (file, options, done) => {
      if (!file) done(new Error('url is null'));
      // A text is an address that has to be read. Anything else is the content already.
      else if (typeof file === 'string') parseBinary(file, options, done);
      else done(null, file);
    };
  }
}

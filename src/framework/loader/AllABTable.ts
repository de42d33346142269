import { uncompress } from 'snappyjs';
import { AssetManager, type BundleProducer } from '#engine/assets/AssetManager';
import type { BufferAsset } from '#engine/assets/BufferAsset';
import type { BundleRecord } from '#engine/assets/BundleRecord';
import { Host } from '#engine/host/Host';
import { App } from '../App';
import { ChannelFlag } from '../device/ChannelFlag';
import { LogTag } from '../LogTag';
import { readList } from './readList';

/** One table with the records of all bundles, so that opening a bundle needs no request. */
export class AllABTable {
  static readonly remoteBundles = new Map<string, BundleRecord>();

  /** Loads the table. Without it, each bundle loads its own record. */
  static async init(): Promise<void> {
    if (Host.PREVIEW || !App.config.checkFlag(ChannelFlag.ALLAB_ON)) return;
    App.log.login('3.加载全部AB配置...');
    const address = App.config.getDataFilePath('all_ab', 'bin');
    if (!address) return;
    const file = await App.loader.loadRemote(address, true);
    if (!file) {
      App.log.print(LogTag.Error, '加载AB配置失败');
      return;
    }
    try {
      AllABTable.read(new Uint8Array((file as BufferAsset).buffer));
      AllABTable.install();
    } catch (error) {
      App.log.print(LogTag.Error, '加载AB配置失败', '', '', 12, error);
    }
    file.destroy();
    file.decRef();
  }

  private static read(packed: Uint8Array): void {
    for (const record of readList<BundleRecord>(uncompress(packed))) AllABTable.remoteBundles.set(record.name, record);
  }

  private static install(): void {
    const { downloader } = AssetManager;
    const download = downloader.downloaders.bundle;
    const produce = AssetManager.produceBundle;
    downloader.downloaders.bundle = (url, options, done) => {
      const name = url.slice(url.lastIndexOf('/') + 1);
      const record = AllABTable.remoteBundles.get(name);
      if (record) done(null, { ...record, base: downloader.baseOf(name) });
      else download(url, options, done);
    };
    const produceOnce: BundleProducer = (id, record, options, done) => {
      const known = AssetManager.getBundle(record.name);
      if (known) done(null, known);
      else produce(id, { ...record, base: record.base ?? `${id}/` }, options, done);
    };
    AssetManager.produceBundle = produceOnce;
  }
}

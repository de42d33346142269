import { pageGlobals } from '#engine/host/HostPage';
import { App } from '../App';
import { SingletonM } from '../decorators';
import { reloadGame } from './reloadGame';

/** Functions of the mini-game host for clearing its storage. */
interface MiniGameHost {
  showModal(options: {
    title: string;
    content: string;
    success(answer: { confirm: boolean; cancel: boolean }): void;
  }): void;
  showToast(options: { title: string; icon: 'loading' | 'success' | 'error'; duration: number; mask?: boolean }): void;
  clearStorageSync(): void;
}

const CLEAR_AFTER_MS = 66;
const TELL_AFTER_MS = 1800;
const RELOAD_AFTER_MS = 1000;

/** Clears what a mini-game host has stored of the game, after asking the player. On other hosts it does nothing. */
@SingletonM
export class CacheClearHelper {
  declare static readonly ins: CacheClearHelper;

  clearCacheAlert(): void {
    const host = pageGlobals.wx as MiniGameHost | undefined;
    host?.showModal({
      title: '提示',
      content: '是否要清理本地缓存?',
      success: ({ confirm }) => {
        if (confirm) this.clear(host);
        else App.log.log('用户点击取消');
      },
    });
  }

  /** Uses the host's timer, as the game's own may be stopped on the screens with this button. */
  private clear(host: MiniGameHost): void {
    let isCleared = true;
    setTimeout(() => {
      dropDownloads();
      try {
        host.clearStorageSync();
      } catch (error) {
        isCleared = false;
        App.log.error('清理缓存失败', error);
      }
    }, CLEAR_AFTER_MS);
    host.showToast({ title: '清理缓存中...', icon: 'loading', duration: 1500, mask: true });
    setTimeout(() => {
      host.showToast({
        title: isCleared ? '清理完成' : '清理失败',
        icon: isCleared ? 'success' : 'error',
        duration: 1000,
      });
      setTimeout(reloadGame, RELOAD_AFTER_MS);
    }, TELL_AFTER_MS);
  }
}

/** Deletes the host's copies of earlier downloads. A failure does no harm. */
function dropDownloads(): void {
  const store = globalThis.caches as CacheStorage | undefined;
  store?.keys().then(
    (names) => Promise.allSettled(names.map((name) => store.delete(name))),
    () => undefined,
  );
}

import { OutageError } from '../host/OutageError';
import type { FileLoader } from './AssetBundle';
import type { Done, DownloadOptions } from './Downloader';

const PAUSE_MS = 2000;

/**
 * Protects a server that is down: of the files that it failed to send, only one at a time is requested again, with a
 * pause between them. Requests for others fail with it meanwhile, or go on as soon as it arrives.
 */
export class LostFiles {
  /** The lost files. The one that was requested longest ago is the first. */
  private readonly lost = new Set<string>();
  private readonly waiting: { url: string; goOn: (outage: Error | null) => void }[] = [];
  private isPausing = false;

  constructor(private readonly request: FileLoader) {}

  async load(url: string, options: DownloadOptions, done: Done): Promise<void> {
    while (this.lost.has(url) && this.isPausing) {
      const outage = await new Promise<Error | null>((goOn) => this.waiting.push({ url, goOn }));
      if (outage) return done(outage);
    }
    const isLost = this.lost.has(url);
    if (isLost) this.pause();
    this.request(url, options, (error, content) => {
      const outage = error instanceof OutageError ? error : null;
      if (outage) {
        this.lost.delete(url);
        this.lost.add(url);
      } else if (isLost) this.lost.clear();
      if (isLost) this.goOn(outage);
      done(error, content);
    });
  }

  private pause(): void {
    this.isPausing = true;
    setTimeout(() => {
      this.isPausing = false;
      // A broken file that is needed at every blow must not always be the first.
      const order = [...this.lost];
      this.waiting.sort((a, b) => order.indexOf(a.url) - order.indexOf(b.url));
      this.goOn(null);
    }, PAUSE_MS);
  }

  private goOn(outage: Error | null): void {
    for (const each of this.waiting.splice(0)) each.goOn(outage);
  }
}

import { OutageError } from '../host/OutageError';
import type { FileLoader } from './AssetBundle';
import type { Done, DownloadOptions } from './Downloader';

const PAUSE_MS = 2000;

/**
 * Spares a server that is down: of the files that it has kept away, one is asked for again, and the next after a pause.
 * A request for another one meanwhile shares its failure, or goes on as soon as it has come.
 */
export class LostFiles {
  /** First the one that was asked for longest ago. */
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
      // One that stays broken may be wanted with every blow, and would always be the first.
      const order = [...this.lost];
      this.waiting.sort((a, b) => order.indexOf(a.url) - order.indexOf(b.url));
      this.goOn(null);
    }, PAUSE_MS);
  }

  private goOn(outage: Error | null): void {
    for (const each of this.waiting.splice(0)) each.goOn(outage);
  }
}

import { OutageError } from '../host/OutageError';
import type { FileLoader } from './AssetBundle';
import type { Done, DownloadOptions } from './Downloader';

const PAUSE_MS = 2000;

/**
 * Spares a server that is down: of the files that it has kept away, one is asked for again, and the next after a pause.
 * Who wants others meanwhile shares its failure, or gets them as soon as it has come.
 */
export class LostFiles {
  private readonly lost = new Set<string>();
  private readonly waiting: ((outage: Error | null) => void)[] = [];
  private isPausing = false;

  constructor(private readonly request: FileLoader) {}

  load(url: string, options: DownloadOptions, done: Done): void {
    const isLost = this.lost.has(url);
    if (isLost && this.isPausing) {
      this.waiting.push((outage) => (outage ? done(outage) : this.load(url, options, done)));
      return;
    }
    if (isLost) this.pause();
    this.request(url, options, (error, content) => {
      const outage = error instanceof OutageError ? error : null;
      if (outage) this.lost.add(url);
      else if (isLost) this.lost.clear();
      done(error, content);
      if (isLost) this.goOn(outage);
    });
  }

  private pause(): void {
    this.isPausing = true;
    setTimeout(() => {
      this.isPausing = false;
      this.goOn(null);
    }, PAUSE_MS);
  }

  private goOn(outage: Error | null): void {
    for (const next of this.waiting.splice(0)) next(outage);
  }
}

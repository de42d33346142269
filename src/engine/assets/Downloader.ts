import { HostFont } from '../host/HostFont';
import { HostImage } from '../host/HostImage';
import { HostPage } from '../host/HostPage';
import { HttpRequest, type HttpResponseType } from '../host/HttpRequest';
import { nextTask } from '../host/nextTask';
import { settleOnce } from './settleOnce';

export interface DownloadOptions {
  /** Hosts that keep files on the device may keep this one. */
  cacheEnabled?: boolean;
  /** How often a failed file is asked for again, in place of the downloader's own setting. */
  maxRetryCount?: number;
  /** Milliseconds after which a try without the beginning of an answer has failed. */
  timeoutMs?: number;
  /** A JSON file is handed out unparsed. */
  jsonAsText?: boolean;
}

/** Called once with an error, or with null and what was asked for. */
export type Done<T = unknown> = (error: Error | null, content?: T) => void;
export type FileDownloader = (url: string, options: DownloadOptions, done: Done) => void;
export type DownloadEntry = (id: string, url: string, type: string, options: DownloadOptions, done: Done) => void;

interface Job {
  run: FileDownloader;
  url: string;
  options: DownloadOptions;
  done: Done;
  triesLeft: number;
}

const FRAME_MS = 16;
/** Files begin together for this long, then others have their turn. */
const STARTING_MS = 2;
/** A server that keeps silent for longer holds up whatever waits behind the file. */
const SILENCE_MS = 20000;
/** For the whole of a font: the page doesn't tell when it begins to arrive. */
const FONT_LIMIT_MS = 90000;

/**
 * Fetches files, a few at a time, and tries again when one fails. The entry and the downloaders by file
 * type are plain members, so that another way of getting files can take their place.
 */
export class Downloader {
  maxConcurrency = 7;
  maxRequestsPerFrame = 7;
  maxRetryCount = 2;
  /** Milliseconds between two tries. */
  retryInterval = 2000;
  /** Where remote bundles lie; ends in "/". */
  remoteServerAddress = '';
  /** Names of the bundles that lie there; the others come with the client. */
  remoteBundles: string[] = [];
  /** The published version of a bundle by its name. */
  bundleVersions: Record<string, string> = {};
  /** By extension with its dot; "bundle" fetches a bundle's configuration, "default" everything unknown. */
  readonly downloaders: Record<string, FileDownloader> = {
    '.json': (url, options, done) => Downloader.fetcher(options.jsonAsText ? 'text' : 'json')(url, options, done),
    '.txt': Downloader.fetcher('text'),
    '.atlas': Downloader.fetcher('text'),
    '.manifest': Downloader.fetcher('text'),
    '.png': Downloader.image,
    '.jpg': Downloader.image,
    '.jpeg': Downloader.image,
    '.webp': Downloader.image,
    '.svg': Downloader.image,
    '.woff2': Downloader.font,
    '.woff': Downloader.font,
    '.ttf': Downloader.font,
    '.otf': Downloader.font,
    bundle: (url, options, done) => this.fetchBundleRecord(url, options, done),
    default: Downloader.fetcher('arraybuffer'),
  };
  private readonly waiting: Job[] = [];
  private running = 0;
  private startedInFrame = 0;
  private isStarting = false;

  /** Every file passes here; `type` is its extension, or "bundle". */
  download: DownloadEntry = (_id, url, type, options, done) => {
    const run = this.downloaders[type] ?? this.downloaders.default;
    this.enter({ run, url, options, done, triesLeft: 1 + (options.maxRetryCount ?? this.maxRetryCount) });
  };

  /** Something is on its way, or waits for its turn. */
  get isBusy(): boolean {
    return this.running > 0 || this.waiting.length > 0;
  }

  /** The folder of a bundle, with its "/". */
  baseOf(bundleName: string): string {
    const isRemote = this.remoteBundles.includes(bundleName);
    return isRemote ? `${this.remoteServerAddress}remote/${bundleName}/` : `assets/${bundleName}/`;
  }

  private enter(job: Job): void {
    this.waiting.push(job);
    void this.startNext();
  }

  /** In a task of its own: a browser takes up to a millisecond to begin a request, and a frame may ask for many. */
  private async startNext(): Promise<void> {
    if (this.isStarting || !this.mayStart) return;
    this.isStarting = true;
    await nextTask();
    this.isStarting = false;
    for (const end = performance.now() + STARTING_MS; this.mayStart && performance.now() < end; ) {
      if (this.startedInFrame++ === 0) setTimeout(() => this.nextFrame(), FRAME_MS);
      this.start(this.waiting.shift() as Job);
    }
    void this.startNext();
  }

  private get mayStart(): boolean {
    const { waiting, running, startedInFrame } = this;
    return waiting.length > 0 && running < this.maxConcurrency && startedInFrame < this.maxRequestsPerFrame;
  }

  /** Counted by the host's clock: files arrive while the game stands still, too. */
  private nextFrame(): void {
    this.startedInFrame = 0;
    void this.startNext();
  }

  private start(job: Job): void {
    this.running++;
    settleOnce(
      (settle) => job.run(job.url, job.options, settle),
      (error, content) => {
        this.running--;
        // Whatever the caller does with the answer, the others go on.
        void this.startNext();
        if (error && --job.triesLeft > 0) void this.tryAgain(job);
        else job.done(error, content);
      },
    );
  }

  /** Without a network all tries would be spent in a tunnel. */
  private async tryAgain(job: Job): Promise<void> {
    await new Promise((resolve) => setTimeout(resolve, this.retryInterval));
    await HostPage.online();
    this.enter(job);
  }

  private fetchBundleRecord(url: string, options: DownloadOptions, done: Done): void {
    const name = url.slice(url.lastIndexOf('/') + 1);
    const base = this.baseOf(name);
    const version = this.bundleVersions[name];
    const address = `${base}config.json${version ? `?v=${encodeURIComponent(version)}` : ''}`;
    Downloader.fetcher('json')(address, options, (error, record) => {
      if (error) done(error);
      else done(null, { base, ...(record as object) });
    });
  }

  private static fetcher(responseType: HttpResponseType): FileDownloader {
    return (url, options, done) => {
      const cache: RequestCache = options.cacheEnabled ? 'force-cache' : 'default';
      HttpRequest.once(url, { method: 'GET', cache }, responseType, options.timeoutMs ?? SILENCE_MS).then(
        (content) => done(null, content),
        (error) => done(error instanceof Error ? error : new Error(String(error))),
      );
    };
  }

  private static image(url: string, options: DownloadOptions, done: Done): void {
    Downloader.fetcher('arraybuffer')(url, options, (error, file) => {
      if (error) done(error);
      else HostImage.decode(new Uint8Array(file as ArrayBuffer)).then((image) => done(null, image), done);
    });
  }
  /** Without a page there is nothing to write on, and the file is bytes. */
  private static font(url: string, options: DownloadOptions, done: Done): void {
    if (typeof document === 'undefined') Downloader.fetcher('arraybuffer')(url, options, done);
    else HostFont.load(url, options.timeoutMs ?? FONT_LIMIT_MS).then((face) => done(null, face), done);
  }
}

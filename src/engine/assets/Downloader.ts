import { HostFont } from '../host/HostFont';
import { HostImage } from '../host/HostImage';
import { HostPage } from '../host/HostPage';
import { HttpRequest, type HttpResponseType } from '../host/HttpRequest';
import { nextTask } from '../host/nextTask';
import { settleOnce } from './settleOnce';

export interface DownloadOptions {
  /** Whether the host may keep the file on the device. */
  cacheEnabled?: boolean;
  /** How often a failed file is requested again. The default is the downloader's own setting. */
  maxRetryCount?: number;
  /** Milliseconds after which a try without the beginning of an answer has failed. */
  timeoutMs?: number;
  /** Returns a JSON file as text. */
  jsonAsText?: boolean;
}

/** Called once, with an error, or with null and the result. */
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
/** New requests are started for this long. Then other work has its turn. */
const STARTING_MS = 2;
/** A file from which nothing arrives for this long has failed, as others wait behind it. */
const SILENCE_MS = 20000;
/** Limit for a whole font, as the page doesn't report when its first bytes arrive. */
const FONT_LIMIT_MS = 90000;

/**
 * Downloads files, a few at a time, and tries again if one fails. The entry and the downloaders by file type are plain
 * members, so that they can be replaced.
 */
export class Downloader {
  maxConcurrency = 7;
  maxRequestsPerFrame = 7;
  maxRetryCount = 2;
  /** Milliseconds between two attempts. */
  retryInterval = 2000;
  /** Address of the remote bundles, ending in "/". */
  remoteServerAddress = '';
  /** Names of the remote bundles. All others are part of the client. */
  remoteBundles: string[] = [];
  /** The published version of each bundle, by its name. */
  bundleVersions: Record<string, string> = {};
  /** Downloaders by file extension with its dot. "bundle" is for the record of a bundle, "default" for all others. */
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

  /** All downloads begin here. `type` is the file's extension, or "bundle". */
  download: DownloadEntry = (_id, url, type, options, done) => {
    const run = this.downloaders[type] ?? this.downloaders.default;
    this.enter({ run, url, options, done, triesLeft: 1 + (options.maxRetryCount ?? this.maxRetryCount) });
  };

  /** Whether a file is being downloaded or waits for its turn. */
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

  /** Starts a request in a task of its own. A browser takes up to a millisecond for each, and a frame may have many. */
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

  /** Uses a timer of the host, as files also arrive while the game stands still. */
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
        // Started first, so that an error in the caller's handler doesn't stop the others.
        void this.startNext();
        if (error && --job.triesLeft > 0) void this.tryAgain(job);
        else job.done(error, content);
      },
    );
  }

  /** Waits for a network before the next attempt, as all of them would fail without one. */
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
  /** Loads a font. Without a page to show it, the result is plain bytes. */
  private static font(url: string, options: DownloadOptions, done: Done): void {
    if (typeof document === 'undefined') Downloader.fetcher('arraybuffer')(url, options, done);
    else HostFont.load(url, options.timeoutMs ?? FONT_LIMIT_MS).then((face) => done(null, face), done);
  }
}

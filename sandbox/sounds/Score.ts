export const SAMPLE_RATE = 22050;
const DAMPING_SECONDS = 0.12;

/** Fills a stretch of time with one sound: the value from -1 to 1 at each moment, in seconds. */
export type Sound = (time: number) => number;

/** A recording that sounds are mixed into. What rings on past the end of a loop goes on at its beginning. */
export class Score {
  readonly samples: Float32Array;

  constructor(
    seconds: number,
    private readonly isLoop = false,
  ) {
    this.samples = new Float32Array(Math.round(seconds * SAMPLE_RATE));
  }

  add(at: number, seconds: number, loudness: number, sound: Sound): this {
    const { samples } = this;
    const first = Math.round(at * SAMPLE_RATE);
    const count = Math.round(seconds * SAMPLE_RATE);
    // A string rings longer than its note: a hand is laid on it.
    const damping = Math.min(DAMPING_SECONDS, seconds / 3) * SAMPLE_RATE;
    for (let i = 0; i < count; i++) {
      let to = first + i;
      if (to >= samples.length) {
        if (!this.isLoop) break;
        to %= samples.length;
      }
      const rest = Math.min(1, (count - i) / damping);
      samples[to] += sound(i / SAMPLE_RATE) * loudness * rest;
    }
    return this;
  }

  /** The sound of a large room: everything comes back a few times, softer. */
  echo(share: number): this {
    const dry = this.samples.slice();
    for (const [delay, part] of [
      [0.061, 1],
      [0.113, 0.8],
      [0.197, 0.6],
      [0.331, 0.42],
      [0.487, 0.28],
    ] as const) {
      const shift = Math.round(delay * SAMPLE_RATE);
      for (let i = 0; i < dry.length; i++) {
        const to = i + shift;
        if (to >= dry.length && !this.isLoop) break;
        const at = to % dry.length;
        this.samples[at] += dry[i] * share * part;
      }
    }
    return this;
  }

  /** 16 bits, one channel. `loudness` is that of the loudest tenth of a second; about 0.1 suits most. */
  toWav(loudness: number): Uint8Array {
    const { samples } = this;
    if (!this.isLoop) this.softenEnds();
    const bytes = new DataView(new ArrayBuffer(44 + samples.length * 2));
    const text = (at: number, letters: string) => {
      for (let i = 0; i < letters.length; i++) bytes.setUint8(at + i, letters.charCodeAt(i));
    };
    text(0, 'RIFF');
    bytes.setUint32(4, 36 + samples.length * 2, true);
    text(8, 'WAVEfmt ');
    bytes.setUint32(16, 16, true);
    bytes.setUint16(20, 1, true);
    bytes.setUint16(22, 1, true);
    bytes.setUint32(24, SAMPLE_RATE, true);
    bytes.setUint32(28, SAMPLE_RATE * 2, true);
    bytes.setUint16(32, 2, true);
    bytes.setUint16(34, 16, true);
    text(36, 'data');
    bytes.setUint32(40, samples.length * 2, true);
    const scale = loudness / this.loudest();
    samples.forEach((sample, i) => {
      // Single peaks are rounded off: they would make all the rest quiet.
      bytes.setInt16(44 + i * 2, Math.tanh(sample * scale) * 32767, true);
    });
    return new Uint8Array(bytes.buffer);
  }

  /** The loudness as heard from a phone, which hardly plays what lies below 300 Hz: the root of the mean square. */
  private loudest(): number {
    const { samples } = this;
    const stretch = SAMPLE_RATE / 10;
    let last = 0;
    let heard = 0;
    let sum = 0;
    let most = 0;
    samples.forEach((sample, i) => {
      heard = (heard + sample - last) * 0.92;
      last = sample;
      sum += heard * heard;
      if (i % stretch !== 0 && i < samples.length - 1) return;
      most = Math.max(most, sum);
      sum = 0;
    });
    return Math.sqrt(most / stretch) || 1;
  }

  /** A recording that begins or ends in the middle of a wave clicks. */
  private softenEnds(): void {
    const { samples } = this;
    const fade = (count: number, at: (i: number) => number) => {
      for (let i = 0; i < count; i++) samples[at(i)] = (samples[at(i)] * i) / count;
    };
    fade(SAMPLE_RATE * 0.002, (i) => i);
    fade(Math.min(SAMPLE_RATE * 0.12, samples.length / 3), (i) => samples.length - 1 - i);
  }
}

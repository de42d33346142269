import { hostConsole } from '#framework/core/hostConsole';
import { SilentSpeaker } from './SilentSpeaker';
import type { DecodedSound, Speaker, Voice, VoiceOptions } from './Speaker';

const GESTURES = ['pointerup', 'touchend', 'keydown'] as const;
const SAMPLE_RATE = 44100;
/** Sounds are faded: one that is cut off in the middle of a wave clicks, and music that stops at once startles. */
const FADE_SECONDS = 0.03;
/** The browser's limiter amplifies by 3.4 dB, because of its threshold and ratio. This is compensated. */
const LIMITER_LOUDER = 10 ** (3.42 / 20);
const MUSIC_FADE_SECONDS = 0.3;
/** Time before sounds resume, as a phone that is falling asleep may show the page once more. */
const AWAKE_MS = 300;

/**
 * Plays through the browser, which is silent until the player touches the page, and during calls. After that looping
 * sounds start, but single ones from before are left out.
 */
export class WebSpeaker implements Speaker {
  private readonly decoder = new OfflineAudioContext(1, 1, SAMPLE_RATE);
  private context: AudioContext | null = null;
  /** Limits the volume if several sounds play together, as five fighters may be hit at the same moment. */
  private limiter: AudioNode | null = null;
  private readonly waiting = new Set<WebVoice>();

  /** Without a sound device the game runs silently. */
  static create(): Speaker {
    try {
      return new WebSpeaker();
    } catch (error) {
      hostConsole.warn('The device plays no sound', error);
      return new SilentSpeaker();
    }
  }

  private constructor() {
    for (const gesture of GESTURES) addEventListener(gesture, () => this.wake(), true);
    document.addEventListener('visibilitychange', () => {
      if (document.hidden) this.context?.suspend().catch(tellSilence);
      else setTimeout(() => !document.hidden && this.context?.resume().catch(tellSilence), AWAKE_MS);
    });
  }

  /** Resumes the sound after calls and other apps. This, too, needs a touch. */
  private wake(): void {
    if (!this.context) this.open();
    else if (this.context.state !== 'running') this.context.resume().catch(tellSilence);
  }

  private open(): void {
    try {
      this.context = new AudioContext();
    } catch (error) {
      tellSilence(error);
      return;
    }
    this.limiter = new DynamicsCompressorNode(this.context, { threshold: -6, knee: 0, ratio: 20, attack: 0.002 });
    const level = new GainNode(this.context, { gain: 1 / LIMITER_LOUDER });
    this.limiter.connect(level).connect(this.context.destination);
    for (const voice of this.waiting) voice.start(this.limiter);
    this.waiting.clear();
  }

  async decode(file: ArrayBuffer): Promise<DecodedSound> {
    const content = await this.decoder.decodeAudioData(file);
    return { duration: content.duration, content };
  }

  play(sound: DecodedSound, options: VoiceOptions): Voice {
    const voice = new WebVoice(sound.content as AudioBuffer, options, () => this.waiting.delete(voice));
    // A suspended context would start all of them at the same moment later.
    if (!options.isLoop && this.context?.state !== 'running') return voice;
    if (this.limiter) voice.start(this.limiter);
    else this.waiting.add(voice);
    return voice;
  }
}

/** One sound that is playing in the browser. */
class WebVoice implements Voice {
  private source: AudioBufferSourceNode | null = null;
  private gain: GainNode | null = null;
  private volume: number;

  constructor(
    private readonly buffer: AudioBuffer,
    private readonly options: VoiceOptions,
    private readonly onStop: () => void,
  ) {
    this.volume = options.volume;
  }

  start(output: AudioNode): void {
    const { context } = output;
    this.source = context.createBufferSource();
    this.gain = context.createGain();
    this.source.buffer = this.buffer;
    this.source.loop = this.options.isLoop;
    this.gain.gain.value = this.options.from > 0 ? 0 : this.volume;
    this.gain.gain.setTargetAtTime(this.volume, context.currentTime, FADE_SECONDS / 4);
    this.source.connect(this.gain).connect(output);
    this.source.start(0, this.options.from);
  }

  setVolume(volume: number): void {
    this.volume = volume;
    this.gain?.gain.setTargetAtTime(volume, this.gain.context.currentTime, FADE_SECONDS / 4);
  }

  stop(): void {
    this.onStop();
    const { source, gain } = this;
    if (!source || !gain) return;
    const { currentTime: now, state } = source.context;
    // In a suspended context it would fade only when that resumes.
    if (state !== 'running') {
      source.stop();
      return;
    }
    const fade = this.options.isLoop ? MUSIC_FADE_SECONDS : FADE_SECONDS;
    gain.gain.setTargetAtTime(0, now, fade / 4);
    source.stop(now + fade);
  }
}

/** During a call the device refuses to play. The next touch tries again. */
function tellSilence(error: unknown): void {
  hostConsole.warn('The device plays no sound now', error);
}

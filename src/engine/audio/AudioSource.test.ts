import { beforeEach, expect, test, vi } from 'vitest';
import { Director } from '../scene/Director';
import { Node } from '../scene/Node';
import { AudioClip } from './AudioClip';
import { AudioSource } from './AudioSource';
import { AudioSystem } from './AudioSystem';
import { SilentSpeaker } from './SilentSpeaker';
import type { VoiceOptions } from './Speaker';

let heard: string[];
let source: AudioSource;

beforeEach(() => {
  heard = [];
  AudioSystem.speaker = {
    decode: new SilentSpeaker().decode,
    play: (sound, { from, volume }: VoiceOptions) => {
      heard.push(`${sound.duration} from ${from} at ${volume}`);
      return { setVolume: (value) => heard.push(`volume ${value}`), stop: () => heard.push('stop') };
    },
  };
  const node = new Node();
  source = node.addComponent(AudioSource);
  Director.ins.root.addChildLast(node);
});

const clip = (duration: number) => new AudioClip({ duration, content: null });
const step = (seconds: number) => Director.ins.step(seconds);

test('a clip can pause, goes on and reports its end; a looping one starts again', () => {
  const ended = vi.fn();
  source.on(AudioSource.ENDED, null, ended);
  source.clip = clip(2);
  source.play();
  step(0.5);
  source.pause();
  step(9);
  source.play();
  source.volume = 0.5;
  expect(heard).toEqual(['2 from 0 at 1', 'stop', '2 from 0.5 at 1', 'volume 0.5']);
  step(1.5);
  expect([source.playing, source.currentTime, ended.mock.calls.length]).toEqual([false, 0, 1]);

  source.loop = true;
  source.play();
  step(2.5);
  expect([source.playing, source.currentTime, ended.mock.calls.length]).toEqual([true, 0.5, 1]);
});

test('one-shot sounds play together, and paused ones go on', () => {
  source.playOneShot(clip(1), 0.5);
  source.playOneShot(clip(3));
  step(1);
  source.pause();
  source.play();
  expect(heard).toEqual(['1 from 0 at 0.5', '3 from 0 at 1', 'stop', '3 from 1 at 1']);
});

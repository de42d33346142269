import { beforeEach, expect, test, vi } from 'vitest';
import type { Asset } from '#engine/assets/Asset';
import type { AssetBundle } from '#engine/assets/AssetBundle';
import { AssetManager } from '#engine/assets/AssetManager';
import type { Done } from '#engine/assets/Downloader';
import { AudioClip } from '#engine/audio/AudioClip';
import { HostStorage } from '#engine/host/HostStorage';
import { OutageError } from '#engine/host/OutageError';
import { Director } from '#engine/scene/Director';
import { Node } from '#engine/scene/Node';
import { App } from '../App';
import { StorageMgr } from '../device/StorageMgr';
import { GameConfig } from '../launch/GameConfig';
import { TimerComp } from '../launch/TimerComp';
import { Loader } from '../loader/Loader';
import { LoaderConfig } from '../loader/LoaderConfig';
import { AudioEffectPool } from './AudioEffectPool';
import { AudioMgr } from './AudioMgr';
import { MusicPlayer } from './MusicPlayer';

const SOUNDS = ['hit', 'a', 'b', 'c', 'city', 'guild', 'war'];

/** A bundle of sounds, one second long, that are loaded when the test says so. */
class SoundBundle implements AssetBundle {
  readonly name = 'sounds';
  readonly deps = [];
  readonly paths = SOUNDS;
  readonly asked: string[] = [];
  private readonly waiting = new Map<string, Done<Asset>>();
  releaseAll(): void {}

  load(path: string, _type: unknown, done: Done<Asset>): void {
    this.asked.push(path);
    this.waiting.set(path, done);
  }

  async answer(path: string, isThere = true, error = new Error(`no ${path}`)): Promise<void> {
    const clip = new AudioClip({ duration: 1, content: null });
    this.waiting.get(path)?.(isThere ? null : error, isThere ? clip : undefined);
    await vi.waitFor(() => {});
  }
}

let bundle: SoundBundle;
let node: Node;

beforeEach(() => {
  bundle = new SoundBundle();
  AssetManager.addBundle(bundle);
  App.loader = new Loader();
  App.storage = new StorageMgr();
  LoaderConfig.Init([{ bundleName: 'sounds', assets: SOUNDS }], new GameConfig({}));
  node = new Node('sound');
  node.addComponent(TimerComp);
  Director.ins.root.addChildLast(node);
});

test('effects play together up to a limit; when one ends, its player is used for the next', async () => {
  const effects = new AudioEffectPool(node);
  const onEnd = vi.fn();
  const first = effects.playEffect('hit', onEnd) as number;
  await bundle.answer('hit');
  for (let i = 1; i < effects.MAX_EFFECTS; i++) effects.playEffect('hit');
  expect([effects.playEffect('hit'), effects.effects.size]).toEqual([undefined, effects.MAX_EFFECTS]);
  effects.put(first);
  expect([onEnd.mock.calls.length, effects.pool.length]).toEqual([1, 1]);
  expect(effects.playEffect('hit')).toBeGreaterThan(first);
  expect(effects.pool.length).toBe(0);

  Director.ins.step(1.01);
  expect([effects.effects.size, effects.pool.length]).toEqual([0, effects.MAX_EFFECTS]);
  effects.switch = false;
  effects.playEffect('hit', onEnd);
  Director.ins.step(0.01);
  expect([effects.effects.size, onEnd.mock.calls.length]).toEqual([0, 2]);
});

test.each<[string, (effects: AudioEffectPool) => void]>([
  ['switched off', (effects) => Object.assign(effects, { switch: false })],
  ['paused', (effects) => effects.pause()],
])('an effect that is loaded when the sound has been %s is not heard, but ends', async (_, silence) => {
  const effects = new AudioEffectPool(node);
  const onEnd = vi.fn();
  effects.playEffect('hit', onEnd);
  silence(effects);
  await bundle.answer('hit');
  expect([onEnd.mock.calls.length, effects.effects.size]).toEqual([1, 0]);
});

test('a new sound is heard among many equal ones', async () => {
  const effects = new AudioEffectPool(node);
  for (let i = 0; i < effects.MAX_EFFECTS; i++) effects.playEffect('hit');
  await bundle.answer('hit');
  for (let i = effects.effects.size; i < effects.MAX_EFFECTS; i++) effects.playEffect('hit');
  expect([effects.playEffect('hit'), effects.playEffect('a')]).toEqual([undefined, expect.any(Number)]);
});

test('the numbers of effects begin again at 2', () => {
  const effects = new AudioEffectPool(node);
  let last = 0;
  while (last < 800000) last = effects.getAeId();
  expect(effects.getAeId()).toBe(2);
});

test.each([true, false])(
  'of three pieces of music that are requested at once the last is played (the first arrives: %s)',
  async (isThere) => {
    const music = node.addComponent(MusicPlayer);
    for (const piece of ['a', 'b', 'c']) void music.load(piece);
    await bundle.answer('a', isThere);
    await bundle.answer('c');
    expect([bundle.asked, music.clip?.name, music.playing]).toEqual([['a', 'c'], 'c', true]);
    expect([...music.getPCMDataByRate(new Float32Array([0, 1, 2, 3]), 2)]).toEqual([0, 2]);
  },
);

test('when a scene closes its music ends, and after a battle the music of the open scene goes on', async () => {
  const audio = node.addComponent(AudioMgr).load();
  const heard = () => node.getComponent(MusicPlayer)?.clip?.name;
  audio.playBGM('city');
  await bundle.answer('city');
  Director.ins.step(0.25);
  audio.playBGM('guild');
  await bundle.answer('guild');
  audio.playMusicLoop('war');
  await bundle.answer('war');
  expect(heard()).toBe('war');
  audio.stopBGM('guild');
  expect(heard()).toBe('war');
  audio.resumeBGM();
  await vi.waitFor(() => expect(heard()).toBe('city'));
  expect(node.getComponent(MusicPlayer)?.currentTime).toBe(0.25);
  audio.stopMusic();
  expect(heard()).toBeUndefined();
});

test('music that a bad line kept away is played when it arrives', async () => {
  const warn = vi.spyOn(App.log, 'warn').mockImplementation(() => {});
  const audio = node.addComponent(AudioMgr).load();
  audio.playBGM('city');
  // The first request is sent twice, and another one follows after a pause.
  for (let i = 0; i < 2; i++) await bundle.answer('city', false, new OutageError('502'));
  Director.ins.step(1.1);
  await vi.waitUntil(() => bundle.asked.length === 3);
  await bundle.answer('city');
  expect(node.getComponent(MusicPlayer)?.clip?.name).toBe('city');
  warn.mockRestore();
});

test('volumes and switches are stored for the device, not for the player', () => {
  App.storage.setUser('77');
  const audio = node.addComponent(AudioMgr).load();
  expect([audio.volumeMusic, audio.switchEffect]).toEqual([0.7, true]);
  audio.volumeMusic = 0.2;
  audio.switchEffect = false;
  expect(HostStorage.get(AudioMgr.SETTINGS_KEY)).toContain('"volume_music":0.2');
  const again = new Node().addComponent(AudioMgr).load();
  expect([again.volumeMusic, again.switchEffect, again.playEffect('hit')]).toEqual([0.2, false, undefined]);

  HostStorage.set(AudioMgr.SETTINGS_KEY, '{"volume_music":null,"volume_effect":"loud","switch_music":false}');
  const damaged = again.load();
  expect([damaged.volumeMusic, damaged.volumeEffect, damaged.switchMusic]).toEqual([0.7, 1, false]);
});

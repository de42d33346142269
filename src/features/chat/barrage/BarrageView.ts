import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ClientChannelType } from '../ClientChannelType';
import type { ChatEntry } from '../records';
import { BarrageMgr } from './BarrageMgr';
import { BarrageTrack } from './BarrageTrack';

declare module '#model/openView' {
  interface Views {
    BarrageView: typeof BarrageView;
  }
}

const TRACK_HEIGHT = 50;
const MAX_WAITING = 20;
const RETRY_FRAMES = 2;

const BarrageViewH = bind(CBaseView, {}, { w: 720, h: 3 * TRACK_HEIGHT });

/** Lanes in which players' lines fly from right to left; as many as its height holds. */
@component('BarrageView')
export class BarrageView extends BarrageViewH {
  channelTypes: readonly number[] = [ClientChannelType.WORLD, ClientChannelType.CORPS];
  /** How many bullets fly at once. */
  barrageLimit = 6;
  private tracks: BarrageTrack[] = [];
  private waiting: ChatEntry[] = [];

  override onInit(): void {
    const count = Math.floor(this.h / TRACK_HEIGHT);
    const yOf = (index: number) => this.h / 2 - (index + 0.5) * TRACK_HEIGHT;
    this.tracks = Array.from({ length: count }, (_, index) => new BarrageTrack(this.node, yOf(index)));
  }

  override regView(): void {
    this.regViewFun(BarrageMgr.ins, BarrageMgr.BARRAGE_UPDATE_CHATMSG, this.onChat);
  }

  override onShow(): void {
    this.alpha = 1;
    BarrageMgr.ins.barrages.add(this);
  }

  override onHide(): void {
    BarrageMgr.ins.barrages.delete(this);
    this.waiting = [];
    for (const track of this.tracks) track.clear();
  }

  /** The line waits for a free lane. One that then finds too many bullets is dropped. */
  addBarrage(entry: ChatEntry): void {
    if (this.tracks.length === 0 || this.waiting.length >= MAX_WAITING) return;
    this.waiting.push(entry);
    this.launchWaiting();
  }

  private onChat(_type: string, [entry]: ChatEntry[] = []): void {
    if (!entry || entry.isPost || (entry.source.postId ?? 0) > 0) return;
    if (this.channelTypes.includes(entry.source.channel)) this.addBarrage(entry);
  }

  private launchWaiting(): void {
    for (let entry = this.waiting[0]; entry; entry = this.waiting[0]) {
      const track = this.tracks.find((each) => !each.checkFull());
      if (!track) {
        this.timer.frameOnce(RETRY_FRAMES, this, this.launchWaiting);
        return;
      }
      this.waiting.shift();
      const count = this.tracks.reduce((sum, each) => sum + each.count, 0);
      if (count < this.barrageLimit && !BarrageMgr.ins.isBlock(entry.source.id ?? 0)) track.addBullet(entry);
    }
  }
}

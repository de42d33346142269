import { component } from '#engine/scene/ClassRegistry';
import { PostMgr } from '#features/notice/PostMgr';
import type { Notice } from '#features/notice/records';
import { App } from '#framework/App';
import { PlayerHead } from '#model/player/view/PlayerHead';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, label, richText, view } from '#ui/layout/pieces';
import { GuardModule } from '../GuardModule';
import { GuardMsg } from '../GuardMsg';

const FADE_MS = 500;
const READ_MS = 5000;

const GuardSkillPostViewH = bind(
  CBaseView,
  {
    stripBox: backed(
      box(
        { x: 0, y: 0, w: 440, h: 104, alpha: 0, visible: false },
        {
          headView: view(() => PlayerHead, { x: -164, y: 0, scale: 0.75 }),
          nameTF: label('', { x: -108, y: 28, w: 312, align: 'left', color: Look.gold }),
          descHtml: richText('', { x: -108, y: -16, w: 312, anchorX: 0, size: TypeSize.small, color: Look.paper }),
        },
      ),
      LookPicture.plate,
    ),
  },
  { w: 440, h: 104 },
);

interface Killer {
  id: number | string;
  name: string;
  icon: number;
  frame: number;
}

/** Tells who has beaten whom on the road, one after another, the latest first. */
@component('GuardSkillPostView')
export class GuardSkillPostView extends GuardSkillPostViewH {
  private waiting: Notice[] = [];
  private isPlaying = false;

  override regView(): void {
    this.regViewFun(GuardModule.ins, GuardMsg.GUARD_SKILL_POST, this.add);
  }

  override onHide(): void {
    App.Tween.clearAll(this.stripBox);
    this.stripBox.alpha = 0;
    this.stripBox.visible = false;
    this.waiting = [];
    this.isPlaying = false;
  }

  /** What happens while the road is out of sight is never told. */
  private add(_type: string, notices: Notice[] = []): void {
    if (!this.node.activeInHierarchy) return;
    this.waiting.push(...notices);
    if (!this.isPlaying) this.playNext();
  }

  private playNext(): void {
    const notice = this.waiting.pop();
    this.isPlaying = this.stripBox.visible = !!notice;
    if (!notice) return;
    const { content } = notice;
    const [killer] = (content?.['player'] ?? []) as Killer[];
    this.headView.setData(killer?.id ?? 0, killer?.icon ?? 0, killer?.frame ?? 0);
    this.nameTF.text = killer?.name ?? '';
    this.descHtml.text = PostMgr.ins.getDataFromPost(`${notice.id}`, content ?? {}, true);
    App.Tween.to(this.stripBox, { alpha: 1 }, FADE_MS, null, () => this.timer.once(READ_MS, this, this.leave));
  }

  private leave(): void {
    App.Tween.to(this.stripBox, { alpha: 0 }, FADE_MS, null, () => this.playNext());
  }
}

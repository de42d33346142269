import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image } from '#ui/layout/pieces';
import { BoundaryModule } from '../BoundaryModule';

const BoundaryVoiceBtnH = bind(CBaseView, { iconImg: image('icon_realm_voice', { w: 56, h: 56 }) }, { w: 72, h: 72 });

/** Plays the voice of the present realm. */
@component('BoundaryVoiceBtn')
export class BoundaryVoiceBtn extends BoundaryVoiceBtnH {
  private voiceId: number | undefined;

  override onShow(): void {
    this.addClick(this, this.play);
  }

  play(): void {
    const voice = BoundaryModule.ins.currentBoundaryConfig?.effect;
    App.audio.putEffect(this.voiceId);
    this.voiceId = voice ? App.audio.playEffect(voice) : undefined;
  }
}

import { BossPortrait } from '#battle/view/hud/preview/BossPortrait';
import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { PetDungeonEventConfigLO } from '#tables/petDungeon/PetDungeonEventConfigLO';
import { defineClip } from '#ui/animation/clips';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { animated, box, image, label } from '#ui/layout/pieces';
import { BoxState, PetDungeonMonsterBuffManager, PetDungeonMonsterManager } from '../events/fightEvents';
import { type EventId, PetDungeonEventType as Type } from '../PetDungeonEventType';
import { PetDungeonModule } from '../PetDungeonModule';

const [CLOSED_BOX, OPEN_BOX] = ['img_cwfb_gxhd_bx', 'img_cwfb_gxhd_bx02'];
const [ARRIVE, HOVER] = ['petDungeonBoxArrives', 'petDungeonSignHovers'];
const ARRIVE_SECONDS = 0.6;
/** The boss is large, and stands further away, clear of the hero's spear. */
const BOSS_X = 72;

defineClip(ARRIVE, {
  tracks: {
    '': {
      '+y': [
        [0, 220],
        [0.36, 0, 'quadIn'],
        [0.46, 28, 'quadOut'],
        [ARRIVE_SECONDS, 0, 'quadIn'],
      ],
    },
  },
});

defineClip(HOVER, {
  duration: 1.6,
  wrapMode: 'loop',
  tracks: {
    '': {
      '+y': [
        [0, 0],
        [0.8, 8, 'sineInOut'],
        [1.6, 0, 'sineInOut'],
      ],
    },
  },
});

/** What stands beside the way. The names are those of the second field of an event's `params`. */
enum PetDungeonEventUiType {
  IMAGE_OR_MONSTER = 'IMAGE_OR_MONSTER',
  MONSTER_BUFF = 'MONSTER_BUFF',
  BOX = 'BOX',
}

/** Tells from afar what the pet is coming to. */
const SIGNS: Readonly<Record<string, readonly [text: string, glow: string]>> = {
  [Type.BOX]: ['宝箱', 'cavern_glow_gold'],
  [Type.REWARD]: ['奇遇', 'cavern_glow_gold'],
  [Type.TREATMENT]: ['疗伤', 'petdungeon_glow_jade'],
  [Type.BUFF]: ['神通', 'petdungeon_glow_blue'],
  [Type.MONSTER]: ['拦路', 'cavern_glow_red'],
  [Type.MONSTER_BUFF]: ['守宝', 'cavern_glow_red'],
  [Type.BOSS]: ['首领', 'cavern_glow_red'],
};

const EventMarkerH = bind(
  CBaseView,
  {
    glowImg: image('', { x: 0, y: 8, w: 240, h: 120 }),
    boxImg: animated(image('', { x: 0, y: 0 }), ARRIVE),
    monsterBox: box({ x: 0, y: 0 }),
    signBox: animated(
      box(
        { x: 0, y: 264 },
        {
          signImg: image('', { x: 0, y: 24, w: 88, h: 88 }),
          signTF: label('', { ...ON_PICTURE, x: 0, y: -32, size: TypeSize.large }),
        },
      ),
      HOVER,
    ),
  },
  { w: 0, h: 0 },
);

/** Nothing for an event that is met in passing. */
export function markerKindOf(eventId: EventId | undefined): PetDungeonEventUiType | undefined {
  if (eventId === Type.BOSS) return PetDungeonEventUiType.MONSTER_BUFF;
  const row = PetDungeonEventConfigLO.get(eventId ?? 0);
  if (row?.eventType === Type.MONSTER || row?.eventType === Type.MONSTER_BUFF)
    return PetDungeonEventUiType.MONSTER_BUFF;
  const named = row?.params.split(',')[1];
  if (named) return Object.values(PetDungeonEventUiType).find((kind) => kind === named);
  return row?.resourecs ? PetDungeonEventUiType.IMAGE_OR_MONSTER : undefined;
}

/** An event beside the way: a thing, a person, or an enemy who may leave a box. */
@component('EventMarker')
export class EventMarker extends EventMarkerH {
  private portrait!: BossPortrait;

  override onInit(): void {
    this.portrait = new BossPortrait(this.monsterBox);
    this.boxImg.node.anchor(0.5, 0);
  }

  override onShow(): void {
    this.signBox.getComponent(Animation)?.play();
  }

  /** `isAhead`: the pet has not dealt with it yet. */
  setData(eventId: EventId, isAhead: boolean): void {
    const row = PetDungeonEventConfigLO.get(eventId);
    const type = row?.eventType ?? eventId;
    this.monsterBox.x = this.glowImg.x = this.signBox.x = type === Type.BOSS ? BOSS_X : 0;
    this.showSign(isAhead ? `${type}` : undefined);
    const kind = markerKindOf(eventId);
    if (kind === PetDungeonEventUiType.MONSTER_BUFF) this.showEnemy(isAhead, type === Type.MONSTER_BUFF);
    else if (kind === PetDungeonEventUiType.BOX) this.showPicture(isAhead ? CLOSED_BOX : OPEN_BOX);
    else if (RoleSkinLO.has(row?.resourecs ?? 0)) {
      this.showPicture('');
      this.portrait.showSkin(row?.resourecs ?? '');
    } else this.showPicture(row?.resourecs ?? '');
  }

  /** Takes the beaten enemy off the way. */
  async playHideMonster(): Promise<void> {
    this.showPicture('');
    this.showSign(undefined);
  }

  /** The beaten enemy leaves a box. Settles when it has come to rest, whether or not anybody sees it. */
  playBoxAni(): Promise<void> {
    this.showPicture(CLOSED_BOX);
    this.showSign(Type.BOX);
    this.boxImg.getComponent(Animation)?.play();
    return new Promise((resolve) => this.timer.once(1000 * ARRIVE_SECONDS, resolve, () => resolve()));
  }

  async playBoxOpenState(): Promise<void> {
    this.showPicture(OPEN_BOX);
    this.showSign(undefined);
  }

  private showEnemy(isAhead: boolean, hasBox: boolean): void {
    const event = PetDungeonModule.ins.run.currentEvent;
    const state = event instanceof PetDungeonMonsterBuffManager ? event.state : BoxState.GUARDED;
    if (!isAhead) this.showPicture(hasBox ? OPEN_BOX : '');
    else if (state !== BoxState.GUARDED) {
      this.showPicture(state === BoxState.OPEN ? OPEN_BOX : CLOSED_BOX);
      this.showSign(Type.BOX);
    } else {
      this.showPicture('');
      if (event instanceof PetDungeonMonsterManager) void this.portrait.showMonster(event.monsterId);
    }
  }

  private showSign(type: string | undefined): void {
    const [text, glow] = SIGNS[type ?? ''] ?? [];
    this.signBox.visible = this.glowImg.visible = !!text;
    this.signTF.text = text ?? '';
    this.signImg.skin = text ? `petdungeon_sign_${type?.toLowerCase()}` : '';
    this.glowImg.skin = glow ?? '';
  }

  private showPicture(name: string): void {
    this.portrait.hide();
    this.boxImg.getComponent(Animation)?.stop();
    this.boxImg.y = 0;
    this.boxImg.skin = name;
    this.boxImg.visible = !!name;
  }
}

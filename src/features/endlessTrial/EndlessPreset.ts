import { TimerMgr } from '#framework/time/TimerMgr';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { storedJson } from '#model/clientData/storedJson';
import { EndlessChallengeState, type EndlessModule } from './EndlessModule';
import { EndlessMsg } from './EndlessMsg';
import { EndlessNetCmd } from './EndlessNetCmd';
import type { EndlessPresetMap } from './records';
import { nextReset } from './tiers';

/** Client value: the preset as JSON. */
const KEY = 'endless_preset_vo';

export const PRIORITIES = [1, 2, 3, 4, 5];

/** The buffs that the player prefers. While `isAuto`, the server makes the choices by them. */
export class EndlessPreset {
  private autoUntil = 0;

  constructor(private readonly model: EndlessModule) {}

  /** Whether the server chooses. Every climb begins without that, also one that begins while the line is down. */
  get isAutoPreset(): boolean {
    return TimerMgr.time < this.autoUntil;
  }

  get presetVo(): EndlessPresetMap {
    return (storedJson(KEY) as EndlessPresetMap | undefined) ?? {};
  }

  /** Without a buff the priority is free again. */
  choose(priority: number, buffId?: number): void {
    const next = withChoice(this.presetVo, priority, buffId);
    const isEmpty = Object.keys(next).length === 0;
    ClientDataModule.ins.setValue(KEY, isEmpty ? null : JSON.stringify(next));
    if (this.isAutoPreset) EndlessNetCmd.ins.netSelectPresets(next);
  }

  /** Switches the choice by the preset on or off. Switched on, it makes the choices that wait at once. */
  updateAutoPreset(): void {
    if (this.isAutoPreset) this.setAuto(false);
    else {
      EndlessNetCmd.ins.netSelectPresets(this.presetVo, () => {
        this.setAuto(true);
        const state = this.model.challengeBtnState();
        if (state === EndlessChallengeState.CHOOSE_BUFF || state === EndlessChallengeState.CHOOSE_BUFF_AT_BACK_LEVEL) {
          EndlessNetCmd.ins.oneKeySelect();
        }
      });
    }
  }

  setAuto(isAuto: boolean): void {
    this.autoUntil = isAuto ? nextReset() : 0;
    this.model.updateModel(EndlessMsg.ENDLESS_PRESET_UPDATE);
  }
}

/** A buff has one priority at most: the priority that it leaves gets the buff that it replaces. */
export function withChoice(preset: EndlessPresetMap, priority: number, buffId?: number): EndlessPresetMap {
  const replaced = preset[priority];
  const others = Object.entries(preset)
    .filter(([place]) => Number(place) !== priority)
    .map(([place, held]) => [place, held === buffId ? replaced : held]);
  return Object.fromEntries([...others, [priority, buffId]].filter(([, held]) => held !== undefined));
}

import { App } from '#framework/App';
import { Enum } from '#framework/core/Enum';
import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import { onReset } from '#framework/modules/singletons';
import { LineupNetCmd } from './LineupNetCmd';
import type { LineupPreset, LineupPresetClass } from './LineupPreset';
import { DEFAULT_LINEUP_NUM, presetRowOf } from './LineupPresetMiddleware';
import { LineupTabType } from './LineupTabType';
import { LineupScene } from './view/LineupScene';

const LONGEST_WAIT_MS = 8000;

/** Opens the lineup editor for a mode, and tells the server which lineups the mode uses. */
export class LineupUtil {
  static readonly TAB_NAMES: Readonly<Record<LineupTabType, string>> = {
    MAIN_MA: '功法',
    AUX_MA: '辅助',
    PET: '侠客',
    IMMORTAL: '仙缘',
    WEAPON: '暗器',
  };
  private static readonly _cache = new Map<LineupPresetClass, LineupPreset>();

  static {
    onReset(() => LineupUtil._cache.clear());
  }

  /**
   * Settles when the editor has closed, however that came, and the server knows which lineups the mode uses.
   * `properties` stay on the preset for later openings.
   */
  static async openLineup(cls: LineupPresetClass, properties?: Partial<LineupPreset>): Promise<void> {
    if ('ins' in cls) {
      App.log.error('LineupUtil.openLineup：使用此方法请勿使用单例');
      return;
    }
    await LineupScene.openUI(Object.assign(LineupUtil.presetOf(cls), properties));
    await LineupUtil.syncLineupConfig(cls);
  }

  /** Tells the server of as many lineups as the table says, whatever the preset shows. Settles also without an answer. */
  static syncLineupConfig(mode: Enum | LineupPresetClass): Promise<void> {
    const { name } = mode instanceof Enum ? mode : LineupUtil.presetOf(mode).lineupType;
    const numbers = LineupUtil.numbersUpTo(presetRowOf(name)?.lineupNum ?? DEFAULT_LINEUP_NUM);
    const answer = new Promise<void>((resolve) => LineupNetCmd.ins.deployChoice(name, numbers, resolve));
    return Promise.race([answer, TimeWaitFor.WaitForMS(LONGEST_WAIT_MS)]);
  }

  static getCache(cls: LineupPresetClass): LineupPreset | undefined {
    return LineupUtil._cache.get(cls);
  }

  static getTabs(excludes: readonly string[] = []): LineupTabType[] {
    return Object.values(LineupTabType).filter((kind) => !excludes.includes(kind));
  }

  static numbersUpTo(count: number): number[] {
    return Array.from({ length: count }, (_, index) => index + 1);
  }

  private static presetOf(cls: LineupPresetClass): LineupPreset {
    const preset = LineupUtil.getCache(cls) ?? new cls();
    LineupUtil._cache.set(cls, preset);
    return preset;
  }
}

import { GameScreen } from '#engine/camera/GameScreen';
import { App } from '#framework/App';
import { ClientDataModule } from '../clientData/ClientDataModule';
import { storedJson } from '../clientData/storedJson';

/** The player's switches. They are stored in one list with the image qualities, so no two may have the same text. */
export const SettingFlag = {
  /** 60 frames per second instead of 30. */
  FRAME: 'FRAME',
  /** At most 30 frames per second. */
  POWER: 'POWER',
  /** The screen shakes with heavy blows. */
  SHAKE: 'SHAKE',
  /** The screen sleeps after a while without a touch. */
  SAVING: 'SAVING',
} as const;

export const ImageQuality = { LOW: 'LOW', MIDDLE: 'MIDDLE', HIGH: 'HIGH' } as const;

const SHARPNESS: Readonly<Record<string, number>> = { LOW: 0.6, MIDDLE: 0.8, HIGH: 1 };

export type SettingFlagValue = (typeof SettingFlag)[keyof typeof SettingFlag];
export type ImageQualityValue = (typeof ImageQuality)[keyof typeof ImageQuality];

interface SettingsRecord {
  imageQuality: ImageQualityValue;
  selectTypes: SettingFlagValue[];
}

const createDefaults = (): SettingsRecord => ({
  imageQuality: ImageQuality.HIGH,
  selectTypes: [SettingFlag.FRAME, SettingFlag.SHAKE, SettingFlag.SAVING],
});

/** The player's settings. The server keeps them, so that they are the same on every device. */
export class LocalSettings {
  static readonly KEY = 'LOCAL_SETTINGS';
  private static _data = createDefaults();

  /** Reads the settings from the server. A damaged record counts as none. */
  static init(): void {
    if (!ClientDataModule.ins.getValue(LocalSettings.KEY)) return;
    const stored = (storedJson(LocalSettings.KEY) ?? {}) as Partial<SettingsRecord>;
    LocalSettings._data = createDefaults();
    if (stored.imageQuality) LocalSettings._data.imageQuality = stored.imageQuality;
    if (Array.isArray(stored.selectTypes)) LocalSettings._data.selectTypes = stored.selectTypes;
    LocalSettings.setImageQuality(LocalSettings._data.imageQuality);
  }

  static save(): void {
    ClientDataModule.ins.setValue(LocalSettings.KEY, JSON.stringify(LocalSettings._data));
  }

  static setImageQuality(quality: ImageQualityValue): void {
    LocalSettings._data.imageQuality = quality;
    GameScreen.sharpness = SHARPNESS[quality] ?? 1;
  }

  static setFlag(flag: SettingFlagValue, isOn: boolean): void {
    if (!isOn) LocalSettings.removeFlag(flag);
    else if (!LocalSettings._data.selectTypes.includes(flag)) LocalSettings._data.selectTypes.push(flag);
  }

  static removeFlag(flag: SettingFlagValue): void {
    LocalSettings._data.selectTypes = LocalSettings._data.selectTypes.filter((each) => each !== flag);
  }

  /** Whether a switch is on, or whether this is the chosen image quality. */
  static hasFlag(value: SettingFlagValue | ImageQualityValue): boolean {
    const { imageQuality, selectTypes } = LocalSettings._data;
    return value === imageQuality || selectTypes.includes(value as SettingFlagValue);
  }

  static get isFastFrame(): boolean {
    return LocalSettings.hasFlag(SettingFlag.FRAME) && !LocalSettings.hasFlag(SettingFlag.POWER);
  }

  /** Volume of the music, 0 to 1. */
  static get music(): number {
    return App.audio.volumeMusic;
  }

  /** Volume of the sound effects, 0 to 1. */
  static get sound(): number {
    return App.audio.volumeEffect;
  }

  static reset(): void {
    LocalSettings._data = createDefaults();
  }
}

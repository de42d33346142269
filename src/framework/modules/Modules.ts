/**
 * The feature models by name, for `ModuleMgr.find`. Each feature adds its own:
 *     declare module '#framework/modules/Modules' { interface Modules { GuildModule: GuildModule } }
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface Modules {}

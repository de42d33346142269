import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { GemstoneModuleIdx as Idx } from '#net/protocol/GemstoneModuleIdx';
import type { GemstoneCommands } from './records';

const LOCK = { timeoutMs: 2000 };

/** The requests of the gemstones. */
export class GemstoneFacade extends BaseNetModule<GemstoneCommands> {
  static override readonly moduleId = Idx.MODULE;
  /** For all that makes gems or uses them up. The result comes up over the button. */
  private readonly gemLock = new RequestLock({ ...LOCK, changesButton: true });
  private readonly slotLock = new RequestLock(LOCK);
  /** The button that activates a style raises it next. */
  private readonly styleLock = new RequestLock({ ...LOCK, changesButton: true });

  /** Gems are on their way into slots or out of them. */
  get isInlaying(): boolean {
    return this.slotLock.isLocked;
  }

  readonly netInlay = this.command(Idx.INLAY, ['slotMap'], this.slotLock);
  readonly netSingleInlay = this.command(Idx.SINGLE_INLAY, ['maId', 'slot', 'inlayGemId'], this.slotLock);
  readonly netTypeUnload = this.command(Idx.TYPE_UNLOAD, ['maId'], this.slotLock);
  readonly netUnload = this.command(Idx.UNLOAD, ['maId', 'slot'], this.slotLock);
  readonly netSynthesis = this.command(Idx.SYNTHESIS, ['baseId', 'count'], this.gemLock);
  readonly netLevelUp = this.command(Idx.LEVEL_UP, ['gemstoneId', 'num'], this.gemLock);
  readonly netDoubleAttrSynthesis = this.command(Idx.DOUBLE_ATTR_SYNTHESIS, ['baseId', 'gemstoneIds'], this.gemLock);
  readonly netDecomposeGemstone = this.command(Idx.DECOMPOSE, ['gemstoneIds'], this.gemLock);
  readonly netGemstoneTransform = this.command(
    Idx.GEMSTONE_TRANSFORM,
    ['gemstoneId', 'targetBaseId', 'amount'],
    this.gemLock,
  );
  readonly netStyleUnlock = this.command(Idx.STYLE_UNLOCK, ['maId', 'baseId'], this.styleLock);
  readonly netStyleLevelUp = this.command(Idx.STYLE_LEVEL_UP, ['maId'], this.styleLock);
  readonly netStyleReset = this.command(Idx.STYLE_RESET, ['maId'], this.styleLock);
  readonly netSelectStyle = this.command(Idx.SELECT_STYLE, ['maId', 'styleId'], this.styleLock);
}

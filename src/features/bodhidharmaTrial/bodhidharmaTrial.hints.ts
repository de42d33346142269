import type { Hints } from '#test/hints';
import { DharmaModule } from './DharmaModule';

export const hints: Hints = { holdings: () => ({ bodhidharmaTrial: DharmaModule.ins.info }) };

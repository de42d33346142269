import { BarrageTips } from '#features/chat/barrage/BarrageTips';
import { prefabOf } from '#ui/layout/bind';
import type { Sample } from '../Sample';

export const sample: Sample = ({ root }) => void root.addChildLast(prefabOf(BarrageTips).instantiate());

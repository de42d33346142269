import { WealthGodView } from '#features/fortuneCat/view/WealthGodView';
import { createView } from '#ui/layout/bind';
import type { Sample } from '../Sample';
import { standIn } from '../standIn';

export const sample: Sample = async ({ root, login }) => {
  await login();
  standIn('InstallationModule', { isOpen: () => true, getIndexVoData: () => ({ isUnlock: () => true }) });
  root.addChildLast(createView(WealthGodView));
};

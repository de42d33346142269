import { App } from '#framework/App';
import KINDS from '#sandbox/tables/martialArts/MartialArtsConfigLO';
import GALLERY from '#sandbox/tables/martialArts/MartialArtsGalleryConfigLO';
import STARS from '#sandbox/tables/martialArts/MartialArtsStarConfigLO';
import QUALITIES from '#sandbox/tables/martialArts/MartialArtsStarQualityConfigLO';
import TYPES from '#sandbox/tables/martialArts/MartialArtsTypeConfigLO';
import VALUES from '#sandbox/tables/martialArts/MartialArtsValueConfigLO';
import { figure } from '#test/bench/figure';
import { median } from '#test/bench/median';
import { frames, startGui } from '#test/startGui';
import { useFunctions } from '#test/useFunctions';
import { useTables } from '#test/useTables';
import { createView } from '#ui/layout/bind';
import { MartialArtsHandbookView } from './view/MartialArtsHandbookView';

const COUNT = 150;

/** The sample kinds over and over, under new ids. */
function useManyKinds(): void {
  const originals = Array.from({ length: COUNT }, (_, index) => KINDS.records[index % KINDS.records.length]);
  const kinds = originals.map((kind, index) => ({ ...kind, id: index + 1 }));
  const stars = originals.map((kind, index) => ({
    ...STARS.records.find(({ baseId }) => baseId === kind?.id),
    id: index + 1,
    baseId: index + 1,
  }));
  useTables({ ...KINDS, records: kinds }, { ...STARS, records: stars }, QUALITIES, TYPES, GALLERY, VALUES);
}

function timed(work: () => void): number {
  const start = performance.now();
  work();
  return performance.now() - start;
}

figure('the handbook of 150 kinds, the slowest frame of its first build', { budget: 4 }, () => {
  startGui();
  useManyKinds();
  useFunctions();
  const build = () => {
    const view = createView(MartialArtsHandbookView);
    App.root.node.addChildLast(view);
    frames();
    const times = [timed(() => view.onUpdate()), ...Array.from({ length: COUNT }, () => timed(frames))];
    view.node.destroy();
    return times;
  };
  // Each frame counts with its median time, so that a pause of the machine doesn't make the figure.
  return () => {
    const builds = [build(), build(), build()];
    return Math.max(...(builds[0] ?? []).map((_, frame) => median(builds.map((times) => times[frame] ?? 0))));
  };
});

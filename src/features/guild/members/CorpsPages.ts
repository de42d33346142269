import { App } from '#framework/App';
import type { VList } from '#ui/list/VList';
import { CorpsNetCmd } from '../CorpsNetCmd';
import type { CorpsPage, CorpsSummary } from '../records';

const FADE_MS = 500;

/** Fills a list of guilds, a page whenever it has been read to its end: the strongest, or those of a name. */
export class CorpsPages {
  private rows: CorpsSummary[] = [];
  private name = '';
  /** Counts the searches: a page of an earlier one is dropped. */
  private turn = 0;

  constructor(private readonly list: VList) {
    list.loadHandler = (page) => this.load(page);
  }

  /** Without a name it is the ranking. */
  begin(name = ''): void {
    this.name = name;
    this.rows = [];
    this.turn++;
    this.list.clearLoader();
    this.list.clear();
    this.list.scrollTo(0);
    this.load(1);
  }

  private fadeIn(): void {
    const { node } = this.list;
    App.Tween.clearAll(node);
    node.alpha = 0;
    App.Tween.to(node, { alpha: 1 }, FADE_MS, 'linearNone');
  }

  private load(page: number): void {
    const { name, turn } = this;
    const onPage = ({ result, data }: CorpsPage) => {
      if (turn !== this.turn) return;
      this.rows = [...this.rows, ...(result ?? data ?? [])];
      this.list.array = this.rows;
      if (page === 1) this.fadeIn();
    };
    if (name) CorpsNetCmd.ins.search(page, name, onPage);
    else CorpsNetCmd.ins.getRanking(page, onPage);
  }
}

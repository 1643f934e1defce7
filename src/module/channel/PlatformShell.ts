import type { ReportEvent } from '../../core/tables/ReportEvent';
import type { BuyItem } from '../../net/wire/records';
import { PlatformData } from './PlatformData';
import { StorePrices } from './StorePrices';

/** What a shell calls the things that all of them are told or asked for. */
interface ShellNames {
  statistics: string;
  prices: string;
  score: string;
  userCenter: string;
  reports: { [Event in ReportEvent]?: string };
}

/** An app around the web page: it has the account, the store and the other apps of the device. */
export abstract class PlatformShell extends PlatformData {
  protected readonly prices = new StorePrices();
  private onShared: (() => void) | undefined;

  protected abstract readonly names: ShellNames;
  /** Hands something to the shell, which may not know it. */
  protected abstract tell(name: string, ...values: unknown[]): void;
  protected abstract roleInfo(): object;

  override init() {
    this.prices.request((products) => this.tell(this.names.prices, products));
  }

  override report(event: ReportEvent) {
    const name = this.names.reports[event];
    if (name) this.tell(name, this.roleInfo());
  }

  override GC_REPORT(report: unknown) {
    this.tell(this.names.statistics, report);
  }

  override getPrice(buy: BuyItem) {
    return this.prices.of(buy);
  }

  /** Shells open addresses of any kind, and players write some of them. */
  override openWindow(url: string) {
    if (/^https?:\/\//i.test(url)) this.tell('openWindow', url);
  }

  override openUserCenter() {
    this.tell(this.names.userCenter);
  }

  override jumpScore() {
    this.tell(this.names.score);
  }

  override fbShare(url: string, text: string, done: () => void) {
    this.onShared = done;
    this.tell('fbShare', url, text);
  }

  /** The shell says that the player has shared what he was to share. */
  protected shared() {
    const { onShared } = this;
    this.onShared = undefined;
    onShared?.();
  }
}

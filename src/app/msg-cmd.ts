import type { BaseApp } from './base-app';
import { GlobalConfig } from './config';
import type { WebAnswer } from './http-system';

const yes = 1;
const sendsAfterYes = 3;

/** One piece of work on records, storage or the native shell. A command object serves one `send`. */
export abstract class MsgCmd {
  /** Sends left before the player is asked. */
  repeatTimes = 0;
  /** Whether the player is asked to try again when a web request fails. */
  CanRetry = false;
  data: unknown;
  url = '';
  private sendRequest = () => {};

  constructor(readonly app: BaseApp) {}

  /** Path of the command's web request. */
  get api(): string {
    return '';
  }

  /** Does the work, as a rule before it returns; the promise only delivers the result. */
  abstract send(...args: unknown[]): Promise<unknown>;

  /** The body of a web request. */
  getRequest(): object {
    return {};
  }

  post(data: unknown): void {
    this.data = data;
    this.request(this.api, () => this.app.httpSystem.post(this.url, this.data, this.onResult));
  }

  get(query: string): void {
    this.request(this.api + query, () => this.app.httpSystem.get(this.url, this.onResult));
  }

  private request(path: string, send: () => void): void {
    this.url = GlobalConfig.API_URL + path;
    this.sendRequest = send;
    send();
  }

  readonly onResult = (answer: WebAnswer): void => {
    if ((answer?.error_code ?? null) === null) return;
    if (this.repeatTimes > 0) {
      this.repeatTimes -= 1;
      this.sendRequest();
    } else {
      this.onTimeOut();
    }
  };

  onTimeOut(): void {
    if (!this.CanRetry) return;
    this.app.alertSystem.show('网络好像有点问题，请重试', undefined, this, (answer) => {
      if (answer !== yes) return;
      this.repeatTimes = sendsAfterYes;
      this.sendRequest();
    });
  }
}

import type { BaseApp } from './base-app';

/** What the server sends, or says in its place when a request failed: then there is an `error_code`. */
export interface WebAnswer {
  error_code?: number | null;
  message?: unknown;
  [key: string]: unknown;
}

const failed = 99999;

/** Sends JSON to the game's web address and hands back the answer; a failure is an answer too. */
export class HttpSystem {
  sessionId = '';

  constructor(private readonly app: BaseApp) {}

  post(url: string, data: unknown, callback: (answer: WebAnswer) => void): void {
    void this.request(url, { method: 'POST', body: JSON.stringify(data) }).then(callback);
  }

  get(url: string, callback: (answer: WebAnswer) => void): void {
    void this.request(url, { method: 'GET' }).then(callback);
  }

  private async request(url: string, options: RequestInit): Promise<WebAnswer> {
    const headers: Record<string, string> = { 'content-type': 'application/json;charset=UTF-8' };
    if (!this.app.platformSystem.bridge) headers.sessionid = this.sessionId;
    let status = 0;
    try {
      const response = await fetch(url, { ...options, headers });
      status = response.status;
      if (response.ok) return JSON.parse(await response.text());
    } catch {
      // no line, or no JSON
    }
    return { error_code: failed, message: status };
  }
}

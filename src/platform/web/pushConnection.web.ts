import { Observers } from '../observers';
import type { PushMessage } from '../pushMessages.types';
import { requestJson } from './requestJson';

const TOKEN_KEY = 'lumaro.push.token';
const UNKNOWN_TOKEN = 4404;
const RETRY_DELAY = 1000;

/** The line on which the local backend delivers messages, as a push service does for phones. */
class PushConnection {
  readonly messages = new Observers<PushMessage>();
  readonly newTokens = new Observers<string>();
  private socket: WebSocket | null = null;
  private registration: Promise<string> | null = null;

  async token(): Promise<string> {
    const token = localStorage.getItem(TOKEN_KEY) ?? (await this.newToken());
    this.open(token);
    return token;
  }

  async forgetToken(): Promise<void> {
    const token = localStorage.getItem(TOKEN_KEY);
    if (token === null) return;
    localStorage.removeItem(TOKEN_KEY);
    this.socket?.close();
    this.socket = null;
    await requestJson('DELETE', `/push/tokens/${token}`);
  }

  /** Whoever asks meanwhile gets the same one. */
  private newToken(): Promise<string> {
    this.registration ??= this.register().finally(() => {
      this.registration = null;
    });
    return this.registration;
  }

  private async register(): Promise<string> {
    const { token } = await requestJson<{ token: string }>('POST', '/push/tokens', {});
    localStorage.setItem(TOKEN_KEY, token);
    return token;
  }

  private open(token: string): void {
    if (this.socket) return;
    const socket = new WebSocket(`/push?token=${encodeURIComponent(token)}`);
    this.socket = socket;
    socket.onmessage = ({ data }) => this.messages.notify(JSON.parse(data));
    socket.onclose = ({ code }) => {
      if (this.socket !== socket) return;
      this.socket = null;
      if (code === UNKNOWN_TOKEN) void this.replaceToken();
      else setTimeout(() => this.reopen(), RETRY_DELAY);
    };
  }

  private reopen(): void {
    const token = localStorage.getItem(TOKEN_KEY);
    if (token !== null) this.open(token);
  }

  private async replaceToken(): Promise<void> {
    localStorage.removeItem(TOKEN_KEY);
    this.newTokens.notify(await this.token());
  }
}

export const pushConnection = new PushConnection();

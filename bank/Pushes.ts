import type {Response} from 'express';
import type {PushMessage} from '../src/platform/push/types';

/** The phones' push service: it reaches every phone that is on, and keeps what none has got yet. */
export class Pushes {
  private readonly phones = new Set<Response>();
  private waiting: PushMessage[] = [];

  /** The answer stays open, and each message is a line of it. */
  connect(phone: Response): void {
    phone.writeHead(200, {'Content-Type': 'text/event-stream', 'Cache-Control': 'no-cache'});
    phone.flushHeaders();
    this.phones.add(phone);
    phone.on('close', () => this.phones.delete(phone));
    const messages = this.waiting;
    this.waiting = [];
    messages.forEach(message => this.send(message));
  }

  send(message: PushMessage): void {
    if (this.phones.size === 0) this.waiting.push(message);
    for (const phone of this.phones) phone.write(`data: ${JSON.stringify(message)}\n\n`);
  }
}

import type {Response} from 'express';
import {randomUUID} from 'node:crypto';
import type {PushMessage} from '../src/platform/push/types';

/** Plays the push service: sends messages to all connected phones, and keeps them while none is connected. */
export class Pushes {
  private readonly phones = new Set<Response>();
  private waiting: PushMessage[] = [];

  /** Server-sent events: the response stays open, and each message is written into it. */
  connect(phone: Response): void {
    phone.writeHead(200, {'Content-Type': 'text/event-stream', 'Cache-Control': 'no-cache'});
    phone.flushHeaders();
    this.phones.add(phone);
    phone.on('close', () => this.phones.delete(phone));
    for (const message of this.waiting) this.tell('kept', message);
    this.waiting = [];
  }

  send(message: PushMessage): void {
    const sent = {messageId: randomUUID(), ...message};
    if (this.phones.size === 0) this.waiting.push(sent);
    this.tell('message', sent);
  }

  /** Tells each phone that its push token has changed. */
  replaceTokens(): void {
    this.tell('newToken');
  }

  private tell(event: 'message' | 'kept' | 'newToken', data: PushMessage = {}): void {
    for (const phone of this.phones) phone.write(`event: ${event}\ndata: ${JSON.stringify(data)}\n\n`);
  }
}

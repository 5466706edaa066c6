import {randomBytes} from 'node:crypto';
import type {Applicant} from './Applicant';

export interface Session {
  id: string;
  /** The customer's user name; none while nobody is logged in. */
  username?: string;
  /** The password was right, the second factor is still missing. */
  temporary?: boolean;
  /** What a customer's device for one-time passwords has to answer next. */
  otpChallenge?: string;
  /** Set while somebody signs up or replaces a forgotten password. */
  applicant?: Applicant;
}

const COOKIE = 'SANDBOXSESSION';

/** The value of a cookie in a request's "Cookie" header. */
export const cookieIn = (cookies: string | undefined, wanted: string): string | undefined =>
  cookies
    ?.split(';')
    .map(part => part.trim().split('='))
    .find(([name]) => name === wanted)?.[1];

export class Sessions {
  private sessions = new Map<string, Session>();

  open(session: Partial<Session> = {}): Session {
    const opened = {...session, id: randomBytes(24).toString('hex')};
    this.sessions.set(opened.id, opened);
    return opened;
  }

  /** The session that a request's "Cookie" header names, if it still lives. */
  find(cookies?: string): Session | undefined {
    const id = cookieIn(cookies, COOKIE);
    return id ? this.sessions.get(id) : undefined;
  }

  /** The customer goes by another name now, wherever they are logged in. */
  rename(username: string, newUsername: string): void {
    for (const session of this.sessions.values())
      if (session.username === username) session.username = newUsername;
  }

  close(session: Session | undefined): void {
    if (session) this.sessions.delete(session.id);
  }

  /** Logs a customer out wherever they are, but for one session. */
  closeAllOf(username: string | undefined, except?: Session): void {
    for (const session of this.sessions.values())
      if (session.username === username && session.id !== except?.id) this.close(session);
  }

  closeAll(): void {
    this.sessions.clear();
  }
}

/** What "Set-Cookie" carries: two cookies and a date with its comma, as banks' servers send them. */
export const sessionCookies = ({id}: Session): string[] => {
  const expires = new Date(Date.now() + 8 * 3_600_000).toUTCString();
  return [`${COOKIE}=${id}; Path=/; Expires=${expires}; HttpOnly`, 'ROUTE=node1; Path=/'];
};

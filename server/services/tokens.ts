import { createHmac } from 'node:crypto';

export type TokenKind = 'device' | 'group' | 'refresh' | 'chat';

export type Token = {
  kind: TokenKind;
  /** What a refresh token brings. */
  renews?: 'device' | 'group';
  email: string;
  groupId?: number;
  /** Whose chat it opens. */
  eventId?: number;
  issued: number;
};

export type TokenPair = { access_token: string; refresh_token: string; token_type: 'bearer' };

/**
 * Tokens carry what they are good for, so people stay signed in while the platform restarts.
 * They begin with a letter and need no encoding in a query.
 */
export class Tokens {
  private lastIssued = 0;
  private expired: { kind: TokenKind; email?: string; until: number }[] = [];

  constructor(private readonly key: string) {}

  issue(kind: 'device' | 'group', email: string, groupId?: number): TokenPair {
    const owner = { email, groupId, issued: this.nextMoment() };
    return {
      access_token: this.write({ kind, ...owner }),
      refresh_token: this.write({ kind: 'refresh', renews: kind, ...owner }),
      token_type: 'bearer',
    };
  }

  /** For what one person reads and writes in the chat of one event. */
  issueForChat({ email, groupId }: Token, eventId: number): string {
    return this.write({ kind: 'chat', email, groupId, eventId, issued: this.nextMoment() });
  }

  /** Nothing for a token that is made up, expired or of another kind. */
  read(text: string, ...kinds: TokenKind[]): Token | undefined {
    const token = this.decode(text);
    if (!token || !kinds.includes(token.kind)) return undefined;
    const isExpired = this.expired.some(
      ({ kind, email, until }) =>
        kind === token.kind && (!email || email === token.email) && token.issued <= until,
    );
    return isExpired ? undefined : token;
  }

  kindOf(text: string): TokenKind | undefined {
    return this.decode(text)?.kind;
  }

  /** All tokens of this kind issued until now, for one address or for everybody. */
  expire(kind: TokenKind, email?: string) {
    this.expired.push({ kind, email: email?.toLowerCase(), until: this.nextMoment() });
  }

  /** Later than every token so far, also those of the same millisecond. */
  private nextMoment() {
    this.lastIssued = Math.max(this.lastIssued + 1, Date.now());
    return this.lastIssued;
  }

  private write(token: Token) {
    const content = Buffer.from(JSON.stringify(token)).toString('base64url');
    return `${content}.${this.sign(content)}`;
  }

  private decode(text: string): Token | undefined {
    const [content, signature] = text.split('.');
    if (!signature || signature !== this.sign(content)) return undefined;
    return JSON.parse(Buffer.from(content, 'base64url').toString());
  }

  private sign(content: string) {
    return createHmac('sha256', this.key).update(content).digest('base64url');
  }
}

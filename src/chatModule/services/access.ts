import { fetchChatUser } from '@/api/endpoints/chat';
import type { StreamUser } from '@/api/records/chat';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { isConnectionFailure } from '@/foundation/errors/connectionFailure';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import { createChatClient } from '@/platform/chatClient';
import {
  type ChannelRef,
  type ChatClient,
  type ChatEvent,
  ChatServiceError,
} from '@/platform/chatClient/types';

/** Milliseconds until the platform is asked again after it could not be reached. */
const PAUSE = 30_000;

/** Nobody is told of a connection that is missing: what waits for it goes on when it is back. */
export function report(error: unknown) {
  if (error instanceof ChatServiceError && !error.status) return;
  onError({ error, errorType: ERROR_TYPES.chatApiError });
}

/** The chat service in the name of the person, with a new token whenever the last has run out. */
export class ChatAccess {
  private readonly client = createChatClient(AppConfig.chat);
  private renewing?: Promise<void>;
  /** By the id of the channel. */
  private readonly leaving = new Map<string, Promise<void>>();
  /** A new token that no connection has come of yet. */
  private isOnTrial = false;

  constructor(
    private readonly eventId: number,
    public login: StreamUser | null,
  ) {}

  get personId() {
    return this.login?.providerUserId;
  }

  /** With the login that the device keeps, this needs no connection. */
  async enter() {
    this.login ??= await fetchChatUser(this.eventId);
    await this.client.connectUser({ id: this.login.providerUserId }, this.login.token);
  }

  async ask<Answer>(question: (client: ChatClient) => Promise<Answer>): Promise<Answer> {
    try {
      return await question(this.client);
    } catch (failure) {
      if (!(failure instanceof ChatServiceError) || failure.status !== 401) throw failure;
      await this.renew();
      return question(this.client);
    }
  }

  /** From then on the channel's events arrive. */
  async watch(channel: ChannelRef) {
    await this.leaving.get(channel.id); // or that would come last
    return this.ask((client) => client.watch(channel));
  }

  leave(channel: ChannelRef) {
    if (this.leaving.has(channel.id)) return;
    const leaving = this.ask((client) => client.stopWatching(channel))
      .catch(report)
      .finally(() => this.leaving.delete(channel.id));
    this.leaving.set(channel.id, leaving);
  }

  /** One new token serves all who wait for it. */
  renew() {
    this.renewing ??= fetchChatUser(this.eventId)
      .then((login) => {
        this.login = login;
        return this.client.connectUser({ id: login.providerUserId }, login.token);
      })
      .finally(() => {
        this.renewing = undefined;
      });
    return this.renewing;
  }

  listen(onEvent: (event: ChatEvent) => void) {
    return this.client.listen((event) => {
      if (event.type === 'connection') {
        if (event.isOpen) this.isOnTrial = false;
        if (event.isRefused) this.comeBack();
      }
      onEvent(event);
    });
  }

  /** A second refusal is final, until somebody asks for something. */
  private async comeBack() {
    if (this.isOnTrial) return;
    this.isOnTrial = true;
    try {
      await this.renew();
    } catch (failure) {
      this.isOnTrial = false;
      if (isConnectionFailure(failure)) setTimeout(() => this.comeBack(), PAUSE);
      else report(failure);
    }
  }
}

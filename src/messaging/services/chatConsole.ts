import { AppConfig } from '@/foundation/configuration/appConfig';

/** Failures carry the request that failed, and with it a token: only their text is written. */
function withoutTokens(value: unknown): unknown {
  if (value instanceof Error) return String(value);
  if (Array.isArray(value)) return value.map(withoutTokens);
  if (typeof value !== 'object' || value === null) return value;
  const { token: _, ...fields } = value as Record<string, unknown>;
  return Object.fromEntries(
    Object.entries(fields).map(([name, field]) => [name, withoutTokens(field)]),
  );
}

const writer =
  (level: 'log' | 'error' | 'warn' | 'info' | 'debug') =>
  (...values: unknown[]) => {
    if (AppConfig.chatConsole) console[level](...values.map(withoutTokens));
  };

// What the chat does, for developers who have turned it on. Nobody else ever reads it.
export const chatConsoleLog = writer('log');
export const chatConsoleError = writer('error');
export const chatConsoleWarn = writer('warn');
export const chatConsoleInfo = writer('info');
export const chatConsoleDebug = writer('debug');

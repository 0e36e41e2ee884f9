import type { ViewStyle } from 'react-native';

/**
 * A shadow record in the one form that phones and browsers draw alike. Its radius is the one of
 * iOS, which blurs twice as far.
 */
export function drawnShadow({ shadowOffset, shadowRadius, shadowOpacity }: ViewStyle): ViewStyle {
  const { width, height } = shadowOffset as { width: number; height: number };
  const blur = 2 * (shadowRadius as number);
  return { boxShadow: `${width}px ${height}px ${blur}px rgba(0, 0, 0, ${shadowOpacity})` };
}

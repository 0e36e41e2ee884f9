/*
 * Draws the four list elements with React Native's own views. Each takes its style as `look`, and
 * props that an element doesn't handle itself go on to the native one. The strip lays two fading
 * edges over a sideways scroller.
 */
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { gradient } from '@/platform/gradient';
import type { ListElements } from './types';

const PALE = { opacity: 0.5 };
/** Around a small button, for a fingertip. */
const REACH = 10;

export const { Box, Words, Press, Strip }: ListElements = {
  Box: ({ look, 'aria-label': name, children }) => (
    <View style={look} {...(name && { role: 'img', 'aria-label': name })}>
      {children}
    </View>
  ),
  // Text nests within another Text without help, so `isInline` is only taken out here and not
  // passed on.
  Words: ({ look, isInline: _, ...words }) => (
    <Text allowFontScaling={false} {...words} style={look} />
  ),
  // A small button of 24 points takes touches over 44, as `REACH` is added on each side. `style`
  // comes after the spread props, so the pressed look can't be replaced from outside.
  Press: ({ look, isSmall, pressedColor, 'aria-pressed': isChosen, ...press }) => (
    <Pressable
      role="button"
      hitSlop={isSmall ? REACH : 0}
      accessibilityState={{ selected: isChosen }}
      {...press}
      style={({ pressed }) => [
        look,
        pressed && (pressedColor ? { backgroundColor: pressedColor } : PALE),
      ]}
    />
  ),
  // The clear end of each fade is made by adding two digits of opacity, so `edgeColor` has to be a
  // colour of six hex digits: '#ffffff' gives '#ffffff00', while '#fff' would give '#fff00', which
  // is no colour.
  Strip: ({ look, edgeColor, children }) => (
    <View style={look}>
      <ScrollView
        horizontal
        bounces={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
      <View style={[styles.edge, { left: 0 }, gradient(edgeColor, `${edgeColor}00`)]} />
      <View style={[styles.edge, { right: 0 }, gradient(`${edgeColor}00`, edgeColor)]} />
    </View>
  ),
};

/**
 * Padding and fade share this width: unscrolled, the first item begins just where the fade ends.
 */
const EDGE = 16;
const styles = StyleSheet.create({
  content: { paddingHorizontal: EDGE },
  edge: { position: 'absolute', top: 0, bottom: 0, width: EDGE, pointerEvents: 'none' },
});

/*
 * Draws the list elements as plain browser elements whose class names come from `browserElement`.
 * Each kind starts from a `Looks` with its base style; `with` leads from there to the row for a
 * given `look`, and `names` works out that row's class and inline style once. Pressing, reach and
 * scrolling are left to data attributes, which the style sheet added at load picks up. Colours
 * that vary reach its rules as custom properties.
 */
import type { CSSProperties, KeyboardEvent, SyntheticEvent } from 'react';
import { type StyleProp, StyleSheet } from 'react-native';
import { browserElement } from '@/platform/browserElement';
import type { ListElements } from './types';

/** With what only browsers know. */
const registered = (style: object) => StyleSheet.create({ style }).style;

/**
 * The border is solid but has no width, so a look shows one by setting `borderWidth` alone.
 */
const reset = { borderStyle: 'solid', borderWidth: 0, boxSizing: 'border-box' };
const box = {
  ...reset,
  display: 'flex',
  flexDirection: 'column',
  flexShrink: 0,
  minWidth: 0,
};
/**
 * `position: relative` is what the wider touch area of `data-reach` is measured from.
 */
const press = {
  ...box,
  position: 'relative',
  cursor: 'pointer',
  touchAction: 'manipulation',
  userSelect: 'none',
};
const strip = {
  ...box,
  flexDirection: 'row',
  position: 'relative',
  overscrollBehaviorX: 'contain',
  scrollbarWidth: 'none',
};
const clamp = (lines: number) =>
  registered({
    display: '-webkit-box',
    overflow: 'hidden',
    WebkitBoxOrient: 'vertical',
    WebkitLineClamp: lines,
  });
/**
 * Found by `numberOfLines - 1`: 1 gives the single line with an ellipsis, 3 gives `clamp(3)`.
 * Without a number the index is -1, which finds undefined, and `with` passes over that.
 */
const clamps = [
  registered({
    maxWidth: '100%',
    overflow: 'hidden',
    textOverflow: 'ellipsis',
    whiteSpace: 'nowrap',
  }),
  clamp(2),
  clamp(3),
];

type Names = { className: string; style?: CSSProperties };

/** How the browser calls a row of styles. Each style leads on to those that came after it. */
class Looks {
  /**
   * The key is the style object itself, not what it says. A style made anew at each render would
   * therefore get a new row each time and gain nothing from `known`.
   */
  private readonly next = new WeakMap<object, Looks>();
  private known?: Names;

  constructor(private readonly styles: object[]) {}

  /**
   * Nested lists are walked in order and empty entries skipped: `[a, [false, b]]` leads from this
   * row to a, then to b. The order counts, so a before b and b before a are two different rows.
   */
  with(style: StyleProp<object>): Looks {
    if (!style || typeof style !== 'object') return this;
    if (Array.isArray(style)) {
      return (style as StyleProp<object>[]).reduce<Looks>((looks, one) => looks.with(one), this);
    }
    let next = this.next.get(style);
    if (!next) {
      next = new Looks([...this.styles, style]);
      this.next.set(style, next);
    }
    return next;
  }

  /**
   * Worked out at the first reading, so rows that are only passed on the way to a longer one cost
   * no call of `browserElement`.
   */
  get names() {
    if (!this.known) {
      const { props } = browserElement('div', { style: this.styles });
      this.known = props as unknown as Names;
    }
    return this.known;
  }
}

const boxes = new Looks([registered(box)]);
const presses = new Looks([registered(press)]);
const strips = new Looks([registered(strip)]);
const words = new Looks([
  registered({ ...reset, overflowWrap: 'anywhere', whiteSpace: 'pre-wrap' }),
]);
/**
 * Adds no base style, so that a span takes its font and colour from the words around it unless its
 * look says otherwise.
 */
const inlineWords = new Looks([]);

// What no registered style can say.
const rules = `
  [data-press=""]:active { opacity: .5 }
  [data-press=fill]:active { background-color: var(--pressed) }
  [data-reach]::after { content: ""; position: absolute; inset: -10px }
  [data-strip] { overflow: clip }
  [data-strip=open] { overflow: auto hidden }
  [data-strip]::before, [data-strip]::after {
    content: ""; z-index: 1; flex: none; width: 16px; pointer-events: none
  }
  [data-strip]::before { left: 0; background: linear-gradient(to right, var(--edge), transparent) }
  [data-strip]::after {
    position: absolute; top: 0; bottom: 0; right: 0;
    background: linear-gradient(to left, var(--edge), transparent)
  }
  [data-strip=open]::before, [data-strip=open]::after { position: sticky }
`;
document.head.append(Object.assign(document.createElement('style'), { textContent: rules }));

/** Whoever marks words of it with the mouse wants to copy them. */
function isSelectedIn(element: HTMLElement) {
  // A mere caret gives an empty string and doesn't count. Of marked words, the place where the
  // marking began decides.
  const selection = getSelection();
  return Boolean(selection?.toString()) && element.contains(selection?.anchorNode ?? null);
}

/**
 * A div isn't clicked by the keyboard on its own. Going through `click()` keeps the check for
 * `disabled` in one place, `onClick`.
 */
function pressByKey(event: KeyboardEvent<HTMLElement>) {
  if (event.key !== 'Enter' && event.key !== ' ') return;
  event.preventDefault(); // the space bar scrolls
  event.currentTarget.click();
}

/** Browsers give all that scrolls a layer of its own. A list has too many strips for that. */
function openStrip({ currentTarget }: SyntheticEvent<HTMLElement>) {
  // Set on the element without a render. The prop stays "" from render to render, so React doesn't
  // write it again and the strip stays open.
  currentTarget.dataset.strip = 'open';
}

export const { Box, Words, Press, Strip }: ListElements = {
  Box: ({ look, 'aria-label': name, children }) => (
    <div {...boxes.with(look).names} {...(name && { role: 'img', 'aria-label': name })}>
      {children}
    </div>
  ),
  // `numberOfLines` has an effect only on words that stand alone; a span drops it. The clamp comes
  // last, so that its `whiteSpace` wins over that of the base.
  Words: ({ look, isInline, numberOfLines, ...rest }) =>
    isInline ? (
      <span {...inlineWords.with(look).names} {...rest} />
    ) : (
      <div {...words.with(look).with(clamps[(numberOfLines ?? 0) - 1]).names} {...rest} />
    ),
  Press: ({ look, onPress, disabled, pressedColor, isSmall, ...rest }) => {
    // These names are shared by all buttons of the same look, so the pressed colour goes into a
    // copy of `style`, never into the object itself.
    const { className, style } = presses.with(look).names;
    const fill = { '--pressed': pressedColor } as CSSProperties;
    // Chooses between the two `:active` rules: 'fill' shows the colour, the empty string turns the
    // button pale. A disabled one gets no attribute, so neither rule applies.
    const kind = pressedColor ? 'fill' : '';
    // `isSmall || undefined` matters: false would be written out as "false", and `[data-reach]`
    // matches whatever the value is.
    return (
      // biome-ignore lint/a11y/useSemanticElements: a <button> may hold nothing but words
      <div
        role="button"
        tabIndex={disabled ? -1 : 0}
        aria-disabled={disabled}
        data-press={disabled ? undefined : kind}
        data-reach={isSmall || undefined}
        className={className}
        style={pressedColor ? { ...style, ...fill } : style}
        onClick={(press) => {
          if (!disabled && !isSelectedIn(press.currentTarget)) onPress?.(press);
        }}
        onKeyDown={pressByKey}
        {...rest}
      />
    );
  },
  // At first the strip only clips what is too wide. The pointer or the focus reaching it makes it
  // scroll, and the fades then become sticky to stay at the ends.
  Strip: ({ look, edgeColor, children }) => {
    const { className, style } = strips.with(look).names;
    const edge = { '--edge': edgeColor } as CSSProperties;
    return (
      // biome-ignore lint/a11y/noStaticElementInteractions: it only gets ready to scroll
      <div
        data-strip=""
        className={className}
        style={{ ...style, ...edge }}
        onPointerEnter={openStrip}
        onFocus={openStrip}
      >
        {children}
      </div>
    );
  },
};

const wish = window.matchMedia('(prefers-reduced-motion: reduce)');

/** What moves by styles stands still by itself: `public/index.html` sees to it. */
export const isLessMotionWished = () => wish.matches;

import { html } from 'hono/html';
import { page, tell } from '../http/page';
import type { Session, Speaker } from '../world/records';

/** All sizes go by `--u`, a hundredth of the picture's width: 16 by 9, as large as the page allows. */
const style = html`
  <style>
    :root { color-scheme: dark; --u: min(1vw, 1.7778vh); }
    body { padding: 0; background: #000; overflow: hidden; }
    main { display: grid; place-items: center; max-width: none; height: 100vh; }
    .stage { position: relative; width: calc(100 * var(--u)); aspect-ratio: 16 / 9; overflow: hidden; color: #fff; }
    .slide { position: absolute; inset: -8%; width: 116%; height: 116%; object-fit: cover; animation: drift 24s ease-in-out infinite alternate; }
    .shade { position: absolute; inset: 0; background: linear-gradient(90deg, #000c, #0003 70%), linear-gradient(0deg, #000c, #0000 45%); }
    h1 { position: absolute; top: calc(6 * var(--u)); left: calc(5 * var(--u)); width: 62%; max-height: 3.6em; overflow: hidden; font-size: calc(5.6 * var(--u)); }
    .speaker { position: absolute; right: calc(5 * var(--u)); bottom: calc(5 * var(--u)); width: calc(21 * var(--u)); border: calc(0.7 * var(--u)) solid #fff; border-radius: 50%; aspect-ratio: 1; overflow: hidden; background: #0008; }
    .speaker img { width: 100%; transform-origin: 50% 100%; animation: nod 3.1s ease-in-out infinite alternate; }
    .clock { position: absolute; left: calc(5 * var(--u)); bottom: calc(5 * var(--u)); display: flex; align-items: center; gap: calc(2 * var(--u)); margin: 0; font-size: calc(4 * var(--u)); font-weight: 600; font-variant-numeric: tabular-nums; }
    .voice { display: flex; align-items: center; gap: calc(0.8 * var(--u)); height: calc(5 * var(--u)); }
    .voice i { width: calc(0.9 * var(--u)); height: 100%; border-radius: 9px; background: #ff6b5e; animation: talk 0.9s ease-in-out infinite alternate; }
    .voice i:nth-child(2) { animation-duration: 0.63s; }
    .voice i:nth-child(3) { animation-duration: 1.07s; }
    .voice i:nth-child(4) { animation-duration: 0.78s; }
    @keyframes drift { from { transform: translate(-4%, -3%); } to { transform: translate(4%, 3%) scale(1.08); } }
    @keyframes nod { from { transform: rotate(-4deg) scale(1.12); } to { transform: rotate(4deg) scale(1.16); } }
    @keyframes talk { from { transform: scaleY(0.2); } }
    @media (prefers-reduced-motion) { * { animation: none !important; } }
  </style>
`;

/** Counts from the page's load on, so that a reload can be seen. */
const clock = html`
  <script>
    const showClock = () => {
      const seconds = Math.floor(performance.now() / 1000);
      const two = (number) => String(number).padStart(2, '0');
      document.querySelector('[role=timer]').textContent =
        'Playing for ' + two(Math.floor(seconds / 60)) + ':' + two(seconds % 60);
    };
    showClock();
    setInterval(showClock, 250);
  </script>
`;

/** A talk as the hall's camera might show it: a slide, whoever speaks, and how long it has played. */
export const playerPage = (address: string, session: Session, speaker?: Speaker) =>
  page(
    session.title,
    html`
      ${style}
      <div class="main-video-app-view-container stage">
        <img class="slide" src="${address}/pictures/sessions/${session.id}.webp" alt="" />
        <div class="shade"></div>
        <h1>${session.title}</h1>
        <p class="clock">
          <span class="voice" aria-hidden="true"><i></i><i></i><i></i><i></i></span>
          <span role="timer"></span>
        </p>
        ${
          speaker?.thumbnailUrl &&
          html`<div class="speaker"><img src="${speaker.thumbnailUrl}" alt="" /></div>`
        }
      </div>
      ${clock} ${tell}
      <script>
        tell({ hasVideoContainer: true });
      </script>
    `,
  );

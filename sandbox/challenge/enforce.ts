import type { BotCheck } from './challengeRoutes.ts';

interface Check {
  outcome: BotCheck;
  token: string;
}

/** What the page that loads the script hands over to it. */
interface Config {
  /** The CSS selector of the element that a puzzle is drawn into. */
  selector: string;
  onReady(): void;
  onSuppress(): void;
  onShow(): void;
  onShown(): void;
  onFailed(response: object): void;
  onError(response: object): void;
  onCompleted(response: { token: string }): void;
}

/** The page gets this function as text, so it can't use anything from outside its own body. */
export function enforce({ outcome, token }: Check) {
  const STEP = 60;
  const STYLE = `
    #puzzle{box-sizing:border-box;width:100vw;max-width:360px;margin:0 auto;padding:24px 16px;text-align:center;
      color:#222;font:16px/1.4 system-ui,-apple-system,"Segoe UI",Roboto,sans-serif}
    #puzzle h1{margin:0 0 4px;font-size:20px}
    #puzzle p{min-height:22px;margin:0 0 20px;color:#5f6b67}
    #puzzle svg{display:block;width:200px;height:200px;margin:0 auto 20px;transition:transform .25s}
    #puzzle div{display:flex;gap:8px;justify-content:center}
    #puzzle button{min-width:64px;min-height:48px;padding:0 20px;border:2px solid #085439;border-radius:24px;
      background:#fff;color:#085439;font:inherit;font-weight:700;cursor:pointer}
    #puzzle button:last-child{flex:1;background:#00d287;border-color:#00d287}
    #puzzle button:focus-visible{outline:3px solid #41aa85;outline-offset:2px}`;
  const PICTURE = `
    <svg viewBox="0 0 200 200" role="img">
      <clipPath id="round"><circle cx="100" cy="100" r="100"/></clipPath>
      <g clip-path="url(#round)">
        <path fill="#d9eafc" d="M0 0h200v200H0z"/><circle cx="148" cy="48" r="18" fill="#ffbf00"/>
        <path fill="#92c8b4" d="M0 138q52-44 104-10t96-14v86H0z"/><path fill="#41aa85" d="M0 156q100-28 200 0v44H0z"/>
        <path fill="#fff" d="M62 96h68v60H62z"/><path fill="#e4572e" d="M52 98l44-38 44 38z"/>
        <path fill="#085439" d="M88 122h18v34H88z"/><path fill="#75a5ff" d="M112 106h12v12h-12z"/>
        <path stroke="#6b4a2f" stroke-width="6" d="M158 158v-26"/><circle cx="158" cy="120" r="17" fill="#085439"/>
      </g>
    </svg>`;

  function drawPuzzle(config: Config) {
    const place = document.querySelector(config.selector);
    if (!place) return;
    place.innerHTML = `<style>${STYLE}</style>
      <section id="puzzle" aria-label="Puzzle">
        <h1>Are you a person?</h1><p role="status">Turn the picture the right way up</p>${PICTURE}
        <div><button aria-label="Turn left">↺</button><button aria-label="Turn right">↻</button><button>Done</button></div>
      </section>`;
    const [left, right, ready] = place.querySelectorAll('button');
    const picture = place.querySelector('svg');
    const hint = place.querySelector('p');
    let angle = 0;
    const turn = (degrees: number) => {
      angle += degrees;
      if (picture) picture.style.transform = `rotate(${angle}deg)`;
      picture?.setAttribute('aria-label', `A house, turned by ${((angle % 360) + 360) % 360} degrees`);
    };
    turn(2 * STEP);
    left?.addEventListener('click', () => turn(-STEP));
    right?.addEventListener('click', () => turn(STEP));
    ready?.addEventListener('click', () => {
      if (angle % 360 === 0) return config.onCompleted({ token });
      if (hint) hint.textContent = 'Not quite. Which way does the house stand?';
      config.onFailed({ error: 'wrong answer' });
    });
    config.onShow();
    config.onShown();
  }

  const outcomes: Record<BotCheck, (config: Config) => void> = {
    pass(config) {
      config.onSuppress();
      config.onCompleted({ token });
    },
    puzzle: drawPuzzle,
    error: (config) => config.onError({ error: 'The check is out of order' }),
    silence() {},
  };
  const setUp = document.currentScript?.dataset.callback ?? '';
  const page = window as unknown as Record<string, (enforcement: object) => void>;
  page[setUp]?.({
    setConfig(config: Config) {
      config.onReady();
      outcomes[outcome](config);
    },
  });
}

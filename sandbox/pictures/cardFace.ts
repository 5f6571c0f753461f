import { svg } from './svg.ts';

const WIDTH = 560;
const HEIGHT = 348;

/** The Varbo card. Its lower half stays plain and dark: the app writes there, in white. */
export const drawCardFace = (): string =>
  svg(
    WIDTH,
    HEIGHT,
    `<defs>
      <linearGradient id="ground" x2="1" y2="1"><stop stop-color="#0b6647"/><stop offset="1" stop-color="#052e20"/></linearGradient>
      <linearGradient id="shine" x1="1" x2="0" y2="1"><stop stop-color="#00d287"/><stop offset="1" stop-color="#00d287" stop-opacity="0"/></linearGradient>
    </defs>
    <path fill="url(#ground)" d="M0 0h${WIDTH}v${HEIGHT}H0z"/>
    <path fill="url(#shine)" opacity=".55" d="M300 0h260v190Q440 170 392 96 366 54 300 0z"/>
    <path fill="url(#shine)" opacity=".35" d="M410 0h150v120q-96-12-150-120z"/>
    <text x="36" y="70" fill="#fff" font-family="Avenir Next,Helvetica Neue,Arial,sans-serif" font-size="46" font-weight="700">varbo</text>
    <rect x="36" y="112" width="62" height="46" rx="9" fill="#e9d9a6"/>
    <path d="M36 128h20v14H36M98 128H78v14h20M56 112v46M78 112v46" fill="none" stroke="#a08b4c" stroke-width="2.5"/>
    <path d="M118 122q12 13 0 26M130 115q19 20 0 40M142 108q26 27 0 54" fill="none" stroke="#fff" stroke-width="4.5" stroke-linecap="round"/>`,
  );

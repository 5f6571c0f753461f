import type { Motif } from './categoryMotifs.ts';

const card: Motif = ({ deep, accent, soft }) => `
  <rect x="2" y="66" width="180" height="114" rx="14" transform="rotate(-8 92 123)" fill="${deep}"/>
  <rect x="16" y="72" width="180" height="114" rx="14" fill="${accent}"/><rect x="34" y="100" width="32" height="24" rx="5" fill="${soft}"/>
  <path d="M34 144h88M34 160h52" stroke="#fff" stroke-width="8" stroke-linecap="round"/><circle cx="152" cy="158" r="13" fill="#fff"/><circle cx="168" cy="158" r="13" fill="#fff" opacity=".6"/>`;

const calendar: Motif = ({ deep, accent, soft }) => `
  <rect x="20" y="40" width="160" height="156" rx="16" fill="#fff"/><path d="M20 84V56q0-16 16-16h128q16 0 16 16v28z" fill="${deep}"/>
  <path d="M60 26v28M140 26v28" stroke="${accent}" stroke-width="11" stroke-linecap="round"/>
  <circle cx="54" cy="114" r="13" fill="${accent}"/><circle cx="100" cy="114" r="13" fill="${soft}"/><circle cx="146" cy="114" r="13" fill="${soft}"/>
  <circle cx="54" cy="160" r="13" fill="${soft}"/><circle cx="100" cy="160" r="13" fill="${soft}"/><path d="M48 114l5 5 8-10" stroke="#fff" stroke-width="4" fill="none"/>`;

const dial: Motif = ({ deep, accent, soft }) => `
  <path d="M20 160a80 80 0 0 1 160 0" fill="none" stroke="${soft}" stroke-width="26" stroke-linecap="round"/>
  <path d="M20 160a80 80 0 0 1 126-66" fill="none" stroke="${accent}" stroke-width="26" stroke-linecap="round"/>
  <path d="M92 154l52-56-34 66z" fill="${deep}"/><circle cx="100" cy="160" r="15" fill="${deep}"/><path d="M60 192h80" stroke="${deep}" stroke-width="9" stroke-linecap="round"/>`;

const bank: Motif = ({ deep, accent, soft }) => `
  <path d="M100 36 14 84v14h172V84z" fill="${deep}"/><circle cx="100" cy="72" r="11" fill="${soft}"/>
  <path d="M34 104h20v68H34zM74 104h20v68H74zM108 104h20v68h-20zM148 104h20v68h-20z" fill="${accent}"/><path d="M22 172h156v12H22zM12 186h176v14H12z" fill="${deep}"/>`;

const phone: Motif = ({ deep, accent, soft }) => `
  <rect x="50" y="6" width="100" height="194" rx="18" fill="${deep}"/><rect x="58" y="18" width="84" height="168" rx="9" fill="#fff"/>
  <rect x="68" y="34" width="64" height="42" rx="8" fill="${accent}"/><path d="M70 92h50M70 106h34" stroke="${soft}" stroke-width="7" stroke-linecap="round"/>
  <rect x="68" y="150" width="64" height="24" rx="12" fill="${deep}"/><path d="M90 162l7 7 13-14" stroke="#fff" stroke-width="5" fill="none" stroke-linecap="round"/>`;

const moon: Motif = ({ deep, accent, soft }) => `
  <path d="M128 20a84 84 0 1 0 56 126 74 74 0 0 1-56-126z" fill="${accent}"/><circle cx="88" cy="92" r="10" fill="${soft}"/><circle cx="64" cy="134" r="14" fill="${soft}"/>
  <path d="M138 60h26l-26 30h26M170 20h18l-18 20h18" stroke="${deep}" stroke-width="7" fill="none" stroke-linecap="round" stroke-linejoin="round"/>`;

const sprout: Motif = ({ deep, accent, soft }) => `
  <path d="M100 164V84" stroke="${deep}" stroke-width="9" stroke-linecap="round"/><path d="M100 104Q96 48 28 46q6 56 72 58zM100 88q2-62 74-66-2 64-74 66z" fill="${accent}"/>
  <path d="M20 200q0-40 80-40t80 40z" fill="${soft}"/>`;

const arch: Motif = ({ deep, accent, soft }) => `
  <path d="M14 200v-82a86 86 0 0 1 172 0v82h-48v-80a38 38 0 0 0-76 0v80z" fill="${accent}"/>
  <path d="M14 158h48M138 158h48M15 112l47 6M185 112l-47 6M37 60l32 36M163 60l-32 36" stroke="#fff" stroke-width="5"/>
  <path d="M74 22h52l-13 66q-13-6-26 0z" fill="${deep}"/><path d="M4 190h68v10H4zM128 190h68v10h-68z" fill="${soft}"/>`;

/** Drawings for the app's own subjects, such as the card or the credit limit. */
export const APP_MOTIFS: Record<string, Motif> = { card, calendar, dial, bank, phone, moon, sprout, arch };

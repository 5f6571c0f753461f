import type { Palette } from './palettes.ts';

/** Things drawn in a square of 200, standing on its lower edge. */
export type Motif = (colours: Palette) => string;

const jacket: Motif = ({ deep, accent, soft }) => `
  <path d="M100 48v-10q0-9 9-10 10-1 10-10t-10-9-10 8" fill="none" stroke="${deep}" stroke-width="5" stroke-linecap="round"/>
  <path d="M100 46 38 76 22 128l22 8 8-18v82h96v-82l8 18 22-8-16-52z" fill="${accent}"/>
  <path d="M84 54 100 96l16-42-16-8z" fill="#fff"/>
  <path d="M100 96v104" stroke="${deep}" stroke-width="3"/>
  <path d="M60 150h28v22H60zM112 150h28v22h-28z" fill="${deep}" opacity=".18"/>
  <path d="M84 54 74 84l26 12zM116 54l10 30-26 12z" fill="${soft}"/>
  <circle cx="108" cy="118" r="4" fill="#fff"/><circle cx="108" cy="140" r="4" fill="#fff"/>`;

const headphones: Motif = ({ deep, accent, soft }) => `
  <rect x="66" y="66" width="68" height="134" rx="14" fill="${deep}"/>
  <rect x="73" y="76" width="54" height="108" rx="7" fill="${soft}"/>
  <circle cx="100" cy="122" r="17" fill="#fff"/><path d="M95 113v18l15-9z" fill="${deep}"/>
  <rect x="82" y="154" width="36" height="5" rx="2.5" fill="#fff"/><rect x="82" y="165" width="22" height="5" rx="2.5" fill="#fff"/>
  <path d="M30 128V96a70 70 0 0 1 140 0v32" fill="none" stroke="${accent}" stroke-width="11" stroke-linecap="round"/>
  <rect x="18" y="108" width="30" height="52" rx="13" fill="${accent}"/><rect x="152" y="108" width="30" height="52" rx="13" fill="${accent}"/>`;

const tent: Motif = ({ deep, accent, soft }) => `
  <path d="M0 200 56 88l34 58 30-40 80 94z" fill="${soft}"/>
  <path d="M56 88 38 124l12 8 10-10 12 12 6-8z" fill="#fff"/>
  <path d="M36 200 106 92l70 108z" fill="${accent}"/><path d="M106 92 84 200h44z" fill="${deep}"/>
  <path d="M106 92v-16l20 7-20 7" fill="${deep}"/><circle cx="160" cy="48" r="19" fill="#fff"/>`;

const suitcase: Motif = ({ deep, accent, soft }) => `
  <path d="M74 76V40q0-8 8-8h36q8 0 8 8v36" fill="none" stroke="${deep}" stroke-width="8"/>
  <rect x="34" y="72" width="132" height="118" rx="16" fill="${accent}"/>
  <path d="M62 72v118M138 72v118" stroke="${deep}" stroke-width="8" opacity=".85"/>
  <circle cx="100" cy="128" r="22" fill="#fff"/><path d="M84 134q8-18 16-6t16-6v8q-8 12-16 2t-16 8z" fill="${soft}"/>
  <circle cx="60" cy="194" r="6" fill="${deep}"/><circle cx="140" cy="194" r="6" fill="${deep}"/>`;

const armchair: Motif = ({ deep, accent, soft }) => `
  <path d="M166 200V96" stroke="${deep}" stroke-width="4"/><path d="M166 128q-34-4-34-38 30 2 34 38zM166 112q28-8 26-40-26 6-26 40zM166 92q-18-16-6-40 18 14 6 40z" fill="${soft}"/>
  <path d="M150 168h32l-5 32h-22z" fill="${deep}"/>
  <rect x="30" y="74" width="96" height="86" rx="24" fill="${accent}"/>
  <rect x="34" y="132" width="88" height="36" rx="12" fill="#fff" opacity=".35"/>
  <rect x="14" y="116" width="28" height="66" rx="14" fill="${deep}"/><rect x="114" y="116" width="28" height="66" rx="14" fill="${deep}"/>
  <rect x="28" y="160" width="100" height="24" rx="8" fill="${accent}"/><path d="M36 184v16M120 184v16" stroke="${deep}" stroke-width="7"/>`;

const bottles: Motif = ({ deep, accent, soft }) => `
  <rect x="24" y="100" width="46" height="100" rx="12" fill="${accent}"/><rect x="36" y="74" width="22" height="28" rx="4" fill="${deep}"/>
  <rect x="32" y="132" width="30" height="36" rx="4" fill="#fff"/>
  <path d="M84 200V92q0-20 18-26V44h16v22q18 6 18 26v108z" fill="${deep}"/><path d="M94 112h32v50H94z" fill="${soft}"/>
  <path d="M110 122q14 12 0 30-14-18 0-30z" fill="#fff"/>
  <rect x="148" y="146" width="44" height="54" rx="10" fill="${soft}"/><rect x="146" y="130" width="48" height="20" rx="6" fill="${accent}"/>`;

const groceries: Motif = ({ deep, accent, soft }) => `
  <path d="M74 110q-30-54-4-84 8 14 8 30 6-24 22-34 4 40-10 88z" fill="${soft}"/>
  <path d="M112 110 132 30q6-14 18-8t10 20l-24 72z" fill="${accent}"/>
  <path d="M132 46l18 6M127 64l18 6M122 82l18 6" stroke="#fff" stroke-width="4" stroke-linecap="round"/>
  <circle cx="96" cy="98" r="24" fill="${accent}"/><path d="M96 76q2-12 12-14" stroke="${deep}" stroke-width="4" fill="none"/>
  <path d="M36 104h128l-10 96H46z" fill="${deep}"/><path d="M36 104h128l-2 16H38z" fill="#fff" opacity=".18"/>
  <path d="M76 136a24 24 0 0 0 48 0" fill="none" stroke="${soft}" stroke-width="7" stroke-linecap="round"/>`;

const stall: Motif = ({ deep, accent, soft }) => `
  <path d="M30 96v104M170 96v104" stroke="${deep}" stroke-width="8"/>
  <path d="M26 48h148l18 44H8z" fill="${accent}"/>
  <path d="M56 48h30l-4 44H45zM114 48h30l11 44h-37z" fill="#fff"/>
  <path d="M8 92a18 18 0 0 0 37 0 18 18 0 0 0 37 0 18 18 0 0 0 36 0 18 18 0 0 0 37 0 18 18 0 0 0 37 0z" fill="${deep}"/>
  <rect x="20" y="146" width="160" height="54" fill="${soft}"/><path d="M20 146h160v10H20z" fill="${deep}"/>
  <circle cx="62" cy="132" r="14" fill="${accent}"/><circle cx="86" cy="134" r="12" fill="${deep}"/><rect x="110" y="116" width="34" height="30" rx="4" fill="#fff"/>`;

const cup: Motif = ({ deep, accent, soft }) => `
  <path d="M78 66q-12-14 0-28t0-28M104 66q-12-14 0-28t0-28" fill="none" stroke="${soft}" stroke-width="8" stroke-linecap="round"/>
  <path d="M144 104h16q20 0 20 22t-22 24h-18" fill="none" stroke="${deep}" stroke-width="12"/>
  <path d="M34 84h118v50q0 48-48 48H82q-48 0-48-48z" fill="${deep}"/><path d="M34 84h118v16H34z" fill="${accent}"/>
  <path d="M93 152q-26-16-20-30 8-12 20 0 12-12 20 0 6 14-20 30z" fill="#fff"/>
  <rect x="16" y="184" width="156" height="16" rx="8" fill="${accent}"/>`;

const blocks: Motif = ({ deep, accent, soft }) => `
  <rect x="18" y="136" width="64" height="64" rx="8" fill="${accent}"/><rect x="86" y="136" width="64" height="64" rx="8" fill="${deep}"/>
  <rect x="52" y="68" width="64" height="64" rx="8" fill="${soft}"/>
  <circle cx="50" cy="168" r="16" fill="#fff"/><path d="M118 150l16 32h-32z" fill="#fff"/><path d="M84 82l5 12h13l-10 9 4 13-12-8-12 8 4-13-10-9h13z" fill="#fff"/>
  <circle cx="174" cy="178" r="22" fill="${accent}"/><path d="M154 170q20 10 40 0" stroke="#fff" stroke-width="5" fill="none"/>
  <path d="M84 66V38l24-12-24-12v30" fill="${accent}" stroke="${deep}" stroke-width="4" stroke-linejoin="round"/>`;

const paw: Motif = ({ deep, accent, soft }) => `
  <path d="M48 122h104l20 78H28z" fill="${deep}"/><ellipse cx="100" cy="122" rx="54" ry="14" fill="${soft}"/>
  <circle cx="78" cy="114" r="9" fill="${accent}"/><circle cx="100" cy="109" r="10" fill="${accent}"/><circle cx="122" cy="114" r="9" fill="${accent}"/>
  <path d="M100 158c12 0 22 12 18 20s-12 2-18 2-14 6-18-2 6-20 18-20z" fill="#fff"/>
  <circle cx="80" cy="156" r="6" fill="#fff"/><circle cx="93" cy="148" r="6" fill="#fff"/><circle cx="107" cy="148" r="6" fill="#fff"/><circle cx="120" cy="156" r="6" fill="#fff"/>
  <path d="M66 62a13 13 0 1 1 12-18h44a13 13 0 1 1 12 18 13 13 0 1 1-12 18H78a13 13 0 1 1-12-18z" fill="${accent}"/>`;

const balloon: Motif = ({ deep, accent, soft }) => `
  <path d="M30 78a70 70 0 0 1 140 0q0 40-48 74H78Q30 118 30 78z" fill="${accent}"/>
  <path d="M76 12q-24 26-22 66 2 40 32 74H78Q30 118 30 78q0-48 46-66zM124 12q24 26 22 66-2 40-32 74h8q48-34 48-74 0-48-46-66z" fill="${soft}"/>
  <path d="M100 8q-18 30-18 70t12 74h12q12-34 12-74T100 8z" fill="#fff"/>
  <path d="M80 152l6 20M120 152l-6 20" stroke="${deep}" stroke-width="3"/><rect x="80" y="170" width="40" height="30" rx="7" fill="${deep}"/>`;

export const CATEGORY_MOTIFS: Record<string, Motif> = {
  Fashion: jacket,
  Electronics: headphones,
  'Sports & Outdoor': tent,
  Travel: suitcase,
  'Home & Garden': armchair,
  'Health & Beauty': bottles,
  Supermarkets: groceries,
  Marketplace: stall,
  'Food & Drink': cup,
  'Toys & Games': blocks,
  Pets: paw,
  Kids: balloon,
};

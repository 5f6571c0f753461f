import type { Motif } from './categoryMotifs.ts';

const shoe: Motif = ({ deep, accent, soft }) => `
  <path d="M22 92q26 12 52-4l44 46q14 10 44 12 24 4 24 34H22z" fill="${accent}"/>
  <path d="M22 92q26 12 52-4l14 15q-30 22-66 17z" fill="${soft}"/>
  <path d="M92 104l-16 14M104 116l-16 14M116 128l-16 14" stroke="#fff" stroke-width="7" stroke-linecap="round"/>
  <path d="M14 176h176q0 24-22 24H30q-16 0-16-24z" fill="${deep}"/><path d="M22 150q40 14 84 0" stroke="#fff" stroke-width="6" fill="none"/>`;

const handbag: Motif = ({ deep, accent, soft }) => `
  <path d="M66 96V70a34 34 0 0 1 68 0v26" fill="none" stroke="${deep}" stroke-width="9"/>
  <path d="M36 92h128l18 100q1 8-8 8H26q-9 0-8-8z" fill="${accent}"/><path d="M36 92h128l6 34q-70 44-140 0z" fill="${deep}"/>
  <circle cx="100" cy="146" r="11" fill="${soft}"/><path d="M32 180h136" stroke="#fff" stroke-width="4" stroke-dasharray="9 8" opacity=".7"/>`;

const camera: Motif = ({ deep, accent, soft }) => `
  <path d="M68 76l12-22h40l12 22" fill="${deep}"/><rect x="14" y="74" width="172" height="118" rx="18" fill="${accent}"/>
  <path d="M14 104h172v58H14z" fill="${deep}"/><circle cx="100" cy="133" r="46" fill="#fff"/><circle cx="100" cy="133" r="35" fill="${deep}"/>
  <circle cx="100" cy="133" r="22" fill="${soft}"/><circle cx="92" cy="124" r="7" fill="#fff"/><rect x="146" y="82" width="26" height="13" rx="4" fill="#fff"/>`;

const television: Motif = ({ deep, accent, soft }) => `
  <rect x="2" y="52" width="196" height="118" rx="12" fill="${deep}"/><rect x="12" y="62" width="176" height="98" rx="5" fill="${soft}"/>
  <circle cx="146" cy="90" r="15" fill="#fff"/><path d="M12 160v-20l50-44 40 36 26-20 60 48z" fill="${accent}"/>
  <path d="M60 196l10-26M140 196l-10-26" stroke="${deep}" stroke-width="8" stroke-linecap="round"/>`;

const bicycle: Motif = ({ deep, accent, soft }) => `
  <circle cx="44" cy="156" r="39" fill="${soft}" stroke="${deep}" stroke-width="7"/><circle cx="156" cy="156" r="39" fill="${soft}" stroke="${deep}" stroke-width="7"/>
  <path d="M44 156l30-66h62l-40 66zM74 90l22 66M136 90l20 66" fill="none" stroke="${accent}" stroke-width="8" stroke-linejoin="round"/>
  <path d="M74 90l-6-16M56 72h26M136 90l-8-26h20q10 0 10 12" fill="none" stroke="${deep}" stroke-width="8" stroke-linecap="round"/><circle cx="96" cy="156" r="9" fill="${deep}"/>`;

const kettlebell: Motif = ({ deep, accent, soft }) => `
  <path d="M68 118q-20-66 32-66t32 66" fill="none" stroke="${deep}" stroke-width="16"/><circle cx="100" cy="146" r="54" fill="${accent}"/>
  <path d="M66 130a38 38 0 0 1 30-22" stroke="#fff" stroke-width="7" fill="none" stroke-linecap="round"/>
  <path d="M86 150h28M86 142v16M114 142v16" stroke="#fff" stroke-width="8" stroke-linecap="round"/>
  <rect x="4" y="180" width="34" height="20" rx="10" fill="${soft}"/><rect x="162" y="180" width="34" height="20" rx="10" fill="${soft}"/>`;

const plane: Motif = ({ deep, accent, soft }) => `
  <path d="M8 164q20-24 44-8 22-26 48 0 30-14 44 8z" fill="#fff"/>
  <path d="M186 40q14 14-4 30l-44 42 18 72-14 10-34-60-32 30 4 26-12 8-16-30-30-16 8-12 26 4 30-32-60-34 10-14 72 18 42-44q16-18 36 2z" fill="${accent}"/>
  <path d="M186 40q14 14-4 30l-44 42-30 22-32 30-10-12z" fill="${deep}" opacity=".16"/><circle cx="174" cy="52" r="6" fill="#fff"/>
  <path d="M20 60h34M8 78h26" stroke="${soft}" stroke-width="7" stroke-linecap="round"/>`;

const bulb: Motif = ({ deep, accent, soft }) => `
  <path d="M100 6v14M34 34l10 10M166 34l-10 10M8 98h14M178 98h14" stroke="${deep}" stroke-width="8" stroke-linecap="round"/>
  <path d="M70 156q0-18-14-32a54 54 0 1 1 88 0q-14 14-14 32z" fill="${accent}"/><path d="M106 66 84 104h16l-6 32 26-42h-17z" fill="#fff"/>
  <rect x="72" y="158" width="56" height="12" rx="6" fill="${soft}"/><rect x="76" y="173" width="48" height="11" rx="5" fill="${deep}"/><rect x="86" y="187" width="28" height="11" rx="5" fill="${deep}"/>`;

const plant: Motif = ({ deep, accent, soft }) => `
  <path d="M100 140V58" stroke="${deep}" stroke-width="6"/><path d="M100 126Q36 122 30 62q62 4 70 64zM100 104q56-4 62-60-56 4-62 60zM100 62Q76 40 96 6q30 22 4 56z" fill="${soft}"/>
  <path d="M100 126Q72 92 48 78M100 104q22-32 44-46" stroke="${deep}" stroke-width="3" fill="none"/>
  <path d="M50 134h100l-10 66H60z" fill="${accent}"/><rect x="42" y="128" width="116" height="20" rx="6" fill="${deep}"/>`;

const bed: Motif = ({ deep, accent, soft }) => `
  <rect x="4" y="64" width="14" height="136" rx="6" fill="${deep}"/><rect x="182" y="118" width="14" height="82" rx="6" fill="${deep}"/>
  <rect x="10" y="140" width="180" height="40" rx="6" fill="${soft}"/><rect x="24" y="104" width="58" height="38" rx="14" fill="#fff"/>
  <path d="M74 142q4-36 46-36h44q26 0 26 36v16H74z" fill="${accent}"/><path d="M146 50a22 22 0 1 0 22 30 26 26 0 0 1-22-30z" fill="${deep}"/>`;

const wine: Motif = ({ deep, accent, soft }) => `
  <path d="M52 200q-14 0-14-14V98q0-18 12-26V26h28v46q12 8 12 26v88q0 14-14 14z" fill="${deep}"/><path d="M38 114h52v48H38z" fill="#fff"/><path d="M50 18h28v22H50z" fill="${accent}"/>
  <circle cx="64" cy="138" r="12" fill="${accent}"/><path d="M112 78h62q6 62-31 62t-31-62z" fill="#fff" opacity=".85"/><path d="M114 100h58q-2 36-29 36t-29-36z" fill="${accent}"/>
  <path d="M143 138v54M120 196h46" stroke="${soft}" stroke-width="8" stroke-linecap="round"/>`;

const books: Motif = ({ deep, accent, soft }) => `
  <rect x="14" y="164" width="156" height="36" rx="6" fill="${deep}"/><rect x="30" y="128" width="150" height="36" rx="6" fill="${accent}"/><rect x="18" y="92" width="132" height="36" rx="6" fill="${soft}"/>
  <path d="M40 164v36M150 128v36M44 92v36" stroke="#fff" stroke-width="5"/><path d="M52 92 74 28l52 14-16 50z" fill="#fff"/><path d="M52 92 74 28l12 3-20 61z" fill="${accent}"/>
  <path d="M94 48l22 6M90 62l22 6" stroke="${deep}" stroke-width="4" stroke-linecap="round"/>`;

const noodles: Motif = ({ deep, accent, soft }) => `
  <path d="M128 10 106 96M152 16l-32 82" stroke="${deep}" stroke-width="7" stroke-linecap="round"/>
  <path d="M40 92q6-28 30-20 10-24 34-10 20-14 34 6 20 0 22 24z" fill="${soft}"/><path d="M56 84q14-12 26 0t26 0 28-2" stroke="#fff" stroke-width="6" fill="none"/>
  <path d="M28 90h144l-20 110H48z" fill="${accent}"/><path d="M28 90h144l-4 22H32z" fill="${deep}"/>
  <circle cx="100" cy="154" r="24" fill="#fff"/><path d="M88 158q12 12 24 0" stroke="${deep}" stroke-width="5" fill="none" stroke-linecap="round"/><circle cx="91" cy="147" r="4" fill="${deep}"/><circle cx="109" cy="147" r="4" fill="${deep}"/>`;

const controller: Motif = ({ deep, accent, soft }) => `
  <path d="M100 76V40q0-14 18-14h30" fill="none" stroke="${soft}" stroke-width="8"/>
  <path d="M54 74h92q28 0 38 48l12 54q2 24-18 24-14 0-24-18l-12-22H58l-12 22q-10 18-24 18-20 0-18-24l12-54q10-48 38-48z" fill="${accent}"/>
  <path d="M60 100v36M42 118h36" stroke="#fff" stroke-width="13" stroke-linecap="round"/><circle cx="128" cy="118" r="9" fill="${deep}"/><circle cx="158" cy="118" r="9" fill="${deep}"/><circle cx="143" cy="103" r="9" fill="#fff"/><circle cx="143" cy="133" r="9" fill="#fff"/>`;

const giftCard: Motif = ({ deep, accent, soft }) => `
  <rect x="10" y="78" width="180" height="118" rx="16" fill="${accent}"/><path d="M10 128h180v18H10z" fill="#fff"/><path d="M62 78h20v118H62z" fill="#fff"/>
  <path d="M72 136Q20 110 34 92t38 44q26-62 40-44t-40 44z" fill="${deep}"/><path d="M72 136 50 176M72 136l22 40" stroke="${deep}" stroke-width="9" stroke-linecap="round"/>
  <circle cx="154" cy="102" r="9" fill="${soft}"/><circle cx="168" cy="172" r="6" fill="${soft}"/>`;

const dress: Motif = ({ deep, accent, soft }) => `
  <path d="M100 36v-8q0-8 8-9 9-1 9-9t-9-8-9 7" fill="none" stroke="${deep}" stroke-width="5" stroke-linecap="round"/><path d="M62 46q38-20 76 0" stroke="${deep}" stroke-width="5" fill="none"/>
  <path d="M70 44v22q30 24 60 0V44l12 4-8 54 46 92q-80 14-160 0l46-92-8-54z" fill="${accent}"/><path d="M64 98h72l2 14H62z" fill="${deep}"/>
  <path d="M80 114 56 196M100 114v86M120 114l24 82" stroke="${soft}" stroke-width="4"/>`;

/** Drawings for subcategories whose goods aren't those in the drawing of their category. */
export const SUBCATEGORY_MOTIFS: Record<string, Motif> = {
  Womenswear: dress,
  Shoes: shoe,
  Accessories: handbag,
  Cameras: camera,
  'TV & Home Cinema': television,
  Cycling: bicycle,
  Running: shoe,
  'Gym & Yoga': kettlebell,
  Flights: plane,
  Energy: bulb,
  Garden: plant,
  Bedding: bed,
  Hotels: bed,
  'Wine & Beer': wine,
  Books: books,
  Takeaway: noodles,
  'Meal Kits': noodles,
  'Video Games': controller,
  'Gift Cards': giftCard,
};

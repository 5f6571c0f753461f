import { CircleGB } from './CircleGB';
import { CircleIE } from './CircleIE';
import { CircleUS } from './CircleUS';
import { Mastercard } from './Mastercard';
import { RetailerPlaceholder } from './RetailerPlaceholder';
import { VarboAnywhere } from './VarboAnywhere';
import { VarboLogoFull } from './VarboLogoFull';
import { VarboLogoV } from './VarboLogoV';
import { VisaLogoLight } from './VisaLogoLight';

/** Drawings of ours that take the colour they are given. */
export const themedMarks = {
  VarboLogoFull,
  VarboLogoV,
};

/** Drawings of ours that have colours of their own. */
export const colouredMarks = {
  Anywhere: VarboAnywhere,
  CircleGB,
  CircleIE,
  CircleRetailerPlaceholderLogo: RetailerPlaceholder,
  CircleUS,
  Mastercard,
  MastercardLogo: Mastercard,
  MerchantVarboAnywhere: VarboAnywhere,
  VisaLogoLight,
};

import { CountryCode } from '@/shared/domain/country';
import { useCountry } from '@/state/app/useCountry';

interface SubScreens {
  WHERE_TO_PAY?: number;
  HOW_TO_PAY: number;
  AUTO_BILLING?: number;
  ENABLE_CARD: number;
}

const ANYWHERE: Record<'US' | 'elsewhere', SubScreens> = {
  US: { WHERE_TO_PAY: 1, HOW_TO_PAY: 2, AUTO_BILLING: 3, ENABLE_CARD: 4 },
  elsewhere: { WHERE_TO_PAY: 1, HOW_TO_PAY: 2, ENABLE_CARD: 3 },
};
const RETAILER: typeof ANYWHERE = {
  US: { HOW_TO_PAY: 1, AUTO_BILLING: 2, ENABLE_CARD: 3 },
  elsewhere: { HOW_TO_PAY: 1, ENABLE_CARD: 2 },
};

/** The number of each step of a purchase. Only with Varbo Anywhere is the customer asked where they want to pay. */
export function useECJSubScreens({ isVarboAnywhere }: { isVarboAnywhere: boolean }) {
  const { countryCode } = useCountry();
  const steps = isVarboAnywhere ? ANYWHERE : RETAILER;
  return { SUB_SCREENS: steps[countryCode === CountryCode.US ? 'US' : 'elsewhere'], INITIAL_SCREEN: 1 };
}

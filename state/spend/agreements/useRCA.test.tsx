import { screen, waitFor } from '@testing-library/react-native';
import { CountryCode } from '@/shared/domain/country';
import { render } from '@/testing/render';
import { StyledText } from '@/ui/text/StyledText';
import type { PurchaseProduct } from '../products/types';
import { useRCA } from './useRCA';

const Answer = () => <StyledText>{useRCA().isRCASignRequired ? 'to be signed' : 'not needed'}</StyledText>;

test.each([
  ['to be signed', CountryCode.GB, 2.5, false],
  ['not needed', CountryCode.GB, 2.5, true],
  ['not needed', CountryCode.GB, 0, false],
  ['not needed', CountryCode.GB, null, false],
  ['to be signed', CountryCode.IE, 2.5, false],
  ['not needed', CountryCode.US, 2.5, false],
])(
  'the agreement is %s in country %s with a fee of %j, signed before: %s',
  async (answer, country, online, signed) => {
    const { actions } = await render(<Answer />, {
      state: {
        app: { country },
        spend: {
          purchaseUnlockProduct: { fees: { online, instore: 0 } } as PurchaseProduct,
          customerHasSignedAnyRCA: signed,
        },
      },
    });
    expect(screen.getByText(answer)).toBeVisible();
    await waitFor(() => expect(actions).toHaveLength(country === CountryCode.US ? 0 : 2));
  },
);

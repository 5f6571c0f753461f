import { useSelector } from 'react-redux';
import { formatCurrency } from '@/shared/domain/money';
import { customerCurrencySelector } from '@/state/customer/selectors';

const MONTHLY_PRICE = 12.99;

/** What the plan costs each month, as a text. */
export const usePlanPrice = () => formatCurrency(useSelector(customerCurrencySelector), MONTHLY_PRICE);

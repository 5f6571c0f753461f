/** What a customer's bank does when a card is linked or a payment is taken. */
export type Bank =
  | 'accepts'
  /** Asks the customer, and sends the question as HTML. */
  | 'asks'
  /** Asks the customer, and sends the address of a page with the question. */
  | 'asks on its site'
  /** Looks at the device, unseen, before it accepts. */
  | 'checks device'
  /** Looks at the device, and asks all the same. */
  | 'checks device and asks'
  | 'refuses';

interface TestCard {
  number: string;
  bank: Bank;
  /** The error code with which the card is refused when a customer links it. Missing if it can be linked. */
  rejection?: string;
  shows: string;
}

export const TEST_CARDS: TestCard[] = [
  { number: '4111111111111111', bank: 'accepts', shows: 'is linked at once' },
  { number: '5100000000000008', bank: 'accepts', shows: 'is linked at once, a Mastercard' },
  { number: '4111111111111103', bank: 'asks', shows: 'asks the customer to approve' },
  { number: '4111111111111129', bank: 'asks on its site', shows: 'asks on a page of its own' },
  { number: '4111111111111137', bank: 'checks device', shows: 'checks the device first' },
  { number: '4111111111111178', bank: 'checks device and asks', shows: 'checks the device, then asks too' },
  { number: '4111111111111145', bank: 'refuses', shows: 'is linked, but pays nothing' },
  {
    number: '4111111111111152',
    bank: 'refuses',
    rejection: '306',
    shows: 'is of a kind that is not accepted',
  },
  { number: '4111111111111160', bank: 'refuses', rejection: '101', shows: 'is refused' },
];

export const findTestCard = (number: string): TestCard | undefined =>
  TEST_CARDS.find((card) => card.number === number);

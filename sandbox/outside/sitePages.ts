interface SitePage {
  title: string;
  /** Heading and text. */
  sections: [string, string][];
}

/** The public web site's pages, by the last segment of their address. */
export const SITE_PAGES: Record<string, SitePage> = {
  'terms-of-use': {
    title: 'Terms of use',
    sections: [
      [
        'Who we are',
        'Varbo lets you split a purchase into instalments without interest. These terms apply whenever you use our app, our card or this site.',
      ],
      [
        'Your account',
        'You must be 18 or over and live in a country that we serve. Keep your password and passcode to yourself and tell us at once when you think that somebody else knows them.',
      ],
      [
        'Paying',
        'You agree to pay each instalment on its day. We collect it from the debit card that you have linked. You can always pay earlier.',
      ],
      ['Closing your account', 'You can close your account in the app once every purchase is paid.'],
    ],
  },
  'privacy-policy': {
    title: 'Privacy policy',
    sections: [
      [
        'What we know about you',
        'Your name, contact details and date of birth, what you buy with Varbo, and, when you let us, what your bank tells us about your account.',
      ],
      [
        'What we use it for',
        'To decide how much we can lend you, to collect payments, to keep fraudsters out and to help you when you write to us.',
      ],
      [
        'Who else sees it',
        'Credit reference agencies, the bank that issues your card and companies that check identities for us. We sell nothing.',
      ],
      [
        'Your rights',
        'You can ask for a copy of what we hold, have it corrected and, once you owe us nothing, have it deleted.',
      ],
    ],
  },
  'electronic-communications-disclosure': {
    title: 'Electronic communications',
    sections: [
      [
        'Everything by email and in the app',
        'You agree to get agreements, statements and notices electronically. You can ask for a paper copy at any time.',
      ],
      [
        'Changing your mind',
        'Write to us to withdraw your agreement. We then close your account, and you pay what is left as agreed.',
      ],
    ],
  },
  'facial-scan-policy-and-release': {
    title: 'Facial scans',
    sections: [
      [
        'Why your face',
        'We compare a photo of you with the one on your identity document, to be sure that nobody else opens an account in your name.',
      ],
      ['How long it is kept', 'The scan is deleted within a year of the check.'],
    ],
  },
  'debt-resolution': {
    title: 'Finding a way out of debt',
    sections: [
      [
        'We work with you',
        'Your Varbo account is looked after by our team. Call us to agree on payments that you can afford.',
      ],
    ],
  },
  'open-banking': {
    title: 'Your account is connected',
    sections: [['Back to the app', 'You can close this page.']],
  },
  'open-banking-terms': {
    title: 'Yapily’s Terms & Conditions',
    sections: [
      [
        'What Yapily does for you',
        'When you ask it to, Yapily reads your account at your bank and passes on what it finds to Varbo. It cannot move your money.',
      ],
      [
        'Ending it',
        'Your bank asks you every 90 days. You can end the access at any time, here or at your bank.',
      ],
    ],
  },
  'open-banking-privacy': {
    title: 'Yapily’s Privacy Policy',
    sections: [
      [
        'What Yapily reads',
        'The name on your account, its number, its balance and up to 12 months of payments.',
      ],
      ['How long it is kept', 'Until you end the access.'],
    ],
  },
};

export const HOME: SitePage = {
  title: 'Pay in instalments. Without interest.',
  sections: [
    [
      'Shop anywhere',
      'Unlock your card in the app, pay online or in a shop, and split the price over six weeks or three months.',
    ],
    ['No surprises', 'You see every payment and every fee before you buy.'],
  ],
};

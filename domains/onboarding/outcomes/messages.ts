import { defineMessages } from '@/i18n/defineMessages';

export const acceptedMessages = defineMessages({
  title: { id: 'accepted.title', defaultMessage: 'Thanks for signing up to Varbo!' },
  text: { id: 'accepted.text', defaultMessage: 'We’ll email you when we have verified your details' },
});

export const waitlistMessages = defineMessages({
  title: { id: 'waitlist.title', defaultMessage: 'You’re on the list 💚' },
  text: {
    id: 'waitlist.text',
    defaultMessage: 'We’ve added you to the Varbo waitlist and we’ll be in touch soon.',
  },
});

export const ineligibleMessages = defineMessages<
  'title' | 'defaultBodyOne' | 'eligibilityRequirementsLink' | 'defaultBodyTwo' | 'contactSupport'
>({
  title: { id: 'ineligible.title', defaultMessage: 'Thank you for your interest in Varbo' },
  defaultBodyOne: {
    id: 'ineligible.defaultBodyOne',
    defaultMessage: 'Unfortunately, your application does not meet our {eligibility} at this time.',
  },
  eligibilityRequirementsLink: {
    id: 'ineligible.eligibilityRequirementsLink',
    defaultMessage: 'eligibility requirements',
  },
  defaultBodyTwo: {
    id: 'ineligible.defaultBodyTwo',
    defaultMessage: 'Please feel free to reach our Support team for any questions.',
  },
  contactSupport: { id: 'ineligible.contactSupport', defaultMessage: 'Contact Support' },
});

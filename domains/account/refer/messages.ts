import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages<
  | 'title'
  | 'inviteFriendSameAmount'
  | 'inviteFriendDifferentAmount'
  | 'messageSameAmount'
  | 'messageDifferentAmount'
  | 'shareYourLink'
  | 'howItWorks'
  | 'oneMessage'
  | 'twoMessage'
  | 'threeMessage'
  | 'termsAndConditions'
  | 'linkCopied'
  | 'generalErrorMessage'
>({
  title: { id: 'referAFriend.referAndEarnTitle', defaultMessage: 'Refer and earn' },
  inviteFriendSameAmount: {
    id: 'referAFriend.inviteFriendSameAmount',
    defaultMessage: 'Refer a friend. Earn {reward} each.',
  },
  inviteFriendDifferentAmount: {
    id: 'referAFriend.inviteFriendDifferentAmount',
    defaultMessage: '{referrerReward} for you. {refereeReward} for them.',
  },
  messageSameAmount: {
    id: 'referAFriend.messageSameAmount',
    defaultMessage:
      "Tell your friends about Varbo and you'll both get {reward} in Rewards when they've made their first Tap and Pay purchase.",
  },
  messageDifferentAmount: {
    id: 'referAFriend.messageDifferentAmount',
    defaultMessage:
      "Refer a friend and you'll both be rewarded when they've made their first Tap and Pay purchase.",
  },
  shareYourLink: { id: 'referAFriend.shareYourLink', defaultMessage: 'Share your link' },
  howItWorks: { id: 'referAFriend.howItWorks', defaultMessage: 'How it works' },
  oneMessage: {
    id: 'referAFriend.oneMessage',
    defaultMessage: 'Share your unique link with as many friends as you like.',
  },
  twoMessage: {
    id: 'referAFriend.twoMessage.text',
    defaultMessage:
      "You'll earn {reward} and they'll earn {refereeReward} when they Tap and Pay with Varbo for the first time.",
  },
  threeMessage: {
    id: 'referAFriend.threeMessage',
    defaultMessage: 'It’s as simple as that. Start sharing...',
  },
  termsAndConditions: { id: 'referAFriend.termsAndConditions', defaultMessage: 'Terms and conditions' },
  linkCopied: { id: 'referAFriend.linkCopied.description', defaultMessage: 'Copied Link Successfully' },
  generalErrorMessage: { id: 'referAFriend.generalErrorMessage', defaultMessage: 'Something went wrong' },
});

/** The invitation that a friend is sent, with the link below it. */
export const inviteMessages = defineMessages<'subject' | 'sameAmount' | 'differentAmount'>({
  subject: {
    id: 'referAFriend.inviteSubject',
    defaultMessage: 'Earn {reward} when you sign up to Varbo',
  },
  sameAmount: {
    id: 'referAFriend.inviteMessageSameAmount',
    defaultMessage:
      'Hey! Join me and over 3 million users who love Varbo. Sign up to the Varbo app on your mobile using my link below and we’ll both get {reward} in Rewards when you make your first Tap and Pay purchase.',
  },
  differentAmount: {
    id: 'referAFriend.inviteMessageDifferentAmount',
    defaultMessage:
      'Hey! Join me and over 3 million users who love Varbo. Sign up to the Varbo app on your mobile using my link below and you’ll get {reward} when you pay by Tap and Pay for the first time.',
  },
});

export const friendsMessages = defineMessages({
  friends: { id: 'referAFriend.friends', defaultMessage: 'Friends' },
  complete: { id: 'referAFriend.complete', defaultMessage: 'Completed' },
  inProgress: { id: 'referAFriend.inProgress', defaultMessage: 'Pending' },
  seeMore: { id: 'referAFriend.seeMore', defaultMessage: 'See more' },
});

import { __iconData as alarmClock } from 'lucide-react-native/icons/alarm-clock';
import { __iconData as alarmClockCheck } from 'lucide-react-native/icons/alarm-clock-check';
import { __iconData as arrowUp } from 'lucide-react-native/icons/arrow-up';
import { __iconData as arrowUpDown } from 'lucide-react-native/icons/arrow-up-down';
import { __iconData as bell } from 'lucide-react-native/icons/bell';
import { __iconData as bowArrow } from 'lucide-react-native/icons/bow-arrow';
import { __iconData as cake } from 'lucide-react-native/icons/cake';
import { __iconData as calendarDays } from 'lucide-react-native/icons/calendar-days';
import { __iconData as calendarSync } from 'lucide-react-native/icons/calendar-sync';
import { __iconData as camera } from 'lucide-react-native/icons/camera';
import { __iconData as check } from 'lucide-react-native/icons/check';
import { __iconData as chevronDown } from 'lucide-react-native/icons/chevron-down';
import { __iconData as chevronLeft } from 'lucide-react-native/icons/chevron-left';
import { __iconData as chevronRight } from 'lucide-react-native/icons/chevron-right';
import { __iconData as circle } from 'lucide-react-native/icons/circle';
import { __iconData as circleCheck } from 'lucide-react-native/icons/circle-check';
import { __iconData as circleDollarSign } from 'lucide-react-native/icons/circle-dollar-sign';
import { __iconData as circleEuro } from 'lucide-react-native/icons/circle-euro';
import { __iconData as circleExclamationPoint } from 'lucide-react-native/icons/circle-exclamation-point';
import { __iconData as circlePoundSterling } from 'lucide-react-native/icons/circle-pound-sterling';
import { __iconData as circleQuestionMark } from 'lucide-react-native/icons/circle-question-mark';
import { __iconData as circleUserRound } from 'lucide-react-native/icons/circle-user-round';
import { __iconData as circleX } from 'lucide-react-native/icons/circle-x';
import { __iconData as clock3 } from 'lucide-react-native/icons/clock-3';
import { __iconData as copy } from 'lucide-react-native/icons/copy';
import { __iconData as creditCard } from 'lucide-react-native/icons/credit-card';
import { __iconData as backspace } from 'lucide-react-native/icons/delete';
import { __iconData as eye } from 'lucide-react-native/icons/eye';
import { __iconData as eyeOff } from 'lucide-react-native/icons/eye-off';
import { __iconData as faceSlightlySmiling } from 'lucide-react-native/icons/face-slightly-smiling';
import { __iconData as fileSearch } from 'lucide-react-native/icons/file-search';
import { __iconData as fileText } from 'lucide-react-native/icons/file-text';
import { __iconData as fingerprintPattern } from 'lucide-react-native/icons/fingerprint-pattern';
import { __iconData as gauge } from 'lucide-react-native/icons/gauge';
import { __iconData as gift } from 'lucide-react-native/icons/gift';
import { __iconData as house } from 'lucide-react-native/icons/house';
import { __iconData as idCard } from 'lucide-react-native/icons/id-card';
import { __iconData as info } from 'lucide-react-native/icons/info';
import { __iconData as landmark } from 'lucide-react-native/icons/landmark';
import { __iconData as link } from 'lucide-react-native/icons/link';
import { __iconData as loaderCircle } from 'lucide-react-native/icons/loader-circle';
import { __iconData as lock } from 'lucide-react-native/icons/lock';
import { __iconData as lockKeyhole } from 'lucide-react-native/icons/lock-keyhole';
import { __iconData as logOut } from 'lucide-react-native/icons/log-out';
import { __iconData as mail } from 'lucide-react-native/icons/mail';
import { __iconData as megaphone } from 'lucide-react-native/icons/megaphone';
import { __iconData as nfc } from 'lucide-react-native/icons/nfc';
import { __iconData as pencil } from 'lucide-react-native/icons/pencil';
import { __iconData as phone } from 'lucide-react-native/icons/phone';
import { __iconData as play } from 'lucide-react-native/icons/play';
import { __iconData as receiptText } from 'lucide-react-native/icons/receipt-text';
import { __iconData as repeat } from 'lucide-react-native/icons/repeat';
import { __iconData as rocket } from 'lucide-react-native/icons/rocket';
import { __iconData as rotateCcw } from 'lucide-react-native/icons/rotate-ccw';
import { __iconData as scan } from 'lucide-react-native/icons/scan';
import { __iconData as scanFace } from 'lucide-react-native/icons/scan-face';
import { __iconData as search } from 'lucide-react-native/icons/search';
import { __iconData as settings } from 'lucide-react-native/icons/settings';
import { __iconData as shoppingBag } from 'lucide-react-native/icons/shopping-bag';
import { __iconData as shoppingCart } from 'lucide-react-native/icons/shopping-cart';
import { __iconData as shuffle } from 'lucide-react-native/icons/shuffle';
import { __iconData as slidersHorizontal } from 'lucide-react-native/icons/sliders-horizontal';
import { __iconData as smartphone } from 'lucide-react-native/icons/smartphone';
import { __iconData as squareCheck } from 'lucide-react-native/icons/square-check';
import { __iconData as squareUserRound } from 'lucide-react-native/icons/square-user-round';
import { __iconData as sun } from 'lucide-react-native/icons/sun';
import { __iconData as ticketPercent } from 'lucide-react-native/icons/ticket-percent';
import { __iconData as trendingUp } from 'lucide-react-native/icons/trending-up';
import { __iconData as triangleExclamationPoint } from 'lucide-react-native/icons/triangle-exclamation-point';
import { __iconData as undo2 } from 'lucide-react-native/icons/undo-2';
import { __iconData as userRound } from 'lucide-react-native/icons/user-round';
import { __iconData as walletCards } from 'lucide-react-native/icons/wallet-cards';
import { __iconData as wrench } from 'lucide-react-native/icons/wrench';
import { __iconData as x } from 'lucide-react-native/icons/x';
import { __iconData as zap } from 'lucide-react-native/icons/zap';
import {
  filledCart,
  filledPersonWithQuestion,
  filledShop,
  menu,
  payNow,
  payOverSixWeeks,
  payOverThreeMonths,
  ringed,
  ringWithDot,
} from './composed';
import type { GlyphShape } from './Glyph';

/** Lucide's icons and some of ours in their style, under the app's names. All take the colour they are given. */
export const glyphs = {
  AccountFilled: { icon: circleUserRound, filled: [2] },
  AccountUnfilled: { icon: circleUserRound },
  AndroidFace: { icon: faceSlightlySmiling },
  AndroidFingerprint: { icon: fingerprintPattern },
  Backspace: { icon: backspace },
  Bell: { icon: bell },
  Bolt: { icon: zap },
  Boost: { icon: rocket },
  BowWithArrow: { icon: bowArrow },
  Cake: { icon: cake },
  CalendarFilled: { icon: calendarDays, filled: [2] },
  CalendarFlat: { icon: calendarDays },
  Camera: { icon: camera },
  CardContactless: { icon: nfc },
  CardFlat: { icon: creditCard },
  CheckFlat: { icon: check },
  CheckMarkCircle: { icon: circleCheck, filled: [0] },
  CheckMarkCircleOutline: { icon: circleCheck },
  CheckmarkSquareFilled: { icon: squareCheck, filled: [0], viewBox: '2 2 20 20' },
  ChevronDown: { icon: chevronDown, viewBox: '5 8 14 8', strokeWidth: 1.6 },
  ChevronLeft: { icon: chevronLeft, viewBox: '8 5 8 14', strokeWidth: 1.6 },
  ChevronRight: { icon: chevronRight, viewBox: '8 5 8 14', strokeWidth: 1.6 },
  CircleUSD: { icon: circleDollarSign },
  ClockFilledRight: { icon: clock3, filled: [0] },
  ClockRight: { icon: clock3 },
  Close: { icon: x, viewBox: '5 5 14 14' },
  CloseFlat: { icon: x },
  Cog: { icon: settings },
  CreditCard: { icon: creditCard },
  CreditCardFilled: { icon: creditCard, filled: [0] },
  Delete: { icon: circleX },
  Document: { icon: fileText },
  DocumentMagnifyingGlass: { icon: fileSearch },
  Dollar: { icon: circleDollarSign },
  DoubleCreditCard: { icon: walletCards },
  Duplicate: { icon: copy },
  Edit: { icon: pencil },
  Email: { icon: mail },
  Envelope: { icon: mail },
  Euro: { icon: circleEuro },
  ExclamationMarkCircle: { icon: circleExclamationPoint, filled: [0] },
  ExclamationMarkRounded: { icon: circleExclamationPoint },
  EyeHide: { icon: eyeOff },
  EyeShow: { icon: eye },
  FaceId: { icon: scanFace },
  Filter: { icon: slidersHorizontal },
  Fingerprint: { icon: fingerprintPattern },
  Gauge: { icon: gauge },
  HelpFilled: { icon: circleQuestionMark, filled: [0] },
  HelpUnfilled: { icon: circleQuestionMark },
  HomeUnfilled: { icon: house },
  House: { icon: house },
  ID: { icon: idCard },
  IDWithBorder: { icon: squareUserRound },
  InStoreFilled: filledShop,
  Info: { icon: info },
  InfoFill: { icon: info, filled: [0] },
  Limit: { icon: trendingUp },
  Link: { icon: link },
  Loader: { icon: loaderCircle },
  Lock: { icon: lock },
  LockAndKeyhole: { icon: lockKeyhole },
  Logout: { icon: logOut },
  MagnifyingGlass: { icon: search },
  Mail: { icon: mail },
  Megaphone: { icon: megaphone },
  Menu: menu,
  OnlineFilled: { icon: smartphone, filled: [0] },
  PersonQuestionFill: filledPersonWithQuestion,
  Play: { icon: play, filled: [0] },
  PurchasesFilled: { icon: receiptText, filled: [3] },
  PurchasesUnfilled: { icon: receiptText },
  RadioButtonOff: { icon: circle },
  RadioButtonOn: { icon: ringWithDot },
  Refund2: { icon: undo2 },
  Repeat: { icon: repeat },
  Return: { icon: rotateCcw },
  Rewards: { icon: gift },
  SavingBank: { icon: landmark },
  SegmentedBox: { icon: scan },
  ShoppingBag: { icon: shoppingBag },
  ShoppingCart: { icon: shoppingCart },
  ShoppingCartFill: filledCart,
  Shuffle: { icon: shuffle },
  SinglePerson: { icon: userRound },
  Snooze: { icon: alarmClock },
  SnoozeSuccess: { icon: alarmClockCheck },
  Sort: { icon: arrowUpDown },
  Sterling: { icon: circlePoundSterling },
  SterlingThinBorder: { icon: circlePoundSterling, strokeWidth: 1.5 },
  Subscription: { icon: calendarSync },
  Sun: { icon: sun },
  Telephone: { icon: phone },
  Tools: { icon: wrench },
  UpArrowFlat: { icon: arrowUp },
  UpwardsArrow: { icon: arrowUp, viewBox: '3.5 3.5 17 17', strokeWidth: 3 },
  Voucher: { icon: ticketPercent },
  Warning: { icon: triangleExclamationPoint },
  PaymentCircle: ringed(shoppingBag),
  RepeatCircle: ringed(repeat),
  RewardsCircle: ringed(gift),
  ShopAndSaveCircle: ringed(creditCard),
  PayNowCalendar: { icon: payNow },
  PayNowCalendarNowSelected: { icon: payNow, filled: [0, 1] },
  PayOver3Calendar: { icon: payOverThreeMonths },
  PayOver3CalendarSelected: { icon: payOverThreeMonths, filled: [0, 1] },
  PayOver6Calendar: { icon: payOverSixWeeks },
  PayOver6CalendarSelected: { icon: payOverSixWeeks, filled: [0, 1] },
} satisfies Record<string, GlyphShape>;

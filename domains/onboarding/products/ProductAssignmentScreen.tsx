import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { useSelector } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import { TrackingContext, TrackingEventType, TrackingScreenName } from '@/shared/domain/tracking';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useCountry } from '@/state/app/useCountry';
import { signUpProductSelector } from '@/state/signUp/selectors';
import { Button } from '@/ui/controls/Button';
import { useDisabledBackNavigation } from '@/ui/hooks/useDisabledBackNavigation';
import { Box } from '@/ui/layout/Box';
import { ExpandableBox } from '@/ui/layout/ExpandableBox';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { RemoteImage } from '@/ui/retailer/RemoteImage';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { useAppsFlyerEvent } from '../useAppsFlyerEvent';
import { messages } from './messages';
import { ProductFeature } from './ProductFeature';
import { EXPANDED_PRODUCT_FEATURES, PINNED_PRODUCT_FEATURES } from './productFeatures';
import {
  PRODUCT_LINE_IMAGE_NAMES,
  PRODUCT_LINE_REPRESENTATIVE_VALUES,
  PRODUCT_LINE_UTM_PRODUCT_NAMES,
  toProductLine,
  VarboProductLineCode,
} from './productLines';
import { RepresentativeExample } from './RepresentativeExample';
import { SEGMENTATION } from './segmentation';
import { useReadToEnd } from './useReadToEnd';

/** Presents the product line that the credit decision has assigned. */
export function ProductAssignmentScreen() {
  const navigation = useNavigation();
  const { getS3URL } = useCountry();
  const product = useSelector(signUpProductSelector);
  // Only the developer screens in `domains/playground` open this screen without a product.
  const line = toProductLine(product) ?? VarboProductLineCode.VARBO_KEYSTONE;
  const { isRead, scroller, finish } = useReadToEnd();
  const list = useRef<ScrollViewInstance>(null);
  const [isOpen, setOpen] = useState(false);
  useDisabledBackNavigation(navigation);
  useAppsFlyerEvent('product_assignment_page');

  const promised = product?.utmProductLineName;
  const isPromiseKept = !promised || promised === PRODUCT_LINE_UTM_PRODUCT_NAMES[line];
  const { APR } = PRODUCT_LINE_REPRESENTATIVE_VALUES[line];

  const toggle = () => {
    setOpen(!isOpen);
    if (!isOpen) setTimeout(() => list.current?.scrollToEnd(), OPENING);
  };

  const goOn = () => {
    mixpanelTrack(TrackingContext.PRODUCT_ASSIGN_CONTINUE, {
      ...SEGMENTATION,
      event_type: TrackingEventType.BUTTON_TAP,
      screen_name: TrackingScreenName.PRODUCT_ASSIGN,
      tracking_product_line: line,
    });
    navigation.navigate(RouteNames.CREDIT_SUCCESS);
  };

  return (
    <ScreenBox colorMode="light" expanded insetTopEnabled insetBottomEnabled>
      <ScrollableBox ref={list} showsVerticalScrollIndicator={false} {...scroller} testID="product-page">
        <Box ph="m" pt="xl">
          <FormattedMessage
            {...messages[`title-${line}`]}
            type="Title1Regular"
            role="heading"
            testID="product-title"
          />
          {!isPromiseKept && (
            <FormattedMessage
              {...messages[`subtitle-${line}`]}
              values={{
                APRPercent: (
                  <FormattedMessage {...messages.APRPercent} values={{ APR }} type="SubheadlineBold" />
                ),
              }}
              type="Subheadline"
              mt="s"
            />
          )}
          <RemoteImage
            source={{ uri: getS3URL({ fileName: `product-${PRODUCT_LINE_IMAGE_NAMES[line]}.png` }) }}
            style={PICTURE}
          />
        </Box>
        <Box ph="m" pt="l" pb="xl">
          <FormattedMessage {...messages[`feature-title-${line}`]} type="HeadlineBold" role="heading" />
          <Box role="list" mb="m">
            {PINNED_PRODUCT_FEATURES[line].map((feature) => (
              <ProductFeature key={feature.message} {...feature} />
            ))}
          </Box>
          <ExpandableBox
            title={isOpen ? messages.seeLess : messages.seeMore}
            titleStyle="SubheadlineBold"
            open={isOpen}
            onArrowPress={toggle}
            border={false}
            expandTitle={false}
            iconAutoMarginLeft={false}
            iconMarginLeft={16}
            p="none"
          >
            <Box role="list">
              {EXPANDED_PRODUCT_FEATURES[line].map((feature) => (
                <ProductFeature key={feature.message} {...feature} />
              ))}
            </Box>
          </ExpandableBox>
          <RepresentativeExample line={line} onFocus={finish} />
        </Box>
      </ScrollableBox>
      <Box ph="m" pt="m" pb="m">
        <Button title={messages.continue} disabled={!isRead} onPress={goOn} testID="continue-cta" />
      </Box>
    </ScreenBox>
  );
}

/** How long to wait until the opened panel has made room for its features, in milliseconds. */
const OPENING = 400;

const PICTURE = { width: '100%', aspectRatio: 1.33, marginTop: 16 } as const;

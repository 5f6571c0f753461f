import { useNavigation, useRoute } from '@react-navigation/native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { spacing } from '@/shared/theme/spacing';
import { Button } from '@/ui/controls/Button';
import { TouchArea } from '@/ui/controls/TouchArea';
import { HeaderIcon } from '@/ui/headers/HeaderIcon';
import { TitleNavHeader } from '@/ui/headers/TitleNavHeader';
import { Box } from '@/ui/layout/Box';
import { Divider } from '@/ui/layout/Divider';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { FriendsList } from './FriendsList';
import { HeroImage } from './HeroImage';
import { HowItWorks } from './HowItWorks';
import { LinkBox } from './LinkBox';
import { messages } from './messages';
import { useReferral } from './useReferral';

/** Where the customer invites friends. */
export function ReferAFriendScreen() {
  const navigation = useNavigation();
  const route = useRoute();
  const { bottom } = useSafeAreaInsets();
  const { rewards, link, copy, share, leave, openHelp, openTerms } = useReferral();
  const [heading, text] = rewards?.isSame
    ? [messages.inviteFriendSameAmount, messages.messageSameAmount]
    : [messages.inviteFriendDifferentAmount, messages.messageDifferentAmount];
  const values = rewards && { ...rewards, reward: rewards.refereeReward };

  return (
    <Box expanded colorMode="light" paddingBottom={bottom || spacing.values.m}>
      <TitleNavHeader
        navigation={navigation}
        route={route}
        title={messages.title}
        onBack={leave}
        right={
          openHelp && (
            <HeaderIcon
              iconName="HelpUnfilled"
              size={26}
              colorMode="light"
              color="slate"
              accessibilityLabel="Terms and conditions"
              onPress={openHelp}
              testID="referral-help-icon"
            />
          )
        }
      />
      <ScrollableBox colorMode="light">
        <HeroImage reward={rewards?.referrerValue} />
        <Box mh="m" gap={8}>
          {values && (
            <>
              <FormattedMessage {...heading} values={values} type="Title2" role="heading" aria-level={2} />
              <FormattedMessage {...text} values={values} color="darkGrey" />
            </>
          )}
          <FormattedMessage {...messages.shareYourLink} type="Title2" role="heading" aria-level={2} mt="m" />
          <LinkBox link={link} onPress={copy} />
        </Box>
        <Box mt="l">
          <HowItWorks rewards={rewards}>
            {openTerms && (
              <TermsLink role="link" onPress={openTerms}>
                <FormattedMessage
                  {...messages.termsAndConditions}
                  type="CaptionBold"
                  textDecorationLine="underline"
                />
              </TermsLink>
            )}
          </HowItWorks>
        </Box>
        <FriendsList />
      </ScrollableBox>
      <Divider />
      <Box pt="m" ph="m">
        <Button title={messages.shareYourLink} onPress={share} testID="share-invite-link" />
      </Box>
    </Box>
  );
}

const TermsLink = styled(TouchArea)`
  align-self: flex-start;
  min-height: 44px;
  justify-content: center;
  margin-top: 8px;
`;

import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { ListItem } from '@/ui/lists/ListItem';
import { OptionListItem } from '@/ui/lists/OptionListItem';
import { StyledText } from '@/ui/text/StyledText';
import { sections } from './sections';

/** Opens many of the app's screens, without the journey that leads there. */
export const PlaygroundFastTravelScreen = () => (
  <ScrollableBox colorMode="light" flexGrow={1} pb="l" insetBottomEnabled>
    <Box ph="l" pv="m" gap={8}>
      <StyledText type="LargeTitle" role="heading">
        Fast Travel
      </StyledText>
      <StyledText type="Caption">
        Please don't try to navigate further into these screens, just return to Fast Travel and select the
        next screen.
      </StyledText>
      <StyledText type="CaptionBold">
        * Back navigation may be unstable, restart the app if you get stuck.
      </StyledText>
    </Box>
    {sections.map(({ title, subtitle, rows }) => (
      <Box key={subtitle ?? title}>
        {title && (
          <StyledText type="Title2" role="heading" aria-level={2} mh="l" mt="l" mb="s">
            {title}
          </StyledText>
        )}
        {subtitle && (
          <StyledText type="BodyBold" role="heading" aria-level={3} mh="l" mt="m">
            {subtitle}
          </StyledText>
        )}
        {Object.entries(rows).map(([label, open]) =>
          open ? (
            <OptionListItem key={label} colorMode="light" label={label} onPress={open} bottomBorder />
          ) : (
            <ListItem
              key={label}
              labelItem={<StyledText color="darkGrey">{label}</StyledText>}
              rightItem={<Icon name="Close" color="darkGrey" colorMode="light" size={12} mr="l" />}
              bottomBorder
            />
          ),
        )}
      </Box>
    ))}
  </ScrollableBox>
);

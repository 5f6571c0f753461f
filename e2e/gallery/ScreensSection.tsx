/*
 * Puts components made for a whole screen into boxes of fixed height, 400 and 360, so that they
 * can stand in a page among other sections. The first holds a form with five fields and a footer
 * button, the second two logo screens side by side.
 */
import { useForm } from 'react-hook-form';
import { Button } from '@/ui/controls/Button';
import { FormScreen, ROOM_FOR_ERROR } from '@/ui/forms/FormScreen';
import { TextInput } from '@/ui/forms/TextInput';
import { Box } from '@/ui/layout/Box';
import { LogoBgScreenBox } from '@/ui/layout/LogoBgScreenBox';
import { StyledText } from '@/ui/text/StyledText';
import { Section } from './Section';

/**
 * Each entry is a field's name in the form, its placeholder and its React key, so entries must
 * differ. They must also have no dots, which react-hook-form reads as a path into nested values.
 */
const names = ['First name', 'Last name', 'Preferred name', 'Email address', 'Mobile number'] as const;

export function ScreensSection() {
  // Builds an object such as `{ 'First name': '', 'Last name': '' }`, so every field starts with a
  // defined value.
  const { control } = useForm({ defaultValues: Object.fromEntries(names.map((name) => [name, ''])) });
  return (
    <>
      <Section title="A screen with a form" edgeToEdge>
        <Box height={400}>
          <FormScreen footer={<Button title="Continue" onPress={() => {}} />}>
            <StyledText type="Title2" center mb="m" role="heading" aria-level={2}>
              About you
            </StyledText>
            {names.map((name) => (
              <TextInput key={name} control={control} name={name} placeholder={name} style={ROOM_FOR_ERROR} />
            ))}
          </FormScreen>
        </Box>
      </Section>
      <Section title="Screens with the logo behind their content">
        <Box horizontal gap={8} height={360}>
          <LogoBgScreenBox vertical centered>
            <StyledText type="Title3" color="white" center>
              We will be back soon
            </StyledText>
          </LogoBgScreenBox>
          <LogoBgScreenBox vertical centered colorMode="light" logoPosition="right">
            <StyledText type="Title3" center>
              We will be back soon
            </StyledText>
          </LogoBgScreenBox>
        </Box>
      </Section>
    </>
  );
}

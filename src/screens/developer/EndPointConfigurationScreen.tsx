/*
 * Draws the developer options as two sections, one for service addresses and one for clearing
 * stored hints. The components here hold no state: useForm supplies the field values and the
 * handlers, and typed text goes back to it through the setters. Edits stay in the form's draft
 * until the save button applies them, while a reset takes effect at once.
 */
import styled, { useTheme } from 'styled-components/native';
import Button from '@/components/buttons/Button';
import StyledTextInput from '@/components/forms/StyledTextInput';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { Subtitle1 } from '@/components/text/Typography';
import { useForm } from './useForm';

/** For developers: changes the origins of the REST services until the app restarts, and resets one-time hints. */
export const EndPointConfigurationScreen = () => (
  <SafeAreaViewContainer>
    <Form />
  </SafeAreaViewContainer>
);

type FieldProps = { label: string; value: string; onChangeText: (text: string) => void };

/**
 * A controlled input, which shows only what the form's draft holds. Capitals and corrections are
 * off because the keyboard would otherwise alter a typed address.
 */
const Field = ({ label, value, onChangeText }: FieldProps) => (
  <>
    <Label>{label}</Label>
    <Row>
      <StyledTextInput
        placeholder={label}
        value={value}
        onChangeText={onChangeText}
        keyboardType="url"
        textContentType="URL"
        autoCapitalize="none"
        autoCorrect={false}
      />
    </Row>
  </>
);

/**
 * Sits inside the safe area and is the one place that calls useForm, so both sections work on the
 * same draft.
 */
function Form() {
  const { colors } = useTheme();
  const form = useForm();

  return (
    <Page onPress={form.onBlur}>
      <Header pageTitle="Developer options" />
      <Section>
        <Field label="Tavlo API" value={form.endpointTavlo} onChangeText={form.setEndpointTavlo} />
        <Field label="Topbar API" value={form.endpointTopbar} onChangeText={form.setEndpointTopbar} />
        <Button text="Reset to default" backgroundColor={colors.red} onPress={form.onPressReset} />
        <Button text="Save" isActive={form.isActiveSaveButton} onPress={form.onPressSave} />
      </Section>
      <Section>
        <Label>Cache Settings</Label>
        <Button
          text="Clear tooltip data"
          icon="trash-1"
          backgroundColor={colors.red}
          onPress={form.onPressResetTooltips}
        />
        <Button
          text="Clear store review data"
          icon="trash-1"
          backgroundColor={colors.red}
          onPress={form.onPressResetStoreReview}
        />
      </Section>
    </Page>
  );
}

/**
 * The whole page is pressable so that a tap outside the inputs and buttons reaches onBlur, which
 * hides the keyboard.
 */
const Page = styled.Pressable`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;

const Section = styled.View`
  gap: 12px;
  padding: 16px;
`;

const Label = styled(Subtitle1)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Row = styled.View`
  flex-direction: row;
`;

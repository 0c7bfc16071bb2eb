import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { InfoIcon, WarningIcon } from '../labels/InfoIcons';
import { Pressable } from '../Pressable';
import { Caption3 } from '../text/Typography';

type NotificationCardProps = {
  type?: string;
  text?: ReactNode;
  link?: { text: string; onPress: () => void };
  children?: ReactNode;
  mt?: number;
  mb?: number;
  testID?: string;
  /** "alert" if it appears after a failure. */
  role?: 'alert';
};

/** The information box; `type` "error" turns it into a warning. */
export default function NotificationCard({
  type,
  text,
  link,
  children,
  mt = 0,
  mb = 0,
  testID,
  role,
}: NotificationCardProps) {
  const isError = type === 'error';

  return (
    <Card $isError={isError} style={{ marginTop: mt, marginBottom: mb }} testID={testID}>
      <IconColumn>{isError ? <WarningIcon /> : <InfoIcon />}</IconColumn>
      {text ? (
        <Message>
          <InfoCardText role={role} error={isError}>
            {text}
          </InfoCardText>
          {link && (
            <LinkButton role="link" hitSlop={10} onPress={link.onPress} testID={testID && `${testID}-button`}>
              <InfoCardPressableText>{link.text}</InfoCardPressableText>
            </LinkButton>
          )}
        </Message>
      ) : (
        children
      )}
    </Card>
  );
}

const Card = styled.View<{ $isError: boolean }>`
  flex-direction: row;
  align-items: center;
  max-width: 100%;
  min-height: 48px;
  padding: 12px 12px 12px 0;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme, $isError }) => ($isError ? theme.colors.errorBackground : theme.colors.blue3)};
`;

const IconColumn = styled.View`
  align-items: center;
  width: 48px;
`;

const Message = styled.View`
  flex-shrink: 1;
`;

const LinkButton = styled(Pressable)`
  align-self: flex-start;
  padding-top: 4px;
`;

export const InfoCardText = styled(Caption3)<{ error?: boolean }>`
  flex-shrink: 1;
  color: ${({ theme, error }) => (error ? theme.colors.red : theme.colors.labelColor1)};
`;

export const InfoCardPressableText = styled(Caption3)`
  color: ${({ theme }) => theme.colors.blue};
`;

/*
 * Shows the contact's avatar beside moving dots while the contact is typing. The avatar is the
 * same `Author` that messages use, and `MessageItem` hides its own when told that this line
 * already shows one.
 */
import styled from 'styled-components/native';
import { DotTypingAnimation } from '../../DotTypingAnimation';
import { Author } from './MessageItem';

type Props = { isTyping: boolean; userIcon: string; gotToProfile: () => void };

export const UserIsTyping = ({ isTyping, userIcon, gotToProfile }: Props) =>
  isTyping && (
    <Line testID="contact-is-typing">
      <Author userIcon={userIcon} isShown onPress={gotToProfile} />
      <DotTypingAnimation
        dotColor="#3b75ff"
        dotRadius={2}
        dotAmplitude={1}
        dotMargin={6}
        dotX={20}
        dotY={11}
      />
    </Line>
  );

const Line = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 8px;
  padding: 0 16px 12px;
`;

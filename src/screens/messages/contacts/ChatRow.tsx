import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Avatar } from '@/components/pictures/Avatar';
import { Body2, Subtitle1 } from '@/components/text/Typography';
import { DotTypingAnimation } from '../DotTypingAnimation';
import type { useChatView } from './useChatView';

type Props = { chat: ReturnType<typeof useChatView>; isTyping: boolean; isActive: boolean };

export function ChatRow({ chat, isTyping, isActive }: Props) {
  const { colors } = useTheme();
  const { isRead, isOffer } = chat;
  const previewColor = isOffer ? colors.blue : isRead ? colors.labelColor2 : colors.labelColor1;

  return (
    <Content $isActive={isActive} $isBlocked={chat.isBlocked}>
      <Face chat={chat} />
      <Lines>
        <Line>
          <Login weight="bold" numberOfLines={1}>
            {chat.contactLogin}
          </Login>
          <Sent numberOfLines={1}>{chat.date}</Sent>
        </Line>
        <Line>
          {isTyping ? (
            <DotTypingAnimation
              dotColor="#3b75ff"
              dotRadius={2}
              dotAmplitude={1}
              dotMargin={6}
              dotX={20}
              dotY={11}
            />
          ) : (
            <>
              {isRead && <Icon name={chat.glyph} size={16} color={colors.pressableLight} />}
              <Preview
                weight={isRead ? 'regular' : 'medium'}
                numberOfLines={1}
                style={{ color: previewColor }}
              >
                {chat.preview}
              </Preview>
            </>
          )}
        </Line>
      </Lines>
    </Content>
  );
}

function Face({ chat: { isBlocked, isOnline, isRead, userIcon } }: Pick<Props, 'chat'>) {
  const { t } = useTranslation();
  const { colors } = useTheme();

  if (isBlocked) {
    return (
      <Lock>
        <Icon name="lock_1" size={24} color={colors.labelColor1} />
      </Lock>
    );
  }
  return (
    <FaceArea>
      <Avatar picture={userIcon} size={SIZE} />
      {(isOnline || !isRead) && (
        <Dot
          style={{ backgroundColor: isRead ? colors.green : colors.orange }}
          role="img"
          aria-label={isRead ? t('online') : t('unread')}
          testID={isRead ? 'chat-online' : 'chat-unread'}
        />
      )}
    </FaceArea>
  );
}

const SIZE = 56;

const Content = styled.View<{ $isActive: boolean; $isBlocked: boolean }>`
  height: ${SIZE}px;
  flex-direction: row;
  align-items: center;
  gap: 12px;
  padding: 0 16px;
  opacity: ${({ $isBlocked }) => ($isBlocked ? 0.5 : 1)};
  background-color: ${({ theme, $isActive }) =>
    $isActive ? theme.colors.background4 : theme.colors.pageBackground};
`;

const FaceArea = styled.View`
  width: ${SIZE}px;
  height: ${SIZE}px;
`;

const Lock = styled(FaceArea)`
  align-items: center;
  justify-content: center;
  border-width: 1px;
  border-color: ${({ theme }) => theme.colors.labelColor3};
  border-radius: ${SIZE / 2}px;
`;

const Dot = styled.View`
  position: absolute;
  top: 2px;
  right: 2px;
  width: 8px;
  height: 8px;
  border-radius: 4px;
`;

const Lines = styled.View`
  flex: 1;
`;

const Line = styled.View`
  height: 24px;
  flex-direction: row;
  align-items: center;
  gap: 4px;
`;

// in a zoomed browser the date would leave no room for the name
const Login = styled(Subtitle1)`
  flex: 1;
  min-width: 60%;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Sent = styled(Body2)`
  flex-shrink: 1;
  color: ${({ theme }) => theme.colors.labelColor2};
`;

const Preview = styled(Subtitle1)`
  flex: 1;
`;

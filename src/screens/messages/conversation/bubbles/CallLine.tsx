/*
 * Draws a call as a bordered pill with a phone icon, a translated label and the duration, all in
 * one colour that `look` picks from the call's status and direction.
 */
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import type { ChatMessage } from '@/api/rest/chat';
import Icon from '@/components/Icon';
import { Body2 } from '@/components/text/Typography';
import { CallStatus } from '@/config/chat';
import { secondsToHMS } from './secondsToHMS';

/**
 * `as const` keeps each label and colour a literal type, so that `t(label)` and `colors[name]` are
 * checked against known names.
 */
const look = (status: string | null | undefined, isOutgoing: boolean) => {
  switch (status) {
    case CallStatus.MISSED:
      return { label: 'missed_call', color: 'red' } as const;
    case CallStatus.CANCELED:
      return { label: 'canceled_call', color: 'red' } as const;
    case CallStatus.FINISHED:
      // Only a finished call tells the directions apart: green if outgoing, blue if incoming.
      return isOutgoing
        ? ({ label: 'outgoing_call', color: 'green' } as const)
        : ({ label: 'incoming_call', color: 'blue' } as const);
    // A message without a `call` also lands here, as its status is undefined; `secondsToHMS` then
    // adds an empty duration.
    default:
      return { label: 'plain_call', color: 'blue' } as const;
  }
};

export function CallLine({ call, direction }: Pick<ChatMessage, 'call' | 'direction'>) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { label, color: name } = look(call?.callStatus, direction === 'outgoing');
  const color = colors[name];

  return (
    <Pill style={{ borderColor: color }}>
      <Icon name="phone_1" size={16} color={color} />
      <Body2 style={{ color }}>
        {t(label)} {secondsToHMS(call?.callDuration)}
      </Body2>
    </Pill>
  );
}

const Pill = styled.View`
  flex-direction: row;
  align-items: center;
  align-self: flex-start;
  gap: 6px;
  padding: 4px 10px;
  border-width: 1px;
  border-radius: 16px;
`;

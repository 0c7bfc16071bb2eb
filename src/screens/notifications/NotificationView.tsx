import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import type { UserNotification } from '@/api/rest/notifications';
import { Pressable } from '@/components/Pressable';
import { RemoteImage } from '@/components/pictures/RemoteImage';
import { HtmlContent } from '@/components/text/HtmlContent';
import { Caption1 } from '@/components/text/Typography';
import { textInHtml } from '@/components/text/textInHtml';
import { VisuallyHidden } from '@/components/text/VisuallyHidden';
import { webDomainPrefixes } from '@/config/linking';
import useDateFormat from '@/hooks/useDateFormat';
import { useExternalLinkNavigation } from '@/routes/useExternalLinkNavigation';
import { parseUrlAndNavigate } from './notificationLink';

const CONTENT_WIDTH = 360;

export function NotificationView({ notification }: { notification: UserNotification }) {
  const { subject, body, image, date, url, unread } = notification;
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [formatDate] = useDateFormat();
  const { navigateToHref } = useExternalLinkNavigation();

  const openLink = (link: string) => parseUrlAndNavigate(link, navigateToHref);
  const open = url ? () => openLink(url) : undefined;
  const dateText = date ? formatDate(date * 1000, 'dd MMMM, HH:mm') : '---';
  // screen readers should read each text once: as part of the button's label or, if it contains links, by itself
  const isSubjectInLabel = !!open && !hasLink(subject);
  const isBodyInLabel = !!open && !hasLink(body);
  const label = [
    unread && t('unread'),
    isSubjectInLabel && textInHtml(subject),
    ...(isBodyInLabel ? [textInHtml(body), dateText] : []),
  ];
  const html = {
    contentWidth: CONTENT_WIDTH,
    baseUrl: `${webDomainPrefixes[0]}/`,
    onLinkPress: openLink,
  };
  const bodyText = { fontFamily: 'Onest-medium', fontSize: 14, lineHeight: 20, color: colors.labelColor1 };

  return (
    <Card isInList $isUnread={!!unread} accessible={false} onPress={open}>
      {/* a button can't contain links, so it lies behind the text */}
      {open && (
        <OpenButton isInList aria-label={label.filter(Boolean).join(', ') || t('display')} onPress={open} />
      )}
      <Picture source={image} />
      <Texts>
        {!open && unread && <VisuallyHidden>{t('unread')}</VisuallyHidden>}
        <OneLine aria-hidden={isSubjectInLabel}>
          <HtmlContent {...html} html={`<div>${subject ?? ''}</div>`} tagsStyles={{ div: subjectText }} />
        </OneLine>
        <View aria-hidden={isBodyInLabel}>
          <HtmlContent {...html} html={`<div>${body ?? ''}</div>`} tagsStyles={{ div: bodyText }} />
          <DateLine>{dateText}</DateLine>
        </View>
      </Texts>
    </Card>
  );
}

const hasLink = (html?: string | null) => /<a\s/i.test(html ?? '');

const subjectText = { fontSize: 10, lineHeight: 16 };

const Card = styled(Pressable)<{ $isUnread: boolean }>`
  flex-direction: row;
  gap: 12px;
  padding: 12px;
  border-radius: 16px;
  background-color: ${({ theme: { colors }, $isUnread }) => ($isUnread ? colors.greenM : colors.cardBackground)};
`;

const OpenButton = styled(Pressable)`
  position: absolute;
  inset: 0;
  border-radius: 16px;
`;

const Picture = styled(RemoteImage)`
  width: 60px;
  height: 60px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.colors.background4};
`;

const Texts = styled.View`
  flex: 1;
`;

const OneLine = styled.View`
  max-height: 16px;
  overflow: hidden;
`;

const DateLine = styled(Caption1)`
  margin-top: 6px;
  color: ${({ theme }) => theme.colors.labelColor3};
`;

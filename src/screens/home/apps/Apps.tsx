/*
 * Shows the configured apps as a horizontal strip of cards with a logo and a translated name. The
 * hook supplies both the list and the press handler, which receives the name and the position of
 * the card. The name also serves as the React key, so it has to be unique in the configuration.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { Pressable } from '@/components/Pressable';
import { UniqTestIdEnum } from '@/components/testIds';
import { Button2 } from '@/components/text/Typography';
import { textOf } from '@/i18n/textOf';
import { SuperAppLogo } from '@/illustrations/superApps/SuperAppLogo';
import { useApps } from './useApps';

export function Apps() {
  const { t } = useTranslation();
  const { superAppPages, handleNavigateToApp } = useApps();

  // The maximum height of 56 is the top padding of 16 plus the card height of 40, so these change
  // together. On the right, 8 of padding and the last card's margin of 8 add up to the 16 used on
  // the left.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{ maxHeight: 56, paddingTop: 16 }}
      contentContainerStyle={{ paddingLeft: 16, paddingRight: 8 }}
    >
      {superAppPages.map(({ name, logo }, index) => (
        <Card
          key={name}
          testID={`${UniqTestIdEnum.HOME.APPS}${index}`}
          role="link"
          onPress={() => handleNavigateToApp(name, index)}
        >
          <SuperAppLogo logo={logo} />
          <Name weight="bold">{textOf(t, name)}</Name>
        </Card>
      ))}
    </ScrollView>
  );
}

const Card = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  min-width: 142px;
  height: 40px;
  margin-right: 8px;
  padding: 0 12px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

const Name = styled(Button2)`
  margin-left: 8px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

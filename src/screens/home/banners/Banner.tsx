import styled from 'styled-components/native';
import { Pressable } from '@/components/Pressable';
import { RemoteImage } from '@/components/pictures/RemoteImage';
import { UniqTestIdEnum } from '@/components/testIds';
import { Headline6 } from '@/components/text/Typography';

type BannerProps = {
  icon: string;
  text: string;
  backgroundColor?: string | null;
  onPress: () => void;
  index: number;
};

export function Banner({ icon, text, backgroundColor, onPress, index }: BannerProps) {
  const hasPicture = icon.length > 6 && icon.includes('svg');

  return (
    <Card
      testID={`${UniqTestIdEnum.HOME.BLOG}${index}`}
      role="link"
      onPress={onPress}
      $backgroundColor={backgroundColor}
    >
      <Text weight="bold" numberOfLines={3}>
        {text}
      </Text>
      {hasPicture && (
        <PictureArea>
          <Picture source={icon} contentFit="contain" />
        </PictureArea>
      )}
    </Card>
  );
}

const Card = styled(Pressable)<{ $backgroundColor?: string | null }>`
  flex-direction: row;
  justify-content: space-between;
  width: 260px;
  height: 100px;
  margin-right: 11px;
  padding: 12px 14px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme, $backgroundColor }) => $backgroundColor || theme.colors.white};
`;

// the card is light in both themes
const Text = styled(Headline6)`
  flex-shrink: 1;
  /* if stretched, it would show the top of a fourth line */
  align-self: flex-start;
  max-width: 70%;
  color: ${({ theme }) => theme.colors.black};
`;

const PictureArea = styled.View`
  width: 100px;
  height: 100px;
  margin: -12px -14px -12px 0;
  padding: 10px;
  align-items: center;
  justify-content: center;
`;

const Picture = styled(RemoteImage)`
  width: 75px;
  height: 75px;
`;

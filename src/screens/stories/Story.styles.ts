import { Image } from 'expo-image';
import styled, { css } from 'styled-components/native';
import Button from '@/components/buttons/Button';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { Body1, Headline6 } from '@/components/text/Typography';

export const INTERACTION_HEIGHT = 58;

export const Frame = styled.View<{ $hasBar: boolean }>`
  flex: 1;
  margin-bottom: ${({ $hasBar }) => ($hasBar ? INTERACTION_HEIGHT : 0)}px;
  border-radius: 10px;
  overflow: hidden;
`;

export const Picture = styled(Image)`
  position: absolute;
  width: 100%;
  height: 100%;
`;

const inPicturePlace = css`
  position: absolute;
  top: 45%;
  align-self: center;
`;

export const NoPicture = styled(Icon)`
  ${inPicturePlace}
  color: ${({ theme }) => theme.colors.labelColor3};
`;

export const RefreshButton = styled(Pressable)`
  ${inPicturePlace}
  z-index: 1;
  width: 80px;
  align-items: center;
`;

export const Content = styled.View`
  flex: 1;
  padding: 8px 16px 16px;
`;

export const TimingRow = styled.View`
  flex-direction: row;
  gap: 5px;
`;

export const AuthorRow = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 16px;
  padding: 12px 0;
`;

export const Author = styled(Pressable)`
  flex: 1;
  flex-direction: row;
  align-items: center;
  gap: 8px;
  min-height: 32px;
`;

export const Login = styled(Body1)`
  flex: 1;
  color: ${({ theme }) => theme.colors.white};
`;

export const TapZones = styled.View`
  flex: 1;
  flex-direction: row;
  justify-content: space-between;
`;

export const TapZone = styled(Pressable).attrs({ pressedOpacity: 1 })`
  width: 49%;
`;

export const Title = styled(Headline6)`
  margin-bottom: 12px;
  color: ${({ theme }) => theme.colors.white};
`;

export const SeeAdButton = styled(Button).attrs(({ theme }) => ({
  textColor: theme.colors.blue,
  textWeight: 'medium',
  backgroundColor: theme.colors.white,
}))``;

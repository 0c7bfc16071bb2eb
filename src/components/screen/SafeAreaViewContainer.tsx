import { useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';

type Props = { children?: ReactNode; bottomInsetsRemove?: boolean };

/**
 * The frame of a screen. Unless `bottomInsetsRemove` is false, its content reaches below a phone's lower bar, where
 * Android may have buttons: the last element leaves `useSafeAreaInsets().bottom` free.
 */
export default function SafeAreaViewContainer({ children, bottomInsetsRemove }: Props) {
  const { top, bottom, left, right } = useSafeAreaInsets();
  const params = useRoute().params as { bottomInsetsRemove?: boolean } | undefined;
  const withoutBottom = bottomInsetsRemove ?? params?.bottomInsetsRemove ?? true;

  return (
    <>
      <TopSpacer style={{ height: top }} />
      <Content
        testID="safe-view-wrapper"
        style={{ paddingLeft: left, paddingRight: right, paddingBottom: withoutBottom ? 0 : bottom }}
      >
        {children}
      </Content>
    </>
  );
}

const TopSpacer = styled.View`
  width: 100%;
  z-index: 12;
  background-color: ${({ theme }) => theme.colors.background2};
`;

const Content = styled.View`
  flex: 1;
  position: relative;
`;

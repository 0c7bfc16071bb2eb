import { useRoute } from '@react-navigation/native';
import styled from 'styled-components/native';
import Header from '@/components/Header';
import SafeAreaViewContainer from '@/components/SafeAreaViewContainer';
import { capitalizeFirstLetter } from '@/config/utils/capitalizeFirstLetter';

/** Stands in for a screen that isn't built yet. */
export function ScreenPlaceholder() {
  const { name } = useRoute();

  return (
    <SafeAreaViewContainer>
      <Header pageTitle={capitalizeFirstLetter(name.replace(/[-_]/g, ' '))} />
      <Page testID={`placeholder-${name}`} />
    </SafeAreaViewContainer>
  );
}

const Page = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;

/*
 * Shows a search field with the companies found below it. The text, the request and the choice
 * live in useCompanies; this screen only decides which state to draw. Typing changes the query,
 * and pressing a row hands the whole company back through selectCompany.
 */
import { useTranslation } from 'react-i18next';
import { FlatList } from 'react-native';
import styled from 'styled-components/native';
import type { CompanyHit } from '@/api/rest/companies';
import StyledTextInput from '@/components/forms/StyledTextInput';
import { Pressable } from '@/components/Pressable';
import { RemoteImage } from '@/components/pictures/RemoteImage';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import EmptyPage from '@/components/states/EmptyPage';
import { FailedBlock } from '@/components/states/FailedBlock';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { Body2 } from '@/components/text/Typography';
import { COMPANY_LOGO_URI_PATH, EMPTY_LOGO_PATH } from '@/config/pictures';
import { useCompanies } from './useCompanies';

/** Finds a company by its name for the screen that opened this one. */
export function CreationCompanies() {
  const { t } = useTranslation();
  const { searchText, setSearchText, companies, loading, error, refetch, selectCompany } = useCompanies();

  // The error block stands above the list and does not replace it, so companies that are still
  // known stay within reach. The spinner does replace the list. An empty result is announced only
  // when there is a text and no error, so an untouched field shows nothing. With "handled", the
  // first tap on a row selects it even while the keyboard is open, and flexGrow lets the empty
  // page fill the height.
  return (
    <SafeAreaViewContainer>
      <Header pageTitle="companyName" />
      <SearchBar>
        <StyledTextInput
          placeholder={t('search_company_placeholder')}
          value={searchText}
          onChangeText={setSearchText}
        />
      </SearchBar>
      {error && <FailedBlock error={error} retry={refetch} />}
      {loading ? (
        <LoadingArea>
          <LoadingIndicator size="small" />
        </LoadingArea>
      ) : (
        <FlatList
          data={companies}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <CompanyItem company={item} onPress={selectCompany} />}
          ListEmptyComponent={searchText && !error ? <EmptyPage text="no_messages_found" /> : null}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ flexGrow: 1, paddingHorizontal: 16, paddingTop: 32 }}
        />
      )}
    </SafeAreaViewContainer>
  );
}

type ItemProps = { company: CompanyHit; onPress: (company: CompanyHit) => void };

/**
 * A company without a logo, be it null or an empty text, gets the placeholder picture; otherwise
 * the stored value is appended to the common path.
 */
const CompanyItem = ({ company, onPress }: ItemProps) => (
  <Row onPress={() => onPress(company)}>
    <Logo source={company.logo ? COMPANY_LOGO_URI_PATH + company.logo : EMPTY_LOGO_PATH} />
    <Name numberOfLines={1}>{company.name}</Name>
  </Row>
);

const SearchBar = styled.View`
  height: 40px;
  margin: 32px 16px;
`;

const LoadingArea = styled.View`
  margin-top: 100px;
`;

/**
 * The height leaves exactly the room of the logo: 40 less 5 above and 5 below is 30. A larger logo
 * needs a taller row.
 */
const Row = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  height: 40px;
  margin-bottom: 8px;
  padding: 5px 16px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

/**
 * A radius of half the side makes the picture a circle.
 */
const Logo = styled(RemoteImage)`
  width: 30px;
  height: 30px;
  border-radius: 15px;
`;

/**
 * Takes the width left beside the logo, so a long name is cut to one line and does not push the
 * row wider.
 */
const Name = styled(Body2)`
  flex: 1;
  margin-left: 15px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

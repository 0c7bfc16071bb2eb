/*
 * Searches companies for the typed text and returns the chosen one through a callback in the
 * screen's params. Nothing is requested while the text is empty.
 */
import { useQuery } from '@apollo/client';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { type CompanyHit, SEARCH_COMPANIES } from '@/api/rest/companies';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useScreenParams } from '@/routes/useScreenParams';

/**
 * One shared array, so the list gets the same reference on each render without results.
 */
const NO_COMPANIES: CompanyHit[] = [];

export function useCompanies() {
  const { handleSelectCompany } = useScreenParams(ScreenNamesEnum.CREATION_COMPANIES);
  const navigation = useNavigation();
  const [searchText, setSearchText] = useState('');
  const { data, previousData, loading, error, refetch } = useQuery(SEARCH_COMPANIES, {
    variables: { query: searchText },
    skip: !searchText,
    context: { needs: 'searchCompaniesResponse' },
  });

  const selectCompany = (company: CompanyHit) => {
    // A second tap while the screen is closing is ignored; it would call the callback twice and go
    // back one screen too many.
    if (!navigation.isFocused()) return;
    handleSelectCompany?.(company);
    navigation.goBack();
  };

  return {
    searchText,
    setSearchText,
    companies: (data ?? previousData)?.searchCompaniesResponse.companies ?? NO_COMPANIES,
    loading,
    error,
    refetch,
    selectCompany,
  };
}

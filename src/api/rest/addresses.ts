/*
 * Looks up places on the map service: cities by name, streets within a location, one house by its
 * number, and the address nearest to a point. All are REST reads whose variables are put into the
 * query string, with the longer answers renamed to camel case. The answers differ in shape even
 * where they describe the same thing, so each lookup has its own type. Nearly every field may be
 * null, and a caller has to be ready for a street or house without a position.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';

/** Decimal degrees, as numbers or as their text. */
export type Centroid = { lat: number | string; lon: number | string };

/**
 * One match of the street search. Only the id and the name can be relied on to be there.
 */
export type MapStreet = {
  id: string;
  type: string | null;
  name: string;
  parentName: string | null;
  count: number | null;
  selected: boolean | null;
  /** House numbers. */
  buildings: string[] | null;
  /**
   * Its lat and lon may be text, so convert them before calculating: "47" + 1 gives "471".
   */
  centroid: Centroid | null;
  tags: unknown;
  nameI18n: unknown;
};

/**
 * Describes a house together with its street and city, but as a flat object, unlike
 * NearestAddress.
 */
type HousePosition = {
  centroid: Centroid | null;
  cityTags: unknown;
  location: string | null;
  locationOrder: unknown;
  number: string | null;
  /**
   * Keeps the server's spelling, since the query selects it without an alias.
   */
  pg_id: unknown;
  point: unknown;
  streetId: string | null;
  streetName: string | null;
  streetTags: unknown;
  type: string | null;
};

/**
 * The three parts are null independently of each other, so a found city doesn't mean that there is
 * a street or a building.
 */
export type NearestAddress = {
  building: {
    centroid: Centroid | null;
    location: string | null;
    number: string | null;
    streetName: string | null;
  } | null;
  /**
   * The region comes from the server's is_in field.
   */
  city: { id: string; centroid: Centroid | null; region: string | null; name: string | null } | null;
  street: {
    id: string;
    centroid: Centroid | null;
    streetId: string | null;
    location: string | null;
    streetName: string | null;
  } | null;
};

/**
 * Asks for the centroid alone, so the answer can place a city on the map but can't tell its name.
 * It is selected without subfields and arrives as a whole object.
 */
export const GET_CITIES_LIST: TypedDocumentNode<
  { citiesListResponse: { centroid: Centroid | null }[] | null },
  { city: string }
> = gql`
  query getCitiesList($city: String) {
    citiesListResponse(city: $city)
      @rest(endpoint: "map", type: "CitiesList", path: "/list_cities?q={args.city}") {
      centroid
    }
  }
`;

/**
 * The variable query is sent under the shorter name q: location 5 and query main give
 * /search_street?location=5&q=main.
 */
export const GET_STREETS_LIST: TypedDocumentNode<
  { streetsListResponse: MapStreet[] | null },
  { location: string; query: string }
> = gql`
  query getStreetsList($location: String, $query: String) {
    streetsListResponse(location: $location, query: $query)
      @rest(
        endpoint: "map"
        type: "StreetsList"
        path: "/search_street?location={args.location}&q={args.query}"
      ) {
      id
      type
      name
      parentName: parent_name
      count
      selected
      buildings
      centroid
      tags
      nameI18n: name_i18n
    }
  }
`;

export const GET_STREET_NUMBER: TypedDocumentNode<
  { streetNumberResponse: HousePosition | null },
  { location: string; query: string; number: string }
> = gql`
  query getStreetNumber($location: String, $query: String, $number: String) {
    streetNumberResponse(location: $location, query: $query, number: $number)
      @rest(
        endpoint: "map"
        type: "StreetNumber"
        path: "/get_street?location={args.location}&q={args.query}&number={args.number}"
      ) {
      centroid
      cityTags: city_tags
      location
      locationOrder: location_order
      number
      pg_id
      point
      streetId: street_id
      streetName: street_name
      streetTags: street_tags
      type
    }
  }
`;

/**
 * Both streetName fields have different sources: the building has street_name, while the street
 * has name. Swapping the aliases would leave them empty.
 */
export const MAP_REVERSE_GEO: TypedDocumentNode<
  { mapReverse: NearestAddress | null },
  { lat: number; lon: number }
> = gql`
  query MapReverseGeo($lat: Float, $lon: Float) {
    mapReverse(lat: $lat, lon: $lon)
      @rest(endpoint: "map", type: "MapReverseGeo", path: "/near_address?lat={args.lat}&lon={args.lon}") {
      building {
        centroid {
          lat
          lon
        }
        location
        number
        streetName: street_name
      }
      city {
        id
        centroid {
          lat
          lon
        }
        region: is_in
        name
      }
      street {
        id
        centroid {
          lat
          lon
        }
        streetId: street_id
        location
        streetName: name
      }
    }
  }
`;

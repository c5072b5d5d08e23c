/**
 * Builds the affiliate settings for one country code, so "se" gives the id "se_kivo". The secret
 * and the URL are getters, so `__ENV__` is read at each access and not on import.
 */
const propertiesOf = <Country extends string>(country: Country) => {
  const affiliateId = `${country}_kivo`
  return {
    affiliateId,
    affiliateName: affiliateId,
    get secretKey() {
      return __ENV__.KORVEX_SECRET_KEYS[country] ?? ""
    },
    get rootUrl() {
      return `${__ENV__.KORVEX_ROOT_URL}/${country}/multistore/${country}b2b/${affiliateId}/login/rewardspartner`
    },
  }
}

/** How the partner shop knows the app in each country. */
export const KorvexAffiliateProperties = {
  se: propertiesOf("se"),
  dk: propertiesOf("dk"),
  fi: propertiesOf("fi"),
  no: propertiesOf("no"),
}

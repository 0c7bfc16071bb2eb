/** The site's own address, as it stands in texts; the sandbox answers for it below "/site". */
export const siteAddress = 'https://tavlo.example';

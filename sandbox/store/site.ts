/** The site's address in texts and links; the sandbox serves the site under "/site". */
export const siteAddress = 'https://tavlo.example';

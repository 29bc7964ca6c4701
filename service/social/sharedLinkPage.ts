/** Where shared links lead. The phone app knows them by this path; a browser gets the page below. */
export const sharedLinkPath = '/social.php'

/** Goes on to the link's place in the app. By script, because an invitation's token never reaches the service. */
export const sharedLinkPage = `<!doctype html><meta charset="utf-8"><meta name="color-scheme" content="light dark">
<script>
  const query = new URLSearchParams(location.search)
  const view = ['routine', 'profile', 'invitation'].find((name) => query.has(name))
  const path = view ? '/' + view + '/' + encodeURIComponent(query.get(view)) : ''
  const rest = new URLSearchParams(location.hash.slice(1))
  if (query.has('domain')) rest.set('domain', query.get('domain'))
  location.replace('/#/social' + path + (String(rest) && '?' + rest))
</script>`

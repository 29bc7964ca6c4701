/*
 * Answers a small page in place of the company's website, with the demo accounts one can sign in
 * with. The query chooses the language, and the whole page is built as one string for each
 * request.
 */
import { Binary } from '../http/apiServer'
import { demoPeople } from '../demo/people'
import type { Endpoint } from '../http/endpoint'

const texts = {
  en: {
    title: 'There is no website here',
    body: 'Registration, deleting an account, privacy and terms of use are pages of the company’s website. This service runs on your own machine and has none. Go back and sign in with a demo account:',
  },
  de: {
    title: 'Hier gibt es keine Website',
    body: 'Registrierung, Kontolöschung, Datenschutz und Nutzungsbedingungen sind Seiten der Website des Unternehmens. Dieser Dienst läuft nur auf deinem Gerät und hat keine. Geh zurück und melde dich mit einem Demokonto an:',
  },
}

/** Where the links to the company's website lead. */
export const website: Endpoint = {
  file: 'website.php',
  get: ({ query }) => {
    // Anything but 'de' gets English. The result also indexes `texts`, so a further language needs
    // an entry there and a case here.
    const language = query['lang'] === 'de' ? 'de' : 'en'
    const { title, body } = texts[language]
    const people = demoPeople.map(({ username, password }) => `<li>${username}: ${password}</li>`).join('')
    const page = `<!doctype html><html lang="${language}"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>${title}</title>
<body style="max-width: 36em; margin: 2em auto; padding: 0 1em; font: 1em/1.5 system-ui">
<h1>${title}</h1><p>${body}</p><ul>${people}</ul>`
    // `Buffer.from` encodes as UTF-8, which the content type has to match for the umlauts to show.
    return new Binary('text/html; charset=utf-8', Buffer.from(page))
  },
}

/*
 * Supplies the German text for connecting an AI assistant to the user's health account, from
 * choosing a provider to testing the link and trying first prompts. The wording covers two kinds
 * of address: a connection address that relies on an OAuth sign-in, and a private one that grants
 * access by itself. Setup instructions are grouped by provider, and the step texts build on each
 * other: the user opens the provider's connector settings, enters the address shown above, then
 * signs in and allows access. The type import is erased at compile time, so the module carries
 * only data at runtime.
 */
import type { MessageTree } from '../messageTree'

/**
 * Keep the two address hints apart: oauthHint says the address holds no password, while secretHint
 * says anyone who knows the private one can read and change data. clientSteps holds the headings
 * open, authorize and use; the Gemini, Grok, Mistral and other groups repeat these keys for the
 * matching body text, so a renamed key breaks the pairing. ChatGPT and Claude instead pair keys
 * such as enter and enterText. Several strings contain anchor markup and must be rendered as HTML,
 * or users see raw tags. {mention} in chatgptSteps.enableText is a slot and must survive
 * translation.
 */
export const connect: MessageTree = {
  stepAccount: 'Melde dich beim Konto deines Assistenten an',
  oauthTitle: 'Verbindungsadresse',
  oauthHint:
    'Füge diese Adresse bei deinem Assistenten ein, melde dich dann bei Zorvel Health an und erlaube den Zugriff. Die Adresse enthält kein Passwort.',
  betaSetup: 'Diese Einrichtung ist noch in der Betaphase und kann sich ändern.',
  accessStopped: 'Assistenten haben derzeit keinen Zugriff.',
  resumeAccess: 'Zugriff wieder erlauben',
  copyLoginUrl: 'Verbindungsadresse kopieren',
  manualConnection: 'Manuell verbinden',
  privateUrl: 'Private Adresse',
  accountSpecific: 'Diese Adresse gehört allein zu deinem Konto bei Zorvel Health.',
  secretHint: 'Behandle sie wie ein Passwort: Wer sie kennt, kann deine Daten lesen und ändern.',
  loading: 'Adresse wird geladen…',
  revealUrl: 'Adresse anzeigen',
  copied: 'Kopiert',
  copyUrl: 'Adresse kopieren',
  localTitle: 'Adresse nur auf diesem Gerät',
  localWarning:
    'Diese Adresse ist nur auf diesem Gerät erreichbar. Assistenten im Internet brauchen eine öffentliche HTTPS-Adresse.',
  connectWith: 'Verbinden mit',
  chatgptAvailability:
    'Funktioniert in ChatGPT im Web und in den Apps. Ob du eigene Verbindungen hinzufügen kannst, hängt von deinem Tarif ab.',
  claudeAvailability:
    'Funktioniert in Claude im Web, am Computer und auf dem Telefon. Manche Tarife begrenzen die Zahl der Konnektoren.',
  verifyTitle: 'Verbindung prüfen',
  verifyHint: 'Stell deinem Assistenten diese Frage. Er sollte aus deinen eigenen Aufzeichnungen antworten.',
  testPrompt: 'Was steht heute in meinem Plan in Zorvel Health?',
  copyPrompt: 'Frage kopieren',
  copyError: 'Der Browser hat das Kopieren blockiert. Markiere den Text und kopiere ihn selbst.',
  openaiGuide: 'Anleitung von OpenAI',
  claudeGuide: 'Anleitung von Claude',
  claudeInstall: 'Zu Claude hinzufügen',
  openClaude: 'Claude öffnen',
  claudeOpenFailed: 'Claude ließ sich nicht öffnen. Folge der Anleitung unten.',
  installed: 'Auf diesem Telefon',
  otherClient: 'Anderer Assistent',
  currentGuide: 'Aktuelle Anleitung des Anbieters',
  geminiAvailability: 'Verfügbar, wo Google eigene Verbindungen in Gemini zulässt. Das hängt von deinem Konto ab.',
  grokAvailability: 'Du brauchst ein Grok-Konto, das eigene Konnektoren nutzen kann.',
  mistralAvailability: 'Eigene Konnektoren richtest du im Browser ein. Danach funktionieren sie auch in der App.',
  otherAvailability: 'Funktioniert mit jedem Assistenten, der Remote-MCP-Server und OAuth unterstützt.',
  starters: {
    title: 'Womit du anfangen kannst',
    copy: 'Anfrage kopieren',
    now: 'Gleich ausprobieren',
    later: 'Sobald du einiges erfasst hast',
    goal: {
      title: 'Ein Ziel setzen',
      prompt:
        'Hilf mir, in Zorvel Health ein realistisches Ziel zu setzen. Frag mich, was ich ändern möchte und wie viel Zeit ich habe.',
    },
    record: {
      title: 'Etwas erfassen',
      prompt:
        'Ich möchte meine letzte Mahlzeit in Zorvel Health erfassen. Frag mich, was es gab, und schätze die Mengen.',
    },
    source: {
      title: 'Ein Dokument hinzufügen',
      prompt:
        'Ich habe einen Laborbefund. Lies ihn, zeig mir die Werte und speichere sie in Zorvel Health, sobald ich zustimme.',
    },
    adapt: {
      title: 'Deinen Plan anpassen',
      note: 'Hilfreich, wenn deine Woche anders läuft als gedacht.',
      prompt:
        'Meine Woche hat sich geändert. Sieh dir meinen Plan in Zorvel Health an und schlage vor, wie ich meine Einheiten verschiebe.',
    },
    pattern: {
      title: 'Muster finden',
      note: 'Klappt am besten ab zwei Wochen mit Aufzeichnungen.',
      prompt:
        'Vergleiche meinen Schlaf, mein Training und meine Mahlzeiten der letzten zwei Wochen in Zorvel Health. Was fällt auf, und was lässt sich noch nicht sicher sagen?',
    },
    connectedHealth: {
      title: 'Deine Gesundheitsdaten nutzen',
      note: 'Verbinde zuerst eine Uhr, einen Ring oder eine Gesundheits-App.',
      prompt:
        'Sieh dir in Zorvel Health die Schlaf- und Herzdaten aus meinen verbundenen Apps an und sag mir, wie sich meine Erholung diese Woche verändert hat.',
    },
  },
  chatgptSteps: {
    add: 'Verbindung hinzufügen',
    addText:
      'Öffne die <a href="https://chatgpt.com/#settings/Connectors" target="_blank" rel="noreferrer">Konnektor-Einstellungen von ChatGPT</a>. Schalte unter den erweiterten Einstellungen den Entwicklermodus ein und wähle dann „Erstellen“.',
    enter: 'Verbindungsadresse eingeben',
    enterText:
      'Nenne sie Zorvel Health, füge die oben gezeigte Verbindungsadresse ein und wähle OAuth. Melde dich dann bei Zorvel Health an und erlaube den Zugriff.',
    enable: 'Im Chat verwenden',
    enableText: 'Tippe in einem neuen Chat {mention} und wähle Zorvel Health aus, oder wähle es unter + → Mehr.',
  },
  chatgptUpdates: {
    title: 'Fehlt in ChatGPT etwas?',
    text: 'ChatGPT merkt sich, was Zorvel Health beim Verbinden konnte. Um neue Funktionen zu laden, öffne die <a href="https://chatgpt.com/#settings/Connectors" target="_blank" rel="noreferrer">Konnektor-Einstellungen von ChatGPT</a>, wähle Zorvel Health und dann „Aktualisieren“.',
  },
  claudeSteps: {
    mobileSetup:
      'Tippe oben auf die Schaltfläche. In Claude sind Name und Adresse dann schon ausgefüllt. Bestätige dort, melde dich bei Zorvel Health an und erlaube den Zugriff.',
    confirm: 'In Claude bestätigen',
    confirmText:
      'Die Schaltfläche oben öffnet Claude, alles ist schon ausgefüllt. Wähle „Hinzufügen“, dann „Verbinden“, melde dich bei Zorvel Health an und erlaube den Zugriff.',
    open: 'Konnektoren in Claude öffnen',
    openText:
      'Öffne die <a href="https://claude.ai/settings/connectors" target="_blank" rel="noreferrer">Konnektor-Einstellungen von Claude</a> und wähle, dass du einen eigenen Konnektor hinzufügen möchtest.',
    paste: 'Verbindungsadresse einfügen',
    pasteText:
      'Gib Zorvel Health als Namen ein und füge die oben gezeigte Verbindungsadresse ein. Melde dich an und erlaube den Zugriff.',
    enable: 'Im Chat verwenden',
    enableText: 'Öffne in einem neuen Chat + → Konnektoren und schalte Zorvel Health ein.',
  },
  clientSteps: {
    open: 'Eigene Verbindung hinzufügen',
    authorize: 'Anmelden und Zugriff erlauben',
    use: 'Verbindung ausprobieren',
  },
  geminiSteps: {
    open: 'Öffne die <a href="https://gemini.google.com/apps" target="_blank" rel="noreferrer">verbundenen Apps von Gemini</a>, füge eine eigene Verbindung hinzu und setze die oben gezeigte Verbindungsadresse ein.',
    authorize:
      'Wähle OAuth, falls Gemini nach der Anmeldeart fragt. Melde dich dann bei Zorvel Health an und erlaube den Zugriff.',
    use: 'Frag Gemini, was heute in deinem Plan in Zorvel Health steht.',
  },
  grokSteps: {
    open: 'Öffne die <a href="https://grok.com/connectors" target="_blank" rel="noreferrer">Konnektoren von Grok</a>, wähle „Neuer Konnektor“ → „Eigener“ und füge die oben gezeigte Verbindungsadresse ein.',
    authorize:
      'Wähle OAuth als Anmeldung und verbinde. Melde dich auf der Seite, die sich öffnet, bei Zorvel Health an und erlaube den Zugriff.',
    use: 'Beginne einen neuen Chat, schalte den Konnektor ein und frag nach deinem letzten Workout.',
  },
  mistralSteps: {
    open: 'Öffne die <a href="https://chat.mistral.ai/connections" target="_blank" rel="noreferrer">Konnektoren von Mistral</a>, wähle „Konnektor hinzufügen“ → „Eigener MCP-Konnektor“ und füge die oben gezeigte Verbindungsadresse ein.',
    authorize:
      'Mistral erkennt OAuth von selbst. Wähle „Verbinden“, melde dich bei Zorvel Health an und erlaube den Zugriff.',
    use: 'Schalte den Konnektor in einem Chat ein und lass dir deinen Schlaf der letzten Nacht zeigen.',
  },
  otherSteps: {
    open: 'Füge in deinem Assistenten einen Remote-MCP-Server hinzu und setze die oben gezeigte Verbindungsadresse ein.',
    authorize:
      'Wähle OAuth mit dynamischer Client-Registrierung und PKCE. Melde dich dann bei Zorvel Health an und erlaube den Zugriff.',
    use: 'Lass dir auflisten, was Zorvel Health kann, und erfasse dann etwas Kleines.',
  },
}

/*
 * Holds the English wording for linking an AI assistant to a health account, from copying the
 * address through provider setup to a first question. It is plain data with no logic, and the
 * satisfies check tests its shape against MessageTree at compile time while the object keeps its
 * own known keys. Two kinds of address are described: one is paired with OAuth sign-in and
 * contains no password, the other grants access to whoever holds it. Provider groups then carry
 * the setup steps, and the starters group offers requests to put to the assistant once it is
 * connected.
 */
import type { MessageTree } from '../messageTree'

/**
 * Keep oauthHint and secretHint with their own address, since swapping them would tell people that
 * a secret address is harmless to share. The Gemini, Grok, Mistral and other groups repeat the
 * open, authorize and use keys of clientSteps, so its open heading matches geminiSteps.open;
 * ChatGPT and Claude instead pair a heading with a Text key, such as add and addText. Some values
 * contain anchor markup, which shows up as raw tags if rendered as plain text. Phrases like "shown
 * above" and "button above" depend on the page order. Keep {mention} intact when rewording
 * enableText, and note that only some starters have a note.
 */
export const connect = {
  stepAccount: 'Sign in to your assistant’s account',
  oauthTitle: 'Connection address',
  oauthHint:
    'Add this address to your assistant, then sign in to Zorvel Health and approve access. The address contains no password.',
  betaSetup: 'This setup is in beta and may change.',
  accessStopped: 'Assistants have no access at the moment.',
  resumeAccess: 'Allow access again',
  copyLoginUrl: 'Copy connection address',
  manualConnection: 'Connect manually',
  privateUrl: 'Private address',
  accountSpecific: 'This address belongs to your Zorvel Health account alone.',
  secretHint: 'Treat it like a password: whoever has it can read and change your data.',
  loading: 'Loading the address…',
  revealUrl: 'Show address',
  copied: 'Copied',
  copyUrl: 'Copy address',
  localTitle: 'Address on this device only',
  localWarning: 'This address is available only on this device. Hosted assistants need a public HTTPS connection URL.',
  connectWith: 'Connect with',
  chatgptAvailability:
    'Works in ChatGPT on the web and in its apps. Your plan decides whether you can add your own connections.',
  claudeAvailability:
    'Works in Claude on the web, on your computer and on your phone. Some plans limit the number of connectors.',
  verifyTitle: 'Check the connection',
  verifyHint: 'Ask your assistant this question. It should answer from your own records.',
  testPrompt: 'What is in my Zorvel Health plan for today?',
  copyPrompt: 'Copy question',
  copyError: 'Copying was blocked by the browser. Select the text and copy it manually.',
  openaiGuide: 'OpenAI’s guide',
  claudeGuide: 'Claude’s guide',
  claudeInstall: 'Add to Claude',
  openClaude: 'Open Claude',
  claudeOpenFailed: 'Claude could not open. Use the setup instructions below.',
  installed: 'On this phone',
  otherClient: 'Another assistant',
  currentGuide: 'Provider’s current guide',
  geminiAvailability:
    'Available where Google lets you add your own connections to Gemini. This depends on your account.',
  grokAvailability: 'Needs a Grok account that can use custom connectors.',
  mistralAvailability: 'Custom connectors are set up in the browser. Afterwards they also work in the app.',
  otherAvailability: 'Works with any assistant that supports remote MCP servers and OAuth.',
  starters: {
    title: 'What to ask first',
    copy: 'Copy request',
    now: 'Try it now',
    later: 'Once you have a few records',
    goal: {
      title: 'Set a goal',
      prompt: 'Help me set a realistic goal in Zorvel Health. Ask me what I want to change and how much time I have.',
    },
    record: {
      title: 'Record something',
      prompt: 'I’d like to record my last meal in Zorvel Health. Ask me what I had and estimate the amounts.',
    },
    source: {
      title: 'Add a document',
      prompt: 'I have a lab report. Read it, show me the values and save them in Zorvel Health once I agree.',
    },
    adapt: {
      title: 'Adapt your plan',
      note: 'Useful when your week turns out differently.',
      prompt: 'My week has changed. Look at my plan in Zorvel Health and suggest how to move my sessions.',
    },
    pattern: {
      title: 'Look for patterns',
      note: 'Works best with two weeks of records or more.',
      prompt:
        'Compare my sleep, training and meals of the last two weeks in Zorvel Health. What stands out, and what is still too uncertain to say?',
    },
    connectedHealth: {
      title: 'Use your health data',
      note: 'Connect a watch, ring or health app first.',
      prompt:
        'Look at the sleep and heart data from my connected apps in Zorvel Health and tell me how my recovery has changed this week.',
    },
  },
  chatgptSteps: {
    add: 'Add a connection',
    addText:
      'Open <a href="https://chatgpt.com/#settings/Connectors" target="_blank" rel="noreferrer">ChatGPT’s connector settings</a>. Under Advanced settings, turn on developer mode, then choose Create.',
    enter: 'Enter the connection address',
    enterText:
      'Call it Zorvel Health, paste the connection address shown above and choose OAuth. Then sign in to Zorvel Health and approve access.',
    enable: 'Use it in a chat',
    enableText: 'Type {mention} in a new chat and pick Zorvel Health, or choose it under + → More.',
  },
  chatgptUpdates: {
    title: 'Something missing in ChatGPT?',
    text: 'ChatGPT remembers what Zorvel Health could do when you connected it. To fetch new functions, open <a href="https://chatgpt.com/#settings/Connectors" target="_blank" rel="noreferrer">ChatGPT’s connector settings</a>, choose Zorvel Health and then Refresh.',
  },
  claudeSteps: {
    mobileSetup:
      'Tap the button above. Claude opens with the name and address filled in. Confirm there, sign in to Zorvel Health and approve access.',
    confirm: 'Confirm in Claude',
    confirmText:
      'The button above opens Claude with everything filled in. Choose Add, then Connect, sign in to Zorvel Health and approve access.',
    open: 'Open Claude’s connectors',
    openText:
      'Open <a href="https://claude.ai/settings/connectors" target="_blank" rel="noreferrer">Claude’s connector settings</a> and choose Add custom connector.',
    paste: 'Paste the connection address',
    pasteText:
      'Enter Zorvel Health as the name and paste the connection address shown above. Sign in and approve access.',
    enable: 'Use it in a chat',
    enableText: 'In a new chat, open + → Connectors and switch on Zorvel Health.',
  },
  clientSteps: {
    open: 'Add a custom connection',
    authorize: 'Sign in and approve access',
    use: 'Try the connection',
  },
  geminiSteps: {
    open: 'Open <a href="https://gemini.google.com/apps" target="_blank" rel="noreferrer">Gemini’s connected apps</a>, add a custom connection and paste the connection address shown above.',
    authorize: 'Choose OAuth if Gemini asks how to sign in. Then sign in to Zorvel Health and approve access.',
    use: 'Ask Gemini what is in your Zorvel Health plan for today.',
  },
  grokSteps: {
    open: 'Open <a href="https://grok.com/connectors" target="_blank" rel="noreferrer">Grok’s connectors</a>, choose New connector → Custom and paste the connection address shown above.',
    authorize:
      'Set the sign-in to OAuth and connect. On the page that opens, sign in to Zorvel Health and approve access.',
    use: 'Start a new chat, switch on the connector and ask for your last workout.',
  },
  mistralSteps: {
    open: 'Open <a href="https://chat.mistral.ai/connections" target="_blank" rel="noreferrer">Mistral’s connectors</a>, choose Add connector → Custom MCP connector and paste the connection address shown above.',
    authorize: 'Mistral recognises OAuth by itself. Choose Connect, sign in to Zorvel Health and approve access.',
    use: 'Turn the connector on in a chat and let it show you last night’s sleep.',
  },
  otherSteps: {
    open: 'In your assistant, add a remote MCP server and paste the connection address shown above.',
    authorize:
      'Choose OAuth with dynamic client registration and PKCE. Then sign in to Zorvel Health and approve access.',
    use: 'Ask your assistant to list what Zorvel Health can do, then record something small.',
  },
} satisfies MessageTree
